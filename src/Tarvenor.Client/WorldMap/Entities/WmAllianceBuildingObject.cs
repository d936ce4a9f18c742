/*
 * Hands a building's map record to the `WmAllianceBuilding` on its model, and scales by a model
 * side of 2.
 */
using Tarvenor.Core;
using Tarvenor.WorldMap.Data;

namespace Tarvenor.WorldMap.Entities;

/// <summary>Draws an alliance building on its anchor tile.</summary>
public sealed class WmAllianceBuildingObject() : WmAreaObject(EntityFlags.AllianceBuilding, WmEntityType.AllianceBuilding, MODEL_SIDE)
{
    const float MODEL_SIDE = 2;

    public static float ScaleFor(IntVector2 dimension) => ScaleFor(dimension, MODEL_SIDE);

    public void SetState(MapDataAllianceBuilding data)
    {
        // Without a model the state is dropped, not kept for later, so it has to be set again once
        // the model is there.
        if (m_gameObject?.Get<WmAllianceBuilding>() is not { } building) return;
        building.SetData(WmAllianceBuildingStateCalculator.GetStateInfo(data), calculateLight: true);
        building.OnStateChanged();
    }
}
