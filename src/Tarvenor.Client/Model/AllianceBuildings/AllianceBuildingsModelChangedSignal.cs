namespace Tarvenor.Model.AllianceBuildings;

/// <summary>Buildings of alliances changed; their ids.</summary>
public sealed class AllianceBuildingsModelChangedSignal : Signal<long[]>;
