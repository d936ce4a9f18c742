/*
 * Turns the owners of the tiles in view into a single border mesh. Signals and
 * OnVisibleRectChanged only set m_isDirty, and OnFrame then calls UpdateMesh. That asks the model
 * of each IWmRegionView for the regions in the rectangle, writes owners and colours into
 * m_wmRegionTexels, and passes them to WmRegionMesh. PostConstruct creates the mesh and adds the
 * listeners, which OnDestroyed removes again.
 */
using Tarvenor.WorldMap.Data;
using Tarvenor.WorldMap.Geometry;

namespace Tarvenor.WorldMap.Views;

/// <summary>Draws the borders of the territories in view. It rebuilds them at most once a frame:
/// when the view moves on, a territory changes or a sector arrives.</summary>
public sealed class WmRegionView : View, ICellOverlayRenderer, IPostConstruct
{
    /// <summary>The outermost tiles get no band, so they must lie outside the picture.</summary>
    const int MARGIN = 2;

    [Authored] public WmView m_worldMap;
    [Authored] public WmCellOverlayView m_cellOverlay;
    [Authored] public MeshRenderer m_renderer;

    /// <summary>Later ones cover earlier ones.</summary>
    readonly IWmRegionView[] m_wmRegionViews = [new WmAllianceRegionView(), new WmThroneWarsBattlegroundRegionsView()];
    /// <summary>
    /// Row by row over m_visibleWmRect. The array grows but never shrinks, so only the first width
    /// × height entries belong to the current rectangle.
    /// </summary>
    WmRegionTexel[] m_wmRegionTexels = [];
    Region?[] m_holders = [];
    WmRegionMesh? m_mesh;
    WmRect m_visibleWmRect;
    bool m_isDirty;

    [Inject] public Binder InjectionBinder { get; set; }
    [Inject] public MapDataSectorInitializedSignal SectorInitializedSignal { get; set; }

    /// <summary>Adds the view and its overlay to the map's scene.</summary>
    public static WmCellOverlayView Build(SceneBuild b, SceneObject root, WmView worldMap)
    {
        var regions = b.Object("Regions", root);
        var cellOverlay = regions.Add<WmCellOverlayView>();
        // PostConstruct looks this filter up on the same object to give it the mesh.
        regions.Add<MeshFilter>();
        regions.Add<WmRegionView>(v =>
        {
            v.m_worldMap = worldMap;
            v.m_cellOverlay = cellOverlay;
            v.m_renderer = regions.Add<MeshRenderer>(r => r.SharedMaterial = new(Shader.Find("World/Border")));
        });
        return cellOverlay;
    }

    public void PostConstruct()
    {
        m_mesh = new(m_worldMap.GetGridPointHeight);
        Get<MeshFilter>()!.SharedMesh = m_mesh.Mesh;
        m_cellOverlay.AddRenderer(this);
        SectorInitializedSignal.AddListener(OnSectorInitialized);
        foreach (var view in m_wmRegionViews)
        {
            // Must precede the next line, since the signal is itself an injected property of the
            // view.
            InjectionBinder.Inject(view);
            view.GetRegionChangeSignal().AddListener(OnRegionsChanged);
        }
    }

    public void OnVisibleRectChanged(WmRect rect)
    {
        rect.AddBorder(MARGIN, MARGIN);
        m_visibleWmRect = rect;
        m_isDirty = true;
    }

    protected override void OnFrame()
    {
        if (m_isDirty) UpdateMesh();
        m_isDirty = false;
    }

    protected override void OnDestroyed()
    {
        base.OnDestroyed();
        // Without a mesh PostConstruct has not run, so there are no listeners to remove.
        if (m_mesh == null) return;
        SectorInitializedSignal.RemoveListener(OnSectorInitialized);
        foreach (var view in m_wmRegionViews) view.GetRegionChangeSignal().RemoveListener(OnRegionsChanged);
        Life.Destroy(m_mesh.Mesh);
    }

    void OnRegionsChanged() => m_isDirty = true;
    void OnSectorInitialized(int sectorIndex) => m_isDirty = true;

    void UpdateMesh()
    {
        var rect = m_visibleWmRect;
        int count = rect.Width * rect.Height;
        if (m_wmRegionTexels.Length < count) m_wmRegionTexels = new WmRegionTexel[count];
        // The array is reused, so owners from the last rebuild must go first. Build skips tiles
        // that hold the owner id of Unclaimed.
        Array.Fill(m_wmRegionTexels, WmRegionTexel.Unclaimed);
        foreach (var view in m_wmRegionViews)
        {
            m_holders = view.Model.GetRegionsInRect(rect, m_holders);
            // Index i means the same tile in both arrays. A tile without a holder or owner id
            // keeps what an earlier view wrote there.
            for (int i = 0; i < count; i++)
                if (m_holders[i]?.m_objectWithRegion.OwnerId is { } owner) m_wmRegionTexels[i] = new(owner, view.GetBorderColor(owner));
        }
        // When Build returns false it has left the old borders in the mesh, so the renderer is
        // switched off to hide them.
        m_renderer.Enabled = m_mesh!.Build(m_wmRegionTexels, rect);
    }
}
