namespace Tarvenor.WorldMap.Views;

/// <summary>How one type of alliance building is marked: the size of its selection ring, and how far its plate is moved along x and z.</summary>
public sealed record AllianceBuildingViewData(AllianceBuildingType m_type, float m_indicatorSize, float m_buildingMarkerOffset);
