using Tarvenor.Core;
using Tarvenor.Frame;
using Tarvenor.Server.Services.Maps;

namespace Tarvenor.Benchmarks;

/// <summary>Measures frames of the world map at rest, while it is dragged, and during flights across the whole world, with about 1,000 objects on the client.
/// Compares them with twice as many objects outside the picture, and with twice as many inside.</summary>
static class MapFrames
{
    const double GOAL = 4, WORST_GOAL = 16, TWICE_GOAL = 1.3;
    const int THINGS = 1000, TURNS = 7, MARCHES = 200, BUILDING_ROWS = 4;
    /// <summary>The fraction of free tiles that have to be occupied, so that the client has 1,000 objects.</summary>
    const float CROWDED = 0.53f;
    /// <summary>The highest speed at which the client still sends requests.</summary>
    const float DRAG = 0.19f;
    /// <summary>A margin around the picture, in tiles, that contains twice as many objects as the game's own one.</summary>
    const float WIDE_MARGIN = 30;

    static readonly IntVector2 s_west = new(10, 192), s_middle = new(200, 192), s_east = new(630, 192);
    /// <summary>More sectors than the cache can hold, so that files are loaded during the whole flight.</summary>
    static readonly IntVector2[] s_tour = [new(10, 630), new(630, 630), new(10, 10), new(630, 10), new(630, 450), new(10, 450)];
    static readonly TileArea s_route = new(0, 150, 639, 240);

    public static bool Report()
    {
        using var game = new RunningGame();
        game.EnterCity();
        game.LookRound();
        game.SwitchTo(GameConfig.SCENE_WORLDMAP);
        var first = game.Play(60);
        game.Populate(s_route, 0, CROWDED);
        game.JumpTo(s_west);
        PlayedFrame[] warming = [.. first, .. game.FlyTo(s_east), .. game.FlyTo(s_west)];
        Console.WriteLine($"No goal: while code is compiled and the pools fill, {warming.Count(frame => frame.Time >= WORST_GOAL)} of the first "
            + $"{warming.Length} frames take over {WORST_GOAL} ms, the slowest {warming.Max(frame => frame.Time):0} ms.");

        bool isMet = JudgeFrames(game) & JudgeMarches(game) & JudgeBuildings(game) & JudgeTwiceLoaded(game);
        PrintTwiceInView(game);
        return isMet;
    }

    static bool JudgeFrames(RunningGame game)
    {
        game.JumpTo(s_middle);
        if (RunningGame.ThingsLoaded < THINGS) throw new InvalidOperationException($"only {RunningGame.ThingsLoaded} things are loaded");
        Console.WriteLine($"{RunningGame.ThingsLoaded:N0} things loaded");
        var rest = Print("at rest", game.Play(600));
        var dragged = Print("dragged", game.Play(600, () => RunningGame.MapCamera.MoveCamera(new(DRAG, 0, 0))));
        game.JumpTo(s_west);
        var flying = Print("crossing the world", [.. game.FlyTo(s_east), .. game.FlyTo(s_west), .. game.FlyTo(s_east), .. game.FlyTo(s_west)]);
        var touring = Print("through all sectors", [.. s_tour.SelectMany(game.FlyTo)]);

        PlayedFrame[][] all = [rest, dragged, flying, touring];
        double slow = all.Max(frames => Percentile(frames, 99));
        double slowest = all.Max(frames => frames.Max(frame => frame.Time)), pause = all.Max(frames => frames.Max(frame => frame.Pause));
        var quiet = Array.FindAll(rest, frame => !frame.HasTraffic);
        int allocating = quiet.Count(frame => frame.Bytes > 0);
        return Goal.Judge(slow < GOAL, $"99 of 100 frames under {GOAL} ms", $"{slow:0.00} ms")
            & Goal.Judge(Math.Max(slowest, pause) < WORST_GOAL, $"no frame over {WORST_GOAL} ms",
                $"{slowest:0.00} ms, the collector's longest pause {pause:0.00} ms")
            & Goal.Judge(allocating == 0 && quiet.Length > rest.Length / 2, "nothing allocated at rest",
                $"{allocating} of {quiet.Length} frames without traffic allocate");
    }

