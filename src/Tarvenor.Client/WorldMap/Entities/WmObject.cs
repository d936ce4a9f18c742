using Tarvenor.WorldMap.Geometry;
using Tarvenor.WorldMap.Views;

namespace Tarvenor.WorldMap.Entities;

/// <summary>Something that a tile draws: its terrain, a doodad or an entity. It is taken from a pool, initialised, enabled once, and released.</summary>
public class WmObject(EntityFlags type)
{
    protected Vector3 m_position;
    protected Quaternion m_rotation = Quaternion.Identity;
    protected bool m_enabled, m_isVisible = true;

    public EntityFlags TypeTag => type;

    public virtual void Release(IPoolMgr poolMgr)
    {
        m_enabled = false;
        m_isVisible = true;
    }

    public virtual float GetOffsetX() => 0;
    public virtual float GetOffsetZ() => 0;

    public virtual void Enable(IPoolMgr poolMgr, WmMaterialState? materialState, bool enable)
    {
        if (enable) OnEnable(poolMgr, materialState);
        else OnDisable(poolMgr);
        m_enabled = enable;
    }

    public virtual void SetVisibility(bool visible) => m_isVisible = visible;
    public virtual WmEntityType GetEntityType() => WmEntityType.None;

    /// <summary>Whether the ray meets what is drawn now, and at which distance.</summary>
    public virtual bool IsMet(Ray ray, out float distance)
    {
        distance = float.PositiveInfinity;
        return false;
    }

    protected virtual byte GetHeight(in WmTilePlace place) => place.GridData.GetGridPointHeight(place.X, place.Y);
    protected virtual void OnEnable(IPoolMgr poolMgr, WmMaterialState? materialState) { }
    protected virtual void OnDisable(IPoolMgr poolMgr) { }

    /// <summary>Sets the world position from the tile, its height and this object's offsets.</summary>
    protected void UpdatePosition(in WmTilePlace place, float heightOffset = 0) => m_position = new(
        place.Global.x + GetOffsetX(), WmUnitConverter.ConvertLogicalToRenderHeight(GetHeight(place)) + heightOffset, place.Global.y + GetOffsetZ());
}
