using Tarvenor.Core;
using Tarvenor.Frame;
using Tarvenor.Server.Services.Maps;

namespace Tarvenor.Benchmarks;

/// What a frame of the world map takes at rest, dragged, and in flights across the whole world. With a thing on every second free tile
/// the client holds about 1,000; that is compared with a thing on every free tile, which is the most that it can meet.
static class MapFrames
{
    const double GOAL = 4, WORST_GOAL = 16, TWICE_GOAL = 1.3;
    /// Just slow enough for the client to keep asking.
    const float DRAG = 0.19f;

    static readonly IntVector2 s_west = new(10, 192), s_middle = new(200, 192), s_east = new(630, 192);
    /// More sectors than the cache keeps, so that files are read all the way.
    static readonly IntVector2[] s_tour = [new(10, 630), new(630, 630), new(10, 10), new(630, 10), new(630, 450), new(10, 450)];
    static readonly TileArea s_route = new(0, 168, 639, 220);

    public static bool Report()
    {
        using var game = new RunningGame();
        game.EnterCity();
        game.SwitchTo(GameConfig.SCENE_WORLDMAP);
        game.Play(60);
        game.Populate(s_route, 0, 0.53f);
        game.JumpTo(s_west);
        game.FlyTo(s_east);         // by then the code is compiled for good, and the pools are filled
        game.FlyTo(s_west);

        var (atRest, isFast) = Measure(game);
        game.Populate(s_route, 0.53f, 1);
        double ratio = Measure(game).AtRest / atRest;
        Console.WriteLine($"Twice the things cost {ratio:0.00} times as much; {TWICE_GOAL} is allowed.");
        Console.WriteLine(isFast
            ? $"With 1,000 things 99 of 100 frames stay under {GOAL} ms, all under {WORST_GOAL} ms, and a frame at rest allocates nothing."
            : $"Too slow with 1,000 things: allowed are {GOAL} ms for 99 of 100 frames, {WORST_GOAL} ms for all, and no bytes at rest.");
        return isFast && ratio <= TWICE_GOAL;
    }

    static (double AtRest, bool IsFast) Measure(RunningGame game)
    {
        game.JumpTo(s_middle);
        Console.WriteLine($"{RunningGame.ThingsLoaded:N0} things loaded");
        var rest = Print("at rest", game.Play(600));
        var dragged = Print("dragged", game.Play(600, () => RunningGame.MapCamera.MoveCamera(new(DRAG, 0, 0))));
        game.JumpTo(s_west);
        var flying = Print("crossing the world", [.. game.FlyTo(s_east), .. game.FlyTo(s_west), .. game.FlyTo(s_east), .. game.FlyTo(s_west)]);
        var touring = Print("through all sectors", [.. s_tour.SelectMany(game.FlyTo)]);
        return (rest.Middle, rest.Bytes == 0 && rest.IsFast && dragged.IsFast && flying.IsFast && touring.IsFast);
    }

    static (double Middle, long Bytes, bool IsFast) Print(string what, (double Time, long Bytes)[] frames)
    {
        double[] times = [.. frames.Select(frame => frame.Time).Order()];
        double middle = times[times.Length / 2], slow = times[times.Length * 99 / 100];
        long bytes = frames.Select(frame => frame.Bytes).Order().ElementAt(frames.Length * 9 / 10);
        Console.WriteLine($"  {what,-20} {middle,6:0.00} ms, one in a hundred {slow,6:0.00} ms, the slowest {times[^1],6:0.00} ms, one in ten {bytes,9:N0} bytes");
        return (middle, bytes, slow < GOAL && times[^1] < WORST_GOAL);
    }
}
