using System.Diagnostics;
using Tarvenor.Core;
using Tarvenor.Engine.Testing;
using Tarvenor.Frame;
using Tarvenor.Frame.Application;
using Tarvenor.Frame.ServerTime;
using Tarvenor.Model.Cities;
using Tarvenor.Model.Players;
using Tarvenor.Net;
using Tarvenor.Rules;
using Tarvenor.Rules.Tables;
using Tarvenor.Server.Services.Maps;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.WorldMap.Cameras;
using Tarvenor.WorldMap.Data;

namespace Tarvenor.Benchmarks;

sealed partial class RunningGame
{
    /// <summary>The camera's flights are never longer than three seconds, however far they go.</summary>
    const int FLIGHT_FRAMES = 185;

    bool _hadTraffic;

    public static WmCameraController MapCamera => UiManager.Instance!.GetSceneCamera()!.Get<WmCameraController>()!;

    public static int ThingsLoaded => Get<WmDataModel>() is var map
        ? map.CityDataModel.Count + map.MonsterDataModel.Count + map.FarmingGroundDataModel.Count + map.DungeonDataModel.Count
        : 0;

    /// <summary>Returns the milliseconds until the other scene has faded in, at 60 frames per second or less.</summary>
    public double SwitchTo(string scene)
    {
        double time = ThreadClock.Measure(() => Get<SwitchSceneSignal>().Dispatch(scene));
        for (int frame = 0; Get<ApplicationModel>() is { InSceneTransition: true } || UiManager.IsCameraFadePlaying; frame++)
        {
            if (frame == FRAMES) throw new TimeoutException($"never in {scene}");
            TestRig.WaitForBackground();
            time += Math.Max(1000 * FRAME, ThreadClock.Measure(() => Step(1)));
        }
        return time;
    }

    /// <summary>Adds monsters, farming grounds and cities in equal parts, on those free tiles whose noise lies between the two shares.</summary>
    public void Populate(TileArea area, float fromShare, float toShare) => _server.Run(world =>
    {
        var map = _server.Get<MapBook>();
        var ground = WorldTiles.Load(ContentFolder.Path);
        var taken = map.ThingsIn(area).SelectMany(thing => thing.Footprint.Tiles()).Concat(map.CitiesIn(area).Select(city => city.Tile)).ToHashSet();
        int bot = map.ThingsIn(area).First(thing => thing.Kind == MapThingKind.BotCity).Bot;
        var tiles = area.Tiles().Where(tile => ground.IsFree(tile.X, tile.Y) && Noise.Of(tile.X, tile.Y) is var share && share >= fromShare && share < toShare);
        foreach (var (i, tile) in tiles.Except(taken).Index())
        {
            var thing = (i % 3) switch
            {
                0 => new MapThingRow { Kind = MapThingKind.Monster, Type = GuardianTable.All[i / 3 % 5].Id, Health = 100 },
                1 => new MapThingRow { Kind = MapThingKind.FarmingGround, Resource = Shr.ResourceName.ResourceName_FOOD, Amount = 1000 },
                _ => new MapThingRow { Kind = MapThingKind.BotCity, Bot = bot },
            };
            thing.Level = 1 + i % 10;
            map.Add(thing, tile);
        }
        return true;
    }).GetAwaiter().GetResult();

    /// <summary>Puts marches of the player under way between random tiles around a place. Each has a guardian and soldiers.</summary>
    public static void AddMarches(int count, IntVector2 around)
    {
        const int reach = 22;
        var random = new Random(1);
        long now = Get<ServerTimeModel>().CurrentTime;
        var army = new Shr.Army
        {
            guardians = [new() { guardianId = GuardianTable.All[0].Id, evolutionLevel = 5 }],
            troops = [.. TroopTable.All.Take(3).Select(kind => new Resp.Troop { troopId = kind.IdOf(1), amount = 10 })],
        };
        for (int i = 0; i < count; i++)
            Get<WmMarchDataModel>().AddElementIfNotExistsUpdateOtherwise(new()
            {
                id = -1 - i,
                marchType = Shr.MarchType.MarchType_MONSTERATTACK,
                player = Get<PlayerModel>().PlayerInfo,
                startAt = now - random.Next(60),
                arrivalAt = now + 60 + random.Next(60),
                origin = RandomTile(),
                target = RandomTile(),
                army = army,
            });

        Shr.Coordinates RandomTile() => new() { x = around.x + random.Next(-reach, reach), y = around.y + random.Next(-reach, reach) };
    }

