/*
 * Draws one mesh with a thin frame on each free tile of the visible rectangle while the building
 * mode is active. PostConstruct prepares the frame of a single tile, and UpdateMesh copies it to
 * every tile that passes IsFree. Changes of the rectangle, the mode or the loaded sectors only set
 * m_isDirty, and OnFrame then rebuilds once, however many of them came together.
 */
using Tarvenor.WorldMap.Data;
using Tarvenor.WorldMap.Geometry;
using Tarvenor.WorldMap.Views;

namespace Tarvenor.WorldMap.Placements;

/// <summary>Outlines the tiles in view on which something could be built, as long as the place of a building is chosen.</summary>
public sealed class WmAllianceBuildingModeGridView : View, ICellOverlayRenderer, IPostConstruct
{
    const float LIFT = 0.05f;

    [Authored] public WmView m_worldMap;
    [Authored] public WmCellOverlayView m_cellOverlayView;
    [Authored] public MeshRenderer m_renderer;
    /// <summary>How far the outline begins and ends inside the tile.</summary>
    [Authored] public float m_outerEdge = 0.03f, m_innerEdge = 0.07f;

    readonly Mesh m_mesh = new() { Name = "WmAllianceBuildingModeGridViewMesh", Dynamic = true };
    readonly List<Vector3> m_vertices = [];
    readonly List<Vector2> m_uvs = [];
    readonly List<int> m_indices = [];
    GridCell m_gridCell;
    WmRect m_rect;
    bool m_isActive, m_isDirty;

    [Inject] public WmSectorManagerModel SectorManagerModel { get; set; }
    [Inject] public WmAllianceBuildingModeActiveStateChanged AllianceBuildingModeActiveStateChanged { get; set; }
    [Inject] public MapDataSectorInitializedSignal SectorInitializedSignal { get; set; }

    public void PostConstruct()
    {
        // The area runs from -1 to 0 on both axes, since a tile's coordinates name its far corner.
        // With the default outer edge of 0.03, the frame of tile (5, 8) reaches from 4.03 to 4.97
        // in x and from 7.03 to 7.97 in z.
        BuildingAreaViewBuilder.BuildMesh(out var positions, out int[] indices, new(-1, -1, 1, 1), m_outerEdge, m_innerEdge);
        BuildingAreaViewBuilder.BuildUvs(out var uvs, m_outerEdge, m_innerEdge);
        m_gridCell = new(positions, uvs, indices);
        m_renderer.Enabled = false;
        m_renderer.Get<MeshFilter>()!.SharedMesh = m_mesh;
        m_cellOverlayView.AddRenderer(this);
        AllianceBuildingModeActiveStateChanged.AddListener(OnActiveStateChanged);
        SectorInitializedSignal.AddListener(OnSectorInitialized);
    }

    public void OnVisibleRectChanged(WmRect rect)
    {
        m_rect = rect;
        m_isDirty = true;
    }

    protected override void OnFrame()
    {
        // While inactive the flag is kept, so nothing that changed meanwhile is lost.
        if (!m_isActive || !m_isDirty) return;
        m_isDirty = false;
        UpdateMesh();
    }

    protected override void OnDestroyed()
    {
        base.OnDestroyed();
        AllianceBuildingModeActiveStateChanged?.RemoveListener(OnActiveStateChanged);
        SectorInitializedSignal?.RemoveListener(OnSectorInitialized);
        Life.Destroy(m_mesh);
    }

    void OnActiveStateChanged(bool isActive)
    {
        m_isActive = isActive;
        m_isDirty = true;
        // Hidden right here, because OnFrame does nothing once the mode is inactive.
        if (!isActive) m_renderer.Enabled = false;
    }

    void OnSectorInitialized(int sectorIndex) => m_isDirty = true;

    void UpdateMesh()
    {
        m_vertices.Clear();
        m_uvs.Clear();
        m_indices.Clear();
        // X2 and Y2 are exclusive.
        for (int y = m_rect.Y; y < m_rect.Y2; y++)
            for (int x = m_rect.X; x < m_rect.X2; x++)
                if (IsFree(x, y)) AddOutline(new(x, WmFootprintMesh.GetHeight(m_worldMap, x, y) + LIFT, y));
        // Without a free tile the mesh keeps its old content, which the disabled renderer does not
        // show.
        m_renderer.Enabled = m_vertices.Count > 0;
        if (!m_renderer.Enabled) return;
        m_mesh.SetVertices(m_vertices);
        m_mesh.SetUv(0, m_uvs);
        m_mesh.SetTriangles(m_indices);
    }

    bool IsFree(int x, int y)
    {
        // A tile whose sector is missing or not loaded counts as not free. It gets its outline
        // after the sector's signal has set the dirty flag.
        if (!m_worldMap.ValidCoords(x, y) || SectorManagerModel.GetSector(x, y) is not { IsLoaded: true } sector) return false;
        SectorManagerModel.GetLocalCoordsByGlobalCoords(x, y, out ushort localX, out ushort localY);
        return !sector.IsBlocked(localX, localY);
    }

    void AddOutline(Vector3 at)
    {
        // Indices count from the tile's own first vertex. A frame has 8 vertices, so in the second
        // one index 5 becomes 13.
        int first = m_vertices.Count;
        foreach (var position in m_gridCell.Positions) m_vertices.Add(position + at);
        m_uvs.AddRange(m_gridCell.Uvs);
        // The builder hands out the same index array to all its callers, so it may only be read
        // here.
        foreach (int index in m_gridCell.Indices) m_indices.Add(first + index);
    }

    /// <summary>The outline of the tile at the grid's origin.</summary>
    readonly record struct GridCell(Vector3[] Positions, Vector2[] Uvs, int[] Indices);
}
