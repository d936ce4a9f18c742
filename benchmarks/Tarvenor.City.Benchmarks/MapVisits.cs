/*
 * Flies across the map and switches between map and city in a single game, times each switch, and
 * compares the managed memory early and late. One crossing and one round trip come before the
 * first reading, so that what they load and keep does not count as growth. The goals are joined
 * with & instead of &&, so the second is judged and printed even if the first is missed.
 */
using Tarvenor.Core;
using Tarvenor.Frame;

namespace Tarvenor.Benchmarks;

/// <summary>Measures the switch between city and map, and checks for memory leaks after many switches and flights.</summary>
static class MapVisits
{
    const double SWITCH_GOAL = 500, MEGABYTES_GOAL = 2;
    const int CROSSINGS = 10, SWITCHES = 50;

    static readonly IntVector2 s_southWest = new(20, 20), s_northEast = new(620, 620);

    public static bool Report()
    {
        using var game = new RunningGame();
        game.EnterCity();
        game.LookRound();
        List<double> switches = [game.SwitchTo(GameConfig.SCENE_WORLDMAP)];
        game.Play(60);
        game.JumpTo(s_southWest);

        Cross();
        ThereAndBack();
        double first = Megabytes();
        // Cross makes two flights and ThereAndBack two switches, hence the halves: 5 calls and 25
        // calls.
        for (int i = 0; i < CROSSINGS / 2; i++) Cross();
        for (int i = 0; i < SWITCHES / 2; i++) ThereAndBack();
        double last = Megabytes();

        return Goal.Judge(switches.Max() < SWITCH_GOAL, $"a switch takes under {SWITCH_GOAL} ms",
                $"the first {switches[0]:0} ms, the slowest of {switches.Count} {switches.Max():0} ms")
            & Goal.Judge(last - first < MEGABYTES_GOAL, $"memory comes back to within {MEGABYTES_GOAL} MB",
                $"{first:0.0} MB after the first crossing, {last:0.0} MB after {CROSSINGS} more and {SWITCHES} switches");

        void Cross()
        {
            game.FlyTo(s_northEast);
            game.FlyTo(s_southWest);
        }

        void ThereAndBack()
        {
            switches.Add(game.SwitchTo(GameConfig.SCENE_ORBIT));
            switches.Add(game.SwitchTo(GameConfig.SCENE_WORLDMAP));
            game.Play(10);
        }

        double Megabytes()
        {
            // Lets the game run on before the forced collection, so that work still in progress
            // holds less memory.
            game.Play(120);
            return GC.GetTotalMemory(forceFullCollection: true) / 1e6;
        }
    }
}
