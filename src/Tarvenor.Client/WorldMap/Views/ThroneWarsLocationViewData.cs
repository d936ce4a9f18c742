namespace Tarvenor.WorldMap.Views;

/// <summary>How the throne is marked: the size of its selection ring, and how far its plate is moved along x and z.</summary>
public sealed record ThroneWarsLocationViewData(float m_indicatorSize, float m_buildingMarkerOffset);
