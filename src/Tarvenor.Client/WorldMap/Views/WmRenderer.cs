using Tarvenor.Core;
using Tarvenor.Ui.Data.Maps;
using Tarvenor.WorldMap.Data;
using Tarvenor.WorldMap.Entities;
using Tarvenor.WorldMap.Geometry;

namespace Tarvenor.WorldMap.Views;

/// <summary>Draws one sector: its water, and the tiles that are in view. The entity views tell it what stands on them. All coordinates are local to the sector;
/// those outside it, and any while no sector is loaded, are ignored.</summary>
public sealed partial class WmRenderer : WmBehaviour
{
    /// <summary>Tiles drawn beyond the view, for the camera's movement between two scans and for what leans into the picture.</summary>
    const int MARGIN_X = 2, MARGIN_Y = 1;

    static readonly WmPointOfInterestView?[] s_poiViews = new WmPointOfInterestView?[Enum.GetValues<WmEntityType>().Length];
    static readonly Vector3[] s_cornerMargins = [-Vector3.UnitX, -Vector3.UnitX, Vector3.UnitX * MARGIN_X, Vector3.UnitX * MARGIN_X];

    [Authored] public WmWater m_water;
    [Authored] public WmGfxManager m_gfxManager;

    readonly Vector3[] m_corners = new Vector3[4];
    WmPosition[] m_positions = [];
    WmViewportModel m_viewportModel;
    IPoolMgr m_poolMgr;
    IStaticSectorData? m_staticSectorData;
    IVisibilityHandler? m_visibilityHandler;

    static WmRenderer() => Statics.OnReset(() => Array.Clear(s_poiViews));

    public WmGfxManager GfxManager => m_gfxManager;
    public WmWater Water => m_water;
    /// <summary>Null while the sector is not loaded.</summary>
    public IGridData? GridData => m_staticSectorData?.GridData;
    public WmMaterialState? MaterialState => m_staticSectorData?.MaterialState;
    public IDynamicMapDataProvider DynamicMapDataProvider { get; private set; }
    /// <summary>The global coordinates of the sector's first tile.</summary>
    public IntVector2 SectorOffset { get; private set; }
    /// <summary>True in a frame in which tiles were enabled or disabled.</summary>
    public bool Dirty { get; private set; }

    public static void SetPointOfInterestView(WmEntityType type, WmPointOfInterestView view) => s_poiViews[(int)type] = view;
    public static void RemovePointOfInterestView(WmEntityType type) => s_poiViews[(int)type] = null;

    /// <summary>Takes the memory for a sector's tiles ahead, so that the frame in which this object is first needed does not have to.</summary>
    public void Reserve(int side) => InitializePositionData(side, side);

    /// <summary>Shows open water while the sector's file is read.</summary>
    public void PreCreate(IntVector2 offset, int width, int height)
    {
        ForceClear();
        SectorOffset = offset;
        InitWaterPlane(width, height);
    }

    public void Create(IntVector2 offset, WmViewportModel viewportModel, IPoolMgr poolMgr, IStaticSectorData data, IDynamicMapDataProvider entities)
    {
        ForceClear();
        SectorOffset = offset;
        DynamicMapDataProvider = entities;
        m_viewportModel = viewportModel;
        m_poolMgr = poolMgr;
        m_staticSectorData = data;

        var grid = data.GridData;
        m_visibilityHandler = new VisibilityHandlerScanlineNoRotation(
            new(0, 0, grid.Width, grid.Height), new(EnablePosition, DisablePosition, grid.GetPositionIndex, UpdateLine));
        InitWaterPlane(grid.Width, grid.Height);
        InitializePositionData(grid.Width, grid.Height);
    }

    public void UpdateVisibility(WmRect rect, Vector3[] corners)
    {
        rect.AddBorder(MARGIN_X, MARGIN_Y);
        for (int i = 0; i < m_corners.Length; i++) m_corners[i] = corners[i] + s_cornerMargins[i];
        Dirty = m_visibilityHandler?.UpdateVisibility(rect, m_corners) ?? false;
        MaterialState?.FollowQuality();
    }

    /// <summary>Stops drawing all tiles, and lets go of the sector's data.</summary>
    public void ForceClear()
    {
        m_visibilityHandler?.ForceClear();
        m_visibilityHandler = null;
        m_staticSectorData = null;
        m_water.Initialize(null);
    }

    void InitWaterPlane(int width, int height)
    {
        m_water.Initialize(MaterialState);
        m_water.SetSize(new(SectorOffset.x + width / 2, SectorOffset.y + height / 2), width, height);
    }

    /// <summary>Also forgets the entities of the sector that this object served before.</summary>
    void InitializePositionData(int width, int height)
    {
        if (m_positions.Length != width * height) m_positions = new WmPosition[width * height];
        for (int y = 0; y < height; y++)
            for (int x = 0; x < width; x++) m_positions[y * width + x] = new((ushort)x, (ushort)y);
    }

    void UpdateLine(int start, int visibleStart, int visibleEnd, int end)
    {
        for (int i = start; i < visibleStart; i++) DisablePosition(i);
        for (int i = visibleEnd; i < end; i++) DisablePosition(i);
        for (int i = visibleStart; i < visibleEnd; i++) EnablePosition(i);
    }

    void EnablePosition(int index)
    {
        ref var position = ref m_positions[index];
        if (position.Enabled) return;
        position.Enable(this, m_poolMgr);
        Announce(position, position.GetDynamicEntityType(), enabled: true);
    }

    void DisablePosition(int index)
    {
        ref var position = ref m_positions[index];
        if (!position.Enabled) return;
        var type = position.GetDynamicEntityType();
        position.Disable(m_poolMgr);
        Announce(position, type, enabled: false);
    }

    void Announce(in WmPosition position, WmEntityType type, bool enabled)
    {
        var global = SectorOffset + new IntVector2(position.X, position.Y);
        m_viewportModel.MarkPositionEnabled(global, enabled);
        s_poiViews[(int)type].OrNone()?.EnableMarker(global.x, global.y, enabled);
    }
}