    /// <summary>Goes to the world map, and puts a dungeon near the city.</summary>
    public void VisitMap()
    {
        var home = Get<PlayerCityModel>().Coordinates;
        _server.Run(_ =>
        {
            var map = _server.Get<MapBook>();
            var tile = new Tile(home.x, home.y);
            var model = map.ThingsIn(MapSector.Of(tile).Area).First(thing => thing.Kind == MapThingKind.Dungeon);
            var dungeon = new MapThingRow { Kind = model.Kind, Level = model.Level, ExpiresAt = model.ExpiresAt, Apostates = model.Apostates };
            return map.Add(dungeon, map.RandomFreeTile(tile.Around(6))!.Value);
        }).GetAwaiter().GetResult();
        SwitchTo(GameConfig.SCENE_WORLDMAP);
        JumpTo(home);
    }

    /// <summary>Also waits until the server has told what stands there.</summary>
    public void JumpTo(IntVector2 tile)
    {
        Get<WmCameraJumpToPositionInstantlySignal>().Dispatch(tile, WmGridPointType.LowerLeft, false, false);
        Play(30);
        Get<WmForceViewportUpdateSignal>().Dispatch();
        WaitUntil(() => !Get<WmViewportModel>().HasPendingServerRequests, "told what stands here");
        Play(90);
    }

    public PlayedFrame[] FlyTo(IntVector2 tile)
    {
        Get<WmCameraJumpTo2dPositionAnimatedSignal>().Dispatch(tile, WmGridPointType.LowerLeft, false);
        var frames = Play(FLIGHT_FRAMES);
        if (MathF.Abs(MapCamera.CurrentLookAt.X - tile.x) > 2) throw new InvalidOperationException($"the camera has not arrived at {tile}");
        return frames;
    }

    /// <summary>Makes the client hold what stands up to this many tiles outside the picture, from the next jump on.</summary>
    public static void HoldAround(float tiles) => Get<WmViewportModel>().Initialize(tiles, WorldLayout.Side, WorldLayout.Side);

    /// <summary>Frames at the pace of real time, so that the server's answers come as they would in play.</summary>
    public PlayedFrame[] Play(int count, Action? eachFrame = null)
    {
        var frames = new PlayedFrame[count];
        Action frame = () =>
        {
            eachFrame?.Invoke();
            _rig.Step(1, FRAME);
        };
        var traffic = TrafficSoFar();
        for (int i = 0; i < count; i++)
        {
            long start = Stopwatch.GetTimestamp();
            double pausedAtStart = PausedMilliseconds();
            TestRig.WaitForBackground();
            long before = GC.GetAllocatedBytesForCurrentThread();
            double time = ThreadClock.Measure(frame);
            long bytes = GC.GetAllocatedBytesForCurrentThread() - before;
            // A garbage collection that another thread causes stops the frame all the same.
            time = Math.Max(time, PausedMilliseconds() - pausedAtStart);
            KeepServerInStep();
            if (TimeSpan.FromSeconds(FRAME) - Stopwatch.GetElapsedTime(start) is { Ticks: > 0 } rest) Thread.Sleep(rest);
            var earlier = traffic;
            traffic = TrafficSoFar();
            bool hasTraffic = traffic != earlier || traffic.Pending > 0;
            // What arrives after a frame is handled in the next one.
            frames[i] = new(time, PausedMilliseconds() - pausedAtStart, bytes, hasTraffic || _hadTraffic);
            _hadTraffic = hasTraffic;
        }
        Step(0);        // throws what went wrong meanwhile
        return frames;
    }

    static double PausedMilliseconds() => GC.GetTotalPauseDuration().TotalMilliseconds;

    static (int Pending, long Downloaded, int Messages) TrafficSoFar() =>
        (Traffic.Pending, Traffic.DownloadedBytes, Traffic.Lines.Sum(line => line.Sent + line.Received));
}
