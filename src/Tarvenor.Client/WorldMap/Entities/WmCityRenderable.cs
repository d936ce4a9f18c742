using Tarvenor.Ui.Framework;
using Tarvenor.WorldMap.Views;

namespace Tarvenor.WorldMap.Entities;

/// <summary>Draws a city, with its roofs in the colour of its relation to the player.</summary>
public sealed class WmCityRenderable() : WmEntityRenderable(EntityFlags.City, WmEntityType.City)
{
    Relation m_owner;

    public void Initialize(WmCityGfxModel model, in WmTilePlace place, WmGfxManager gfx, IPoolMgr poolMgr)
    {
        m_meshes = model.Entries;
        Place(place, gfx.m_yard, poolMgr);
    }

    /// <summary>The city view calls this whenever it decorates the city.</summary>
    public void SetOwner(Relation owner, IPoolMgr poolMgr)
    {
        if (owner == m_owner) return;
        m_owner = owner;
        if (!m_enabled) return;
        OnDisable(poolMgr);
        OnEnable(poolMgr, null);
    }

    public override void Release(IPoolMgr poolMgr)
    {
        base.Release(poolMgr);
        poolMgr.ReleaseRenderable(this);
    }

    protected override void ApplyMaterial(WmPooledGameObject pooled, int meshIndex, WmMaterialState? materialState)
    {
        base.ApplyMaterial(pooled, meshIndex, materialState);
        pooled.meshRenderer.Tint = Theme.OnMap(m_owner);
    }
}
