using Tarvenor.Core;
using Tarvenor.WorldMap.Data;
using Tarvenor.WorldMap.Entities;

namespace Tarvenor.WorldMap.Placements;

/// <summary>Hides the doodads under the building being placed. Tiles that something else covers already are left alone.</summary>
sealed class WmCoveredDoodads
{
    readonly List<IntVector2> m_tiles = [];

    /// <summary>Those of the last place come back.</summary>
    public void Hide(WmSectorManagerModel sectors, IEnumerable<IntVector2> tiles)
    {
        Show(sectors);
        foreach (var tile in tiles)
            if (SetProxy(sectors, tile, enable: true)) m_tiles.Add(tile);
    }

    public void Show(WmSectorManagerModel sectors)
    {
        foreach (var tile in m_tiles) SetProxy(sectors, tile, enable: false);
        m_tiles.Clear();
    }

    /// <summary>False if nothing had to change.</summary>
    static bool SetProxy(WmSectorManagerModel sectors, IntVector2 tile, bool enable)
    {
        if (sectors.GetSector(tile.x, tile.y) is not { IsLoaded: true } sector) return false;
        sectors.GetLocalCoordsByGlobalCoords(tile.x, tile.y, out ushort x, out ushort y);
        if (sector.Renderer.HasEntity(EntityFlags.Proxy, x, y) == enable) return false;
        sector.Renderer.SetProxy(x, y, enable);
        return true;
    }
}
