using Tarvenor.Ui.Framework;
using Tarvenor.WorldMap.Figures;
using Tarvenor.WorldMap.Views;

namespace Tarvenor.WorldMap.Entities;

/// <summary>Base class of the renderables of one-tile entities. They stand on the tile's grid point, on a patch of trodden earth.</summary>
public abstract class WmEntityRenderable(EntityFlags type, WmEntityType entityType) : WmRenderable(type)
{
    public const float OffsetX = -0.5f, OffsetY = -0.5f;

    /// <summary>Keeps the yard from flickering against the ground.</summary>
    const float YARD_LIFT = 0.012f;

    Entry? m_yard;
    Color m_yardColor;
    Quaternion m_yardRotation;

    public override float GetOffsetX() => OffsetX;
    public override float GetOffsetZ() => OffsetY;
    public override WmEntityType GetEntityType() => entityType;

    /// <param name="yard">Null for an entity that stands on something else.</param>
    protected void Place(in WmTilePlace place, Entry? yard, IPoolMgr poolMgr)
    {
        UpdatePosition(place);
        m_yard = yard;
        m_yardColor = Theme.TroddenEarth[(int)place.Region % Theme.TroddenEarth.Count];
        m_yardRotation = Quaternion.CreateFromAxisAngle(Vector3.UnitY, place.X * 7 + place.Y * 13);
        PostInitialize(poolMgr);
    }

    protected override void OnEnable(IPoolMgr poolMgr, WmMaterialState? materialState)
    {
        base.OnEnable(poolMgr, materialState);
        if (m_yard == null) return;
        var position = m_position + new Vector3(0, YARD_LIFT - PlaceAssets.YardHeight, 0);
        var yard = Borrow(poolMgr, m_yard.m_mesh, position, m_yardRotation, Vector3.One);
        yard.SetMaterial(m_yard.m_material[Entry.s_defaultMaterialIndex]);
        yard.meshRenderer.Tint = m_yardColor;
        yard.meshRenderer.CastShadows = false;
    }
}
