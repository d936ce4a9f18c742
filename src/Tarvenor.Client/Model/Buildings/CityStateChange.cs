namespace Tarvenor.Model.Buildings;

/// <summary>What a building did before and does now.</summary>
public readonly record struct CityStateChange(Shr.CityBuildingState m_old, Shr.CityBuildingState m_new);
