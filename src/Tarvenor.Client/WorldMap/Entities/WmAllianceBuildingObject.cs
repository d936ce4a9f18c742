using Tarvenor.WorldMap.Data;

namespace Tarvenor.WorldMap.Entities;

/// Draws an alliance building on its anchor tile.
public sealed class WmAllianceBuildingObject() : WmAreaObject(EntityFlags.AllianceBuilding, WmEntityType.AllianceBuilding, modelSide: 2)
{
    public void SetState(MapDataAllianceBuilding data)
    {
        if (m_gameObject?.Get<WmAllianceBuilding>() is not { } building) return;
        building.SetData(WmAllianceBuildingStateCalculator.GetStateInfo(data), calculateLight: true);
        building.OnStateChanged();
    }
}