    /// <summary>No requests are sent in the meantime, because the server's response would not contain these marches.</summary>
    static bool JudgeMarches(RunningGame game)
    {
        game.JumpTo(s_middle);
        RunningGame.AddMarches(MARCHES, s_middle);
        var building = Print($"{MARCHES} new marches", game.Play(120));
        var walking = Print($"{MARCHES} marches", game.Play(600));
        var quiet = Array.FindAll(walking, frame => !frame.HasTraffic);
        int allocating = quiet.Count(frame => frame.Bytes > 0);
        return Goal.Judge(Percentile(walking, 99) < GOAL && building.Max(frame => frame.Time) < WORST_GOAL, $"{MARCHES} marches around the picture",
                $"99 of 100 frames under {Percentile(walking, 99):0.00} ms, the slowest while they appear {building.Max(frame => frame.Time):0.00} ms")
            & Goal.Judge(allocating < quiet.Length / 20, "nothing allocated while they walk, except when a column first comes into view",
                $"{allocating} of {quiet.Length} frames without traffic allocate");
    }

    /// <summary>The borders of territories are redrawn in each frame. In the game, this happens only when the picture has moved by a tile.</summary>
    static bool JudgeBuildings(RunningGame game)
    {
        game.JumpTo(s_middle);
        RunningGame.AddAllianceBuildings(BUILDING_ROWS, s_middle);
        game.Play(60);
        var frames = Print($"{BUILDING_ROWS * BUILDING_ROWS} buildings", game.Play(300, RunningGame.RedrawTerritories));
        return Goal.Judge(Percentile(frames, 99) < GOAL, "buildings of alliances and their land in the picture",
            $"99 of 100 frames under {Percentile(frames, 99):0.00} ms");
    }

    /// <summary>The two cases are measured alternately, so that other load on the machine affects both.
    /// The median leaves out a turn that it has hit hardest.</summary>
    static bool JudgeTwiceLoaded(RunningGame game)
    {
        List<Cost> once = [], twice = [];
        for (int turn = 0; turn < TURNS; turn++)
        {
            RunningGame.HoldAround(WIDE_MARGIN);
            twice.Add(MeasureCost(game));
            RunningGame.HoldAround(RunningGame.MapCamera.ViewportBufferSize);
            once.Add(MeasureCost(game));
        }
        if (twice[0].Things < 2 * once[0].Things) throw new InvalidOperationException($"{twice[0].Things} things are not twice {once[0].Things}");
        double atRest = Ratio(cost => cost.AtRest), flying = Ratio(cost => cost.Flying);
        return Goal.Judge(Math.Max(atRest, flying) <= TWICE_GOAL, $"twice the things loaded cost at most {TWICE_GOAL} times as much",
            $"{atRest:0.00} at rest, {flying:0.00} in flight, for {twice[0].Things:N0} things against {once[0].Things:N0}");

        double Ratio(Func<Cost, double> time) => twice.Select(time).Order().ElementAt(TURNS / 2) / once.Select(time).Order().ElementAt(TURNS / 2);
    }

    /// <summary>An object on each free tile is the maximum.</summary>
    static void PrintTwiceInView(RunningGame game)
    {
        var before = MeasureCost(game);
        game.Populate(s_route, CROWDED, 1);
        game.FlyTo(s_west);         // fills the pools
        var after = MeasureCost(game);
        Console.WriteLine($"No goal: {(double)after.Things / before.Things:0.0} times the things in the picture cost "
            + $"{after.AtRest / before.AtRest:0.00} times as much at rest ({after.AtRest:0.00} ms), "
            + $"and {after.Flying / before.Flying:0.00} times in flight ({after.Flying:0.00} ms).");
    }

    /// <summary>Returns the average of a flight, because only some of its frames handle a response.</summary>
    static Cost MeasureCost(RunningGame game)
    {
        game.JumpTo(s_middle);
        int things = RunningGame.ThingsLoaded;
        double atRest = Percentile(game.Play(90), 50);
        return new(things, atRest, game.FlyTo(s_east).Average(frame => frame.Time));
    }

    static PlayedFrame[] Print(string what, PlayedFrame[] frames)
    {
        Console.WriteLine($"  {what,-20} {Percentile(frames, 50),6:0.00} ms, one in a hundred {Percentile(frames, 99),6:0.00} ms, "
            + $"the slowest {frames.Max(frame => frame.Time),6:0.00} ms, {frames.Average(frame => frame.Bytes),7:N0} bytes a frame");
        return frames;
    }

    static double Percentile(PlayedFrame[] frames, int percent) => frames.Select(frame => frame.Time).Order().ElementAt(frames.Length * percent / 100);

    readonly record struct Cost(int Things, double AtRest, double Flying);
}
