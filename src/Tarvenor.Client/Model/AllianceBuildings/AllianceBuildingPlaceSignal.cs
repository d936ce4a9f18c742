namespace Tarvenor.Model.AllianceBuildings;

/// The player wants to choose the place of a new building.
public sealed class AllianceBuildingPlaceSignal : Signal<AllianceBuildingFullData>;
