namespace Tarvenor.Model.AllianceBuildings;

/// <summary>A building of an alliance is in another state now; its id.</summary>
public sealed class AllianceBuildingStateChangedSignal : Signal<long>;
