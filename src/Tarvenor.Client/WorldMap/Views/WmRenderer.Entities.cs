using Tarvenor.WorldMap.Entities;

namespace Tarvenor.WorldMap.Views;

public sealed partial class WmRenderer
{
    public bool HasEntity(EntityFlags kind, int x, int y) => TryGetIndex(x, y, out int index) && m_positions[index].Has(kind);

    /// <summary>The entity or doodad that is drawn on the tile; null while the tile is out of view.</summary>
    public WmObject? GetRenderable(int x, int y) => TryGetIndex(x, y, out int index) ? m_positions[index].GetDynamicEntity() : null;

    /// <summary>Draws the entity of this kind that the provider reports on the tile, now or when the tile comes into view. False outside the sector.</summary>
    public bool UpdateEntity(EntityFlags kind, int x, int y)
    {
        if (!TryGetIndex(x, y, out int index)) return false;
        m_positions[index].UpdateEntity(this, m_poolMgr, kind);
        return true;
    }

    public void ClearEntity(EntityFlags kind, int x, int y)
    {
        if (TryGetIndex(x, y, out int index)) m_positions[index].ClearEntity(m_poolMgr, kind);
    }

    /// <summary>Marks a tile as covered by a larger building, which hides its doodad.</summary>
    public void SetProxy(int x, int y, bool enable)
    {
        if (TryGetIndex(x, y, out int index)) m_positions[index].SetProxy(this, m_poolMgr, enable);
    }

    public void SetDoodadVisibility(int x, int y, bool visible)
    {
        if (TryGetIndex(x, y, out int index)) m_positions[index].SetDoodadVisibility(visible);
    }

    bool TryGetIndex(int x, int y, out int index)
    {
        index = GridData is { } grid && grid.IsValidPos(x, y) ? grid.GetPositionIndex(x, y) : -1;
        return index >= 0;
    }
}
