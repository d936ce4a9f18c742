/*
 * Assembles the scene branch for placement: the grid, the move mode with its frame material and
 * territory template, and the coloured cells under the building. Build creates the move mode
 * before the indicator, which needs a reference to it, and returns it switched off.
 */
using Tarvenor.Ui.Framework;
using Tarvenor.WorldMap.Views;

namespace Tarvenor.WorldMap.Placements;

/// <summary>Adds to the world map's scene what shows and moves a building while its place is chosen.</summary>
public static class WmPlacementSceneParts
{
    public const string NAME = "Placement";

    static readonly int s_color = Shader.Id("_Color");

    public static WmMoveMode Build(SceneBuild b, SceneObject root, WmView view, WmCellOverlayView cellOverlay)
    {
        var parts = b.Object(NAME, root);
        Grid(b, parts, view, cellOverlay);
        var moveMode = parts.Add<WmMoveMode>(m =>
        {
            m.m_worldMap = view;
            m.m_sizeIndicatorMaterial = Marks(Theme.MapSelection, "FRAME");
            m.m_allianceRegionTemplate = Territory(b, parts);
        });
        // Enabling it later starts the build mode: OnEnabled creates the building from the model,
        // whose BuildingData must be set by then.
        moveMode.Enabled = false;
        Indicator(b, parts, view, moveMode);
        return moveMode;
    }

    static void Grid(SceneBuild b, SceneObject parts, WmView view, WmCellOverlayView cellOverlay)
    {
        var grid = b.Object("Grid", parts);
        grid.Add<WmAllianceBuildingModeGridView>(g =>
        {
            g.m_worldMap = view;
            g.m_cellOverlayView = cellOverlay;
            g.m_renderer = Surface(grid, Marks(Color.White with { A = 0.7f }));
        });
    }

    static void Indicator(SceneBuild b, SceneObject parts, WmView view, WmMoveMode moveMode)
    {
        var cells = b.Object("Cells", parts);
        cells.Add<WmGridPlacementIndicatorView>(i =>
        {
            i.m_worldMap = view;
            i.m_moveMode = moveMode;
            // The indicator writes its verdict into this material itself, so no other renderer may
            // use the same one. White only lasts until then.
            i.m_renderer = Surface(cells, Marks(Color.White, "CELL"));
            i.m_placeableColor = Theme.OnMap(Relation.Ally) with { A = 0.55f };
            i.m_notPlaceableColor = Theme.OnMap(Relation.Hostile) with { A = 0.65f };
        });
    }

    static SceneObject Territory(SceneBuild b, SceneObject parts)
    {
        var territory = b.Object("Territory", parts);
        // The move mode clones this template and activates the clone, so the template itself stays
        // hidden.
        territory.SetActive(false);
        var plane = b.Object("Plane", territory);
        // Lays the square flat. The turn sits on a child, so that the move mode can scale the
        // parent by width in X and height in Z.
        plane.Transform.LocalAngles = new(90, 0, 0);
        Surface(plane, Marks(Theme.OnMap(Relation.Ally) with { A = 0.12f }, "CELL")).Get<MeshFilter>()!.SharedMesh = Meshes.Square;
        return territory;
    }

    /// <summary>
    /// The filter is left without a mesh. The territory gets one right after the call, the cells in
    /// the indicator's PostConstruct.
    /// </summary>
    static MeshRenderer Surface(SceneObject thing, Material material)
    {
        thing.Add<MeshFilter>();
        return thing.Add<MeshRenderer>(r =>
        {
            r.SharedMaterial = material;
            r.CastShadows = false;
        });
    }

    /// <summary>
    /// Makes a new material at each call, so recolouring one leaves the others as they are.
    /// </summary>
    static Material Marks(Color color, string? kind = null)
    {
        var material = new Material(Shader.Find("World/Grid"));
        material.Set(s_color, color);
        if (kind != null) material.Keyword(kind, true);
        return material;
    }
}
