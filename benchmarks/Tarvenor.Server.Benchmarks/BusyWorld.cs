/*
 * Sets up a server on a temporary folder with a manual clock and fills its world for the
 * benchmarks. Create starts the server, logs the player in, fills the alliance and then runs
 * Populate, which places the alliance buildings and sends out the first bots. KeepBusy is called
 * again later as marches end. Stop ends the server but leaves the folder, which DisposeAsync
 * deletes.
 */
using Tarvenor.Server.Core;
using Tarvenor.Server.Core.Clocks;
using Tarvenor.Server.Core.Worlds;
using Tarvenor.Server.Services.AllianceBuildings;
using Tarvenor.Server.Services.Alliances;
using Tarvenor.Server.Services.Bots;
using Tarvenor.Server.Services.Maps;
using Tarvenor.Server.Services.Marches;
using Tarvenor.Server.Services.Raids;

namespace Tarvenor.Benchmarks;

/// <summary>A world in which all sectors are populated, the player's alliance is full and has buildings, and all bots have marches.</summary>
sealed class BusyWorld : IAsyncDisposable
{
    public const double Start = 1_800_000_000;
    /// <summary>
    /// Populate and Build look up the alliance and the city by PLAYER, so it has to match the
    /// account that LogIn obtains.
    /// </summary>
    const int PLAYER = 2, MEMBERS = 50;

    public required string Folder { get; init; }
    public required ManualClock Clock { get; init; }
    public required LocalServer Server { get; init; }
    public required Caller Player { get; init; }

    public static async Task<BusyWorld> Create()
    {
        string folder = Directory.CreateTempSubdirectory("tarvenor-benchmark-").FullName;
        var clock = new ManualClock(Start);
        var server = await LocalServer.StartAsync(new() { DataFolder = folder, Port = 0, Clock = clock, Seed = 1 });
        // The address is read from the started server, because port 0 leaves the choice of a free
        // port to the system.
        var world = new BusyWorld { Folder = folder, Clock = clock, Server = server, Player = new(server.Url) };
        await world.Player.LogIn();
        await server.Developer.Run(PLAYER, "alliance/fill", ("members", MEMBERS));
        // Comes after the login and the filling of the alliance, because Populate needs the
        // player's membership and city.
        await server.Run(world.Populate);
        return world;
    }

    /// <summary>
    /// Call this before the folder is copied or deleted, so that the server no longer works on its
    /// files.
    /// </summary>
    public async Task Stop()
    {
        Player.Dispose();
        await Server.StopAsync();
    }

    /// <summary>Sends a bot to each farming ground whose previous march has returned.</summary>
    public int KeepBusy()
    {
        var (map, marches, raids) = (Server.Get<MapBook>(), Server.Get<MarchBook>(), Server.Get<RaidParty>());
        int idle = Server.Get<BotRoster>().All.Count(bot => marches.Of(bot.Id).Count == 0);
        var free = map.ThingsIn(TileArea.World).Where(thing => thing.Kind == MapThingKind.FarmingGround && marches.OccupierOf(thing.Id) == null);
        // Take limits the new marches to the number of idle bots. ToArray finishes the lazy query
        // first; otherwise its checks for occupiers would run in between the calls of Occupy.
        foreach (var ground in free.Take(idle).ToArray()) raids.Occupy(ground);
        // Counted afresh, because there may be fewer free grounds than idle bots.
        return Server.Get<BotRoster>().All.Count(bot => marches.Of(bot.Id).Count > 0);
    }

    public ValueTask DisposeAsync()
    {
        Directory.Delete(Folder, recursive: true);
        return ValueTask.CompletedTask;
    }

    int Populate(World world)
    {
        int alliance = Server.Get<AllianceBook>().MemberOf(PLAYER)!.AllianceId;
        foreach (var type in new[] { Shr.AllianceBuildingType.AllianceBuildingType_CITADEL, Shr.AllianceBuildingType.AllianceBuildingType_GOLD_MINE })
            Build(alliance, type);
        return KeepBusy();
    }

    void Build(int alliance, Shr.AllianceBuildingType type)
    {
        var (buildings, map) = (Server.Get<AllianceBuildingBook>(), Server.Get<MapBook>());
        var home = map.CityOf(PLAYER)!.Value.Tile;
        int size = buildings.Definition(type).sizeX;
        // The building goes on the first tile around the city whose square of the building's size
        // has room; First throws if there is none. The citadel is already on the map when the gold
        // mine looks for its place.
        map.Add(new()
        {
            Kind = MapThingKind.AllianceBuilding,
            Building = type,
            Level = 1,
            Size = size,
            Territory = buildings.Level(type, 1).territorySize,
            Site = new() { AllianceId = alliance, State = Shr.AllianceBuildingState.AllianceBuildingState_CONSTRUCTING, UpdatedAt = (long)Start },
        }, home.Around(6).Tiles().First(tile => map.HasRoom(tile.Square(size))));
    }
}
