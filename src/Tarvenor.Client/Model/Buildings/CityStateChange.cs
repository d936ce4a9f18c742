namespace Tarvenor.Model.Buildings;

/// What a building did before and does now.
public readonly record struct CityStateChange(Shr.CityBuildingState m_old, Shr.CityBuildingState m_new);
