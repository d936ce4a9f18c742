/*
 * Checks the calculations behind the drawing of the map with plain data instead of a scene. For
 * the visibility handlers, callbacks record the enabled tiles in _enabled, which is then compared
 * with the view. The other tests examine the blend of environments at a point, the border flags of
 * a tile and the meshes that the catalogue returns for a tile.
 */
using Tarvenor.WorldMap.Data;
using Tarvenor.WorldMap.Entities;
using Tarvenor.WorldMap.Geometry;
using Tarvenor.WorldMap.Views;
using static Tarvenor.WorldMap.Views.WmRegionBorders;

namespace Tarvenor.Client.Tests.WorldMap.Views;

/// <summary>Tests which tiles are drawn, the light, and the positions of borders.</summary>
public sealed class MapDrawingTests
{
    const int SIDE = 64;

    readonly HashSet<int> _enabled = [];

    /// <summary>
    /// A tile's index is y * SIDE + x. The last callback replaces a span: it drops start to end and
    /// then adds from to to, each without its upper end. A span whose from lies beyond its to adds
    /// nothing.
    /// </summary>
    VisibilityHandler.Callbacks Positions => new(i => _enabled.Add(i), i => _enabled.Remove(i), (x, y) => y * SIDE + x, (start, from, to, end) =>
    {
        _enabled.RemoveWhere(i => i >= start && i < end);
        _enabled.UnionWith(Enumerable.Range(from, Math.Max(0, to - from)));
    });

    [Theory]
    [InlineData(typeof(VisibilityHandlerScanlineNoRotation))]
    [InlineData(typeof(VisibilityHandlerRectBase))]
    [InlineData(typeof(VisibilityHandlerRectIntersection))]
    public void Wherever_the_view_goes_its_middle_is_drawn_and_nothing_is_left_behind(Type kind)
    {
        var handler = (IVisibilityHandler)Activator.CreateInstance(kind, new WmRect(0, 0, SIDE, SIDE), Positions)!;
        // The views move a little, jump to a place without overlap, hang over the map's edge,
        // leave the map and return to the first place.
        foreach (var (x, y) in new[] { (10, 10), (13, 8), (9, 12), (40, 40), (-8, 50), (200, 0), (10, 10) })
        {
            var rect = new WmRect(x, y, 20, 20);
            // The corners form a trapezoid, 8 wide at y and 20 wide at y + 20, so the handlers may
            // leave out tiles at the sides of the rectangle.
            handler.UpdateVisibility(rect, [new(x, 0, y + 20), new(x + 6, 0, y), new(x + 14, 0, y), new(x + 20, 0, y + 20)]);
            Assert.All(_enabled, i => Assert.True(rect.Intersects(i % SIDE, i / SIDE)));
            // The middle of the view lies on the map except at x = 200, where no tile may stay
            // enabled.
            Assert.Equal(x < SIDE, _enabled.Contains((y + 10) * SIDE + x + 10));
        }
        handler.ForceClear();
        Assert.Empty(_enabled);
    }

    [Fact]
    public void Rows_end_at_the_views_edges_and_before_the_last_column()
    {
        var handler = new VisibilityHandlerScanlineNoRotation(new(0, 0, SIDE, SIDE), Positions);
        Assert.True(handler.UpdateVisibility(new(10, 10, 20, 20), [new(10, 0, 30), new(15, 0, 10), new(25, 0, 10), new(30, 0, 30)]));
        // In row 10 the left side runs from x = 15 to 14.75 and the right side from 25 to 25.25,
        // which gives 14 to 26. In row 29 the right side reaches 30, but column 29 is the view's
        // last and stays off.
        Assert.Equal((14, 26), Columns(row: 10));
        Assert.Equal((10, 28), Columns(row: 29));

        // The rectangle is the same as before, so nothing is updated, although the corners are now
        // all zero.
        Assert.False(handler.UpdateVisibility(new(10, 10, 20, 20), new Vector3[4]));
        Assert.Equal((14, 26), Columns(row: 10));

        (int, int) Columns(int row) => (_enabled.Where(i => i / SIDE == row).Min() % SIDE, _enabled.Where(i => i / SIDE == row).Max() % SIDE);
    }

