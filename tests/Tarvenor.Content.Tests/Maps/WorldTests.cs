/*
 * Generates the world once and reads the server's tiles back from their own bytes, so the tests
 * see what a server would load. The fixtures are static and shared by the tests, which only read
 * them. Square feeds the checks with coordinates, in tiles of the world, tiles of a sector or
 * corners of one tile. One test compares the client's sector data with the server's tiles, so a
 * difference between the two outputs shows up there.
 */
using Tarvenor.Content.Maps;
using Tarvenor.Net.Serialization;
using Tarvenor.Rules;
using Tarvenor.WorldMap.Data;

namespace Tarvenor.Content.Tests.Maps;

/// <summary>Checks that the generated world can be drawn and played, and that client and server agree.</summary>
public sealed class WorldTests
{
    const int Side = WorldLayout.SectorSide;

    /// <summary>
    /// Must stay above s_tiles, because static fields are initialised in the order of the text.
    /// </summary>
    static readonly WorldFiles s_world = new();
    static readonly WorldTiles s_tiles = WorldTiles.Read(s_world.ServerTiles().ToBytes());

    /// <summary>
    /// Goes row by row from the lower left: Square(0, 0, 2) gives (0,0), (1,0), (0,1), (1,1).
    /// </summary>
    static IEnumerable<(int X, int Y)> Square(int left, int bottom, int side) =>
        Enumerable.Range(0, side * side).Select(i => (left + i % side, bottom + i / side));

    [Fact]
    public void Every_sector_has_room_and_is_surrounded_by_river()
    {
        foreach (var (x, y) in Square(0, 0, WorldLayout.Sectors))
            Assert.InRange(Square(x * Side, y * Side, Side).Count(tile => s_tiles.IsFree(tile.X, tile.Y)), 5000, Side * Side);
        Assert.DoesNotContain(Square(0, 0, WorldLayout.Side), tile => WorldLayout.IsRiverMargin(tile.X, tile.Y) && s_tiles.HeightAt(tile.X, tile.Y) != 0);
        Assert.All(Square(WorldLayout.Side / 2 - 8, WorldLayout.Side / 2 - 8, 16), tile => Assert.True(s_tiles.IsFree(tile.X, tile.Y)));
    }

    /// <summary>If a tile's mesh did not match the heights of its corners, there would be a gap.</summary>
    [Theory]
    [InlineData(2)]
    [InlineData(18)]
    public void Each_tiles_shape_gives_its_corners_heights_and_the_server_frees_what_the_client_does(int sector)
    {
        var data = new WmStaticSectorData();
        data.Serialize(new SerializerReader(new MemoryStream(s_world.Sector(sector)[0].Bytes)), 1);
        var grid = data.GridData;
        foreach (var (x, y) in Square(0, 0, Side))
        {
            var uphill = WmRotation.GetRotation(grid.GetTileRotation(x, y));
            // The threshold for the product of the uphill direction and a corner's direction of -1
            // or 1 per axis. For a diagonal uphill of (1, 1) the products are 2, 0, 0 and -2, so
            // Corner raises one corner and NegativeCorner three. Edge with (1, 0) raises two, and
            // 9 is out of reach.
            float raisedFrom = grid.GetTileType(x, y) switch { WmTileType.Corner => 2, WmTileType.Edge => 1, WmTileType.NegativeCorner => 0, _ => 9 };
            foreach (var (dx, dy) in Square(0, 0, 2))
            {
                bool isRaised = uphill.X * (2 * dx - 1) + uphill.Z * (2 * dy - 1) >= raisedFrom;
                Assert.Equal(grid.GetTileHeight(x, y) + (isRaised ? 1 : 0), grid.GetGridPointHeight(x + dx, y + dy));
            }
            Assert.Equal(!grid.GetBlocking(x, y), s_tiles.IsFree(sector % WorldLayout.Sectors * Side + x, sector / WorldLayout.Sectors * Side + y));
        }
    }

    [Fact]
    public void The_world_is_the_same_on_every_run() => Assert.Equal(s_tiles.ToBytes(), new WorldFiles().ServerTiles().ToBytes());

    [Fact]
    public void The_server_refuses_a_file_that_is_empty_cut_or_of_another_world()
    {
        byte[] file = s_tiles.ToBytes();
        // The last case reverses what follows the first eight bytes, so its length and beginning
        // are still right.
        foreach (byte[] damaged in new[] { [], file[..^1], [1, .. file[1..]], [.. file[..8], .. file[8..].Reverse()] })
            Assert.Throws<InvalidDataException>(() => WorldTiles.Read(damaged));
    }
}
