namespace Tarvenor.Model.AllianceBuildings;

/// A building of an alliance is in another state now; its id.
public sealed class AllianceBuildingStateChangedSignal : Signal<long>;
