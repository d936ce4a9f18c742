namespace Tarvenor.Ui.Data.Buildings;

/// <summary>What must stand before a building can grow. `Invalid` and 0 if it needs nothing.</summary>
public readonly record struct BuildingRequirement(UiBuildingType buildingType, int level);
