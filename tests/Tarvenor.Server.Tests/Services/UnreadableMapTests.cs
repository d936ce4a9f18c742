/*
 * Starts a server on a damaged map file, checks that the city still works, then repairs the file
 * and checks that the map comes back. The same player goes through both halves, so the second also
 * shows that a city founded without a map gets a place on it.
 */
using Tarvenor.Rules;
using Tarvenor.Server.Core;

namespace Tarvenor.Server.Tests.Services;

public sealed class UnreadableMapTests : ServerTest
{
    protected override ServerOptions Configure(ServerOptions options) => options with { ContentFolder = Folder };

    [Theory]
    [InlineData(0)]
    [InlineData(5000)]
    public async Task The_city_is_playable_and_gets_its_tile_once_the_file_is_repaired(int length)
    {
        string file = Path.Combine(Folder, WorldTiles.FileName);
        var request = new Req.MapViewport { maxX = 40, maxY = 40 };
        // Length 0 leaves an empty file, 5000 one that breaks off after its first 5000 bytes.
        File.WriteAllBytes(file, WorldTiles.Plain().ToBytes()[..length]);
        await Restart();
        await Player.Enter();
        Assert.NotEmpty((await State()).building);

        Assert.Equal(MAP_UNREADABLE, (await Player.Ask<Resp.GameError>("map/get", request)).errorCode);
        Assert.Contains(WorldTiles.FileName, Assert.Single(Failures).Message, StringComparison.Ordinal);
        Failures.Clear();
        // The error comes once: the same request now gets a viewport, only without monsters.
        Assert.Empty((await Player.Ask<Resp.Viewport>("map/get", request)).monsters);

        File.WriteAllBytes(file, WorldTiles.Plain().ToBytes());
        await Restart();
        await Player.Enter();
        var home = (await State()).city!.coordinates!;
        // The home must be a free tile of the repaired map.
        Assert.True(WorldTiles.Plain().IsFree(home.x, home.y));
        Assert.NotEmpty((await Player.Ask<Resp.Viewport>("map/get", request)).monsters);
    }
}
