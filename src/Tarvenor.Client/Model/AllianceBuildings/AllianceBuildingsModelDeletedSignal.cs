namespace Tarvenor.Model.AllianceBuildings;

/// An alliance building no longer exists; its id.
public sealed class AllianceBuildingsModelDeletedSignal : Signal<long>;
