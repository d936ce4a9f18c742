/*
 * Takes one running game through a series of states, from a new city to a full one behind the
 * inventory, and measures the frames of each. Each state builds on the one before, so the order of
 * the steps matters. The local Measure prints each result, and the judged ones raise worst, which
 * decides what Report returns.
 */
using Tarvenor.Rules;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Views;

namespace Tarvenor.Benchmarks;

/// <summary>Measures the frames of the city. The slow ones are compared with the goal, because they include the frames in which all timers change.</summary>
static class FrameTimes
{
    const double GOAL = 4;

    public static bool Report()
    {
        using var game = new RunningGame();
        game.EnterCity();
        game.Step(1000);            // afterwards, tiered compilation has finished
        double worst = 0;
        Measure("a new player's city", judged: false);
        game.FillCity(atWork: false);
        Measure($"{CitySlots.All.Count} buildings in use");
        game.FillCity(atWork: true);
        Measure("all with scaffold and timer");
        game.Turn = true;
        Measure("the same while the camera turns");
        game.ShowMarkers(false);
        Measure("the same without markers", judged: false);
        game.ShowMarkers(true);
        // Markers are back and the camera rests again, so the dialog is measured in front of the
        // full city.
        game.Turn = false;
        RunningGame.Choose(slot: 25);
        game.Step(180);
        Measure("the same behind an open dialog");
        // A dialog that did not open, or missing timers, would make the times look better than
        // they are, so the run stops instead of reporting them.
        if (!UiView.DialogManager!.HasOpenDialogs) throw new InvalidOperationException("no dialog was open");
        if (game.CountTimers() != CitySlots.All.Count) throw new InvalidOperationException($"only {game.CountTimers()} timers were there");
        UiView.DialogManager.OpenByType(DialogType.Inventory, closeOthers: true, overrideAddToHistory: false);
        game.Step(180);
        Measure("the same behind the inventory");
        Console.WriteLine(worst < GOAL ? $"All stay under {GOAL} ms." : $"Too slow: {worst:0.00} ms, and {GOAL} are allowed.");
        return worst < GOAL;

        // Cases that are not judged are only printed. For the others the slow frame counts, not
        // the middle one, and it must stay below the goal: exactly 4 ms fails.
        void Measure(string what, bool judged = true)
        {
            var (middle, slow, bytes) = game.Measure();
            Console.WriteLine($"{what,-36} {middle,6:0.00} ms, one frame in a hundred takes {slow,6:0.00} ms {bytes,9:N0} bytes");
            if (judged) worst = Math.Max(worst, slow);
        }
    }
}
