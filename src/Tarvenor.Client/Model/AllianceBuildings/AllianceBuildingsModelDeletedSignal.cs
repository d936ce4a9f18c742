namespace Tarvenor.Model.AllianceBuildings;

/// <summary>An alliance building no longer exists; its id.</summary>
public sealed class AllianceBuildingsModelDeletedSignal : Signal<long>;
