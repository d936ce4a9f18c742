using Tarvenor.Core;
using Tarvenor.Frame;
using Tarvenor.Server.Services.Maps;

namespace Tarvenor.Benchmarks;

/// What a frame of the world map takes with 1,000 things loaded and with twice as many: at rest, dragged, and in flights across the whole world.
static class MapFrames
{
    const double GOAL = 4, WORST_GOAL = 16, TWICE_GOAL = 1.3;
    /// Of the tiles that the client asks the server for, this share makes 1,000 things.
    const float SHARE = 0.3f;
    /// Just slow enough for the client to keep asking.
    const float DRAG = 0.19f;

    static readonly IntVector2 s_west = new(10, 192), s_middle = new(320, 192), s_east = new(630, 192);
    static readonly TileArea s_route = new(0, 160, 639, 230);

    public static bool Report()
    {
        using var game = new RunningGame();
        game.EnterCity();
        game.SwitchTo(GameConfig.SCENE_WORLDMAP);
        game.Play(60);
        game.Populate(s_route, 0, SHARE);
        game.JumpTo(s_west);
        game.FlyTo(s_east);         // by then the code is compiled for good, and the pools are filled
        game.FlyTo(s_west);

        var (rest, isFast) = Measure(game);
        game.Populate(s_route, SHARE, 2 * SHARE);
        double ratio = Measure(game).AtRest / rest;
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
        return (rest.Middle, rest.Bytes == 0 && rest.IsFast && dragged.IsFast && flying.IsFast);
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