    /// <summary>Sector 6 is the second one in the second row. The fog distance of each sector equals its index.</summary>
    [Theory]
    [InlineData(96 + 15, 96, 6)]
    [InlineData(96 + 24, 96, 6.25f)]
    [InlineData(127.999f, 96, 6.5f)]
    [InlineData(128, 96, 6.5f)]
    [InlineData(96, 96 - 24, 4.75f)]
    [InlineData(128, 128, 9)]
    [InlineData(-3, 96, 5)]
    public void The_environment_blends_from_a_circle_to_the_sectors_borders(float x, float y, float fogStart)
    {
        // Sector 6 has its centre at (96, 96) and is 64 wide. Up to 16 from the centre it counts
        // alone; from there its share falls to a half at the border at 32. At a distance of 24 the
        // neighbour has a quarter: 6.25 towards sector 7 and 4.75 towards sector 1. At the corner
        // four sectors count equally: (6 + 7 + 11 + 12) / 4 = 9.
        var blend = WmEnvironmentBlend.At(new(5, 6) { EnvironmentRadius = 16 }, new(x, y));
        var mixed = blend.Mix(Of(blend.SouthWest), Of(blend.SouthEast), Of(blend.NorthWest), Of(blend.NorthEast));
        Assert.Equal(fogStart, mixed.FogSettings.NearDistance, 0.01);

        static WmEnvironmentSettings Of(int sector) => new() { FogSettings = new() { NearDistance = sector } };
    }

    [Theory]
    [InlineData("aaa aaa aaa", None)]
    [InlineData("... .aa .aa", Left | Top)]
    [InlineData("aaa aab aaa", Right)]
    [InlineData("aaa aaa aa.", BottomRight)]
    public void A_tile_has_a_border_towards_every_other_owner(string owners, WmRegionBorders expected)
    {
        // The nine letters are three rows from top to bottom, and index 4 is the middle tile. In
        // the second case the top left tile is unclaimed too, but the flags for left and top
        // already cover that corner.
        WmRegionTexel[] texels = [.. owners.Replace(" ", "").Select(owner => owner == '.' ? WmRegionTexel.Unclaimed : new(owner, Color.White))];
        Assert.Equal(expected, WmRegionMesh.CalculateNeighbourFlags(texels, width: 3, index: 4));
    }

    [Theory]
    [InlineData(WmTileType.Ground, 0, WmLakeType.None, "bed")]
    [InlineData(WmTileType.Ground, 2, WmLakeType.None, "ground")]
    [InlineData(WmTileType.Edge, 0, WmLakeType.None, "bank seashore")]
    [InlineData(WmTileType.Edge, 0, WmLakeType.Lava, "bank lakeshore full")]
    [InlineData(WmTileType.Corner, 1, WmLakeType.None, "cliff")]
    [InlineData(WmTileType.Corner, 1, WmLakeType.Water, "cliff seashore half")]
    [InlineData(WmTileType.GroundWithLake, 1, WmLakeType.Water, "ground half")]
    [InlineData(WmTileType.GroundWithLake, 1, WmLakeType.Lava, "half")]
    public void The_catalogue_puts_shore_and_lake_last(WmTileType type, int level, WmLakeType lake, string meshes)
    {
        WmTileGfxModel.STileTemplateCliff[] banks = [new(Of("bank"), Of("seashore"), Of("lakeshore"))], cliffs = [new(Of("cliff"), Of("seashore"))];
        // One region fills all six places, so the region type that is asked for does not matter.
        var region = new WmTileGfxModel.SRegionBlueprint(null!, [Of("ground")], new(banks, banks, banks), new(cliffs, cliffs, cliffs));
        var tiles = new WmGfxTiles(
            new(null!, Of("bed"), Of("half"), Of("full"), [new(null!, null!, false), new(null!, null!, true)], [.. Enumerable.Repeat(region, 6)]));
        // Each mesh carries the name of its part, so the joined names show both the choice and the
        // order. A lava edge at level 0 gives the bank, then the lake shore, then the full
        // surface.
        Assert.Equal(meshes, string.Join(' ', tiles.GetTile(type, WmRegionType.Snow, level, lake)!.GetMeshes(0).Select(entry => entry.m_mesh.Name)));

        static BatchContainerWrapper Of(string name) => BatchContainerWrapper.Of(new Entry(new() { Name = name }));
    }
}
