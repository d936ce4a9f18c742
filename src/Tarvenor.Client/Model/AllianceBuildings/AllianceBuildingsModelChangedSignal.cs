namespace Tarvenor.Model.AllianceBuildings;

/// Buildings of alliances changed; their ids.
public sealed class AllianceBuildingsModelChangedSignal : Signal<long[]>;
