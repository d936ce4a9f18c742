/*
 * Answers questions about single tiles and places the selection ring. Callers use global
 * coordinates; the tile methods find the sector, convert to its local coordinates and ask its grid
 * or renderer. Where there is no sector they return 0 or null, or do nothing. Indicator sizes and
 * marker offsets come from the authored view data instead.
 */
using Tarvenor.Core;
using Tarvenor.WorldMap.Data;
using Tarvenor.WorldMap.Entities;
using Tarvenor.WorldMap.Geometry;

namespace Tarvenor.WorldMap.Views;

public sealed partial class WmView : IWmIndicatorSizes
{
    static readonly Vector3 s_selectionEffectOffset = new(-0.5f, 0.05f, -0.5f);

    [Authored] public SceneObject m_selectionEffect;
    [Authored] public AllianceBuildingViewData[] m_allianceBuildingViewData = [];
    [Authored] public ThroneWarsLocationViewData m_throneWarsLocationViewData;

    /// <summary>In tiles; 0 until the map is loaded.</summary>
    public int Width => SectorManagerModel.GlobalWidth;
    public int Height => SectorManagerModel.GlobalHeight;

    /// <summary>
    /// The cast turns a negative number into a huge one, so one comparison checks both ends: -1
    /// becomes 4294967295. While Width is 0 no tile is valid.
    /// </summary>
    public bool ValidCoords(int x, int y) => (uint)x < Width && (uint)y < Height;
    public bool IsSectorLoaded(int x, int y) => SectorManagerModel.IsSectorLoaded(x, y);

    /// <summary>0 along the world's edge, and where the sector is not loaded.</summary>
    public byte GetGridPointHeight(int x, int y)
    {
        // With a width of 1000, x from 2 to 998 passes. The bounds are tested first, so the sector
        // is looked up only for points inside them.
        if (x < 2 || y < 2 || x >= Width - 1 || y >= Height - 1 || SectorManagerModel.GetSector(x, y)?.GridData is not { } grid) return 0;
        SectorManagerModel.GetLocalCoordsByGlobalCoords(x, y, out ushort localX, out ushort localY);
        return grid.GetGridPointHeight(localX, localY);
    }

    /// <summary>What stands on the tile; null while the tile is out of view.</summary>
    public WmObject? GetRenderable(IntVector2 tile)
    {
        SectorManagerModel.GetLocalCoordsByGlobalCoords(tile.x, tile.y, out ushort localX, out ushort localY);
        return SectorManagerModel.GetSector(tile.x, tile.y)?.Renderer.GetRenderable(localX, localY);
    }

    public void SetDoodadVisibility(int x, int y, bool visible)
    {
        if (!ValidCoords(x, y)) return;
        SectorManagerModel.GetLocalCoordsByGlobalCoords(x, y, out ushort localX, out ushort localY);
        SectorManagerModel.GetSector(x, y)?.Renderer.SetDoodadVisibility(localX, localY, visible);
    }

    /// <summary>Puts the ring around the area of dx × dz grid points that begins at (x, z).</summary>
    public void ShowSelection(int x, int z, int dx, int dz, float size)
    {
        // The height of the area's first grid point serves for the whole ring.
        float height = WmUnitConverter.ConvertLogicalToRenderHeight(GetGridPointHeight(x, z));
        // Half of dx - 1 leads from the first point to the middle: x = 10 and dx = 3 give 11, and
        // the offset's -0.5 makes it 10.5. The offset also lifts the ring by 0.05.
        m_selectionEffect.Transform.Position = new Vector3(x + (dx - 1) * 0.5f, height, z + (dz - 1) * 0.5f) + s_selectionEffectOffset;
        m_selectionEffect.Transform.LocalScale = new(size, size, 1);
        m_selectionEffect.SetActive(true);
    }

    public void HideSelection() => m_selectionEffect.SetActive(false);

    /// <summary>
    /// Null for a type without an authored entry; the two methods below then fall back to a size of
    /// 1 and an offset of 0.
    /// </summary>
    public AllianceBuildingViewData? GetAllianceBuildingViewData(AllianceBuildingType type) =>
        Array.Find(m_allianceBuildingViewData, data => data.m_type == type);
    public float GetIndicatorSizeForAllianceBuildingType(AllianceBuildingType type) => GetAllianceBuildingViewData(type)?.m_indicatorSize ?? 1;
    public float GetBuildingMarkerOffsetForAllianceBuildingType(AllianceBuildingType type) => GetAllianceBuildingViewData(type)?.m_buildingMarkerOffset ?? 0;
    public ThroneWarsLocationViewData GetThroneWarsLocationViewData() => m_throneWarsLocationViewData;
    public float GetIndicatorSizeForThroneWarsLocation() => m_throneWarsLocationViewData.m_indicatorSize;
    public float GetBuildingMarkerOffsetForThroneWarsLocation() => m_throneWarsLocationViewData.m_buildingMarkerOffset;
}
