/*
 * Keeps the tile mesh and the colours of a placement in step with the build mode model. Both
 * signals only set a flag, and the next frame reads the model, so several changes within one frame
 * cost a single validation and mesh build. The verdict also goes to the move mode, which tints the
 * building and its frame.
 */
using Tarvenor.WorldMap.Data;
using Tarvenor.WorldMap.Views;

namespace Tarvenor.WorldMap.Placements;

/// <summary>Colours the building being placed, and the tiles under it, by whether it may stand there.</summary>
public sealed class WmGridPlacementIndicatorView : View, IPostConstruct
{
    static readonly int s_materialColorProperty = Shader.Id("_Color");

    [Authored] public WmView m_worldMap;
    [Authored] public WmMoveMode m_moveMode;
    [Authored] public MeshRenderer m_renderer;
    [Authored] public Color m_placeableColor, m_notPlaceableColor;

    WmFootprintMesh m_cells;
    bool m_isDirty;

    [Inject] public WmBuildModeModel WmBuildModeModel { get; set; }
    [Inject] public WmBuildModeModelChangedSignal WmBuildModeModelChangedSignal { get; set; }
    [Inject] public WmAllianceRegionsChangedSignal AllianceRegionsChangedSignal { get; set; }

    public void PostConstruct()
    {
        m_cells = new(m_worldMap);
        m_renderer.Enabled = false;
        m_renderer.Get<MeshFilter>()!.SharedMesh = m_cells.Mesh;
        WmBuildModeModelChangedSignal.AddListener(OnChanged);
        AllianceRegionsChangedSignal.AddListener(OnChanged);
    }

    protected override void OnFrame()
    {
        if (!m_isDirty) return;
        m_isDirty = false;
        // Comes before the check below, so that leaving build mode also hides the last footprint.
        m_renderer.Enabled = WmBuildModeModel.IsActive;
        if (!WmBuildModeModel.IsActive) return;
        // The getter validates the whole footprint at each read, so one result serves both uses.
        bool canBePlaced = WmBuildModeModel.CanBePlaced;
        m_renderer.SharedMaterial!.Set(s_materialColorProperty, canBePlaced ? m_placeableColor : m_notPlaceableColor);
        m_moveMode.ShowWhetherAllowed(canBePlaced);
        m_cells.Build(WmBuildModeModel.OccupiedCellsPositions);
    }

    protected override void OnDestroyed()
    {
        base.OnDestroyed();
        // Without PostConstruct there is neither a mesh to destroy nor a listener to remove.
        if (m_cells == null) return;
        WmBuildModeModelChangedSignal.RemoveListener(OnChanged);
        AllianceRegionsChangedSignal.RemoveListener(OnChanged);
        Life.Destroy(m_cells.Mesh);
    }

    /// <summary>The territories follow the building, so their change comes after its own.</summary>
    void OnChanged() => m_isDirty = true;
}
