/*
 * Turns the small whole numbers stored for a doodad into a rotation, a scale and a shift within
 * the ranges of its model. Initialize must run before each use, as the overrides below only return
 * what it has stored.
 */
using Tarvenor.WorldMap.Entities;
using static Tarvenor.WorldMap.Data.CompressedMapData;

namespace Tarvenor.WorldMap.Views;

/// <summary>Draws the trees, rocks or other decoration on one grid point.</summary>
public sealed class WmDoodadRenderable() : WmRenderable(EntityFlags.Doodad)
{
    /// <summary>From a tile's centre to its grid point.</summary>
    const float TO_GRID_POINT = -0.5f;

    float m_offsetX, m_offsetZ, m_scale;
    int m_layer;

    public void Initialize(WmDoodadGfxModel model, in DoodadData doodad, in WmTilePlace place)
    {
        m_meshes = model.Meshes;
        m_rotation = Quaternion.CreateFromAxisAngle(Vector3.UnitY, MathF.Tau * doodad.Rotation / DoodadData.MAX_ROTATION);
        // The cast avoids a whole-number division, which would give 0 below the maximum. With a
        // range of 0.95 to 1.4, half of MAX_SCALE gives 1.175.
        m_scale = Maths.Lerp(model.MinScale, model.MaxScale, doodad.Scale / (float)DoodadData.MAX_SCALE);
        m_offsetX = Maths.Lerp(model.MinOffsetX, model.MaxOffsetX, doodad.OffsetX / (float)DoodadData.MAX_OFFSET);
        m_offsetZ = Maths.Lerp(model.MinOffsetZ, model.MaxOffsetZ, doodad.OffsetY / (float)DoodadData.MAX_OFFSET);
        m_layer = model.Terrain ? RenderingLayers.TERRAIN : RenderingLayers.DEFAULT;
        // Comes last, because the offsets and the scale must be set before the doodad is placed.
        UpdatePosition(place);
    }

    public override float GetOffsetX() => m_offsetX + TO_GRID_POINT;
    public override float GetOffsetZ() => m_offsetZ + TO_GRID_POINT;

    public override void Release(IPoolMgr poolMgr)
    {
        base.Release(poolMgr);
        // Comes last, since the pool may lend this instance out again from here on.
        poolMgr.ReleaseRenderable(this);
    }

    protected override Vector3 GetScale() => new(m_scale);

    protected override void ApplyMaterial(WmPooledGameObject pooled, int meshIndex, WmMaterialState? materialState)
    {
        base.ApplyMaterial(pooled, meshIndex, materialState);
        // Set each time, as a pooled object may still have the layer of its last use.
        pooled.gameObj.Layer = m_layer;
    }
}
