namespace Tarvenor.Model.AllianceBuildings;

/// <summary>The player wants to choose the place of a new building.</summary>
public sealed class AllianceBuildingPlaceSignal : Signal<AllianceBuildingFullData>;
