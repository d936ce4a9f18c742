/*
 * Measures how long dialogs take to open, at first and later. Report starts the current executable
 * once for each Opening and counts the exit codes other than 0. Measure prepares a game for one
 * scene and opens its dialog repeatedly through Open, which closes everything again at the end;
 * both the first time and the median of the later ones must meet their goals.
 */
using System.Diagnostics;
using System.Runtime;
using Tarvenor.Engine.Testing;
using Tarvenor.Ui.Framework.Dialogs;

namespace Tarvenor.Benchmarks;

/// <summary>Measures the opening of each dialog: the player's last action, and all frames until the animations have ended.</summary>
static class OpeningTimes
{
    const double FIRST_GOAL = 100, LATER_GOAL = 50;
    const int LATER_OPENINGS = 9, MOST_FRAMES = 600, REST_FRAMES = 90;

    /// <summary>Each dialog is opened in a separate process, because earlier ones would have loaded shared resources.</summary>
    public static bool Report()
    {
        int slow = Opening.All.Count(opening =>
        {
            // The processes run one after the other, so they do not compete for the processor.
            using var alone = Process.Start(Environment.ProcessPath!, ["dialog", opening.Scene]);
            alone.WaitForExit();
            return alone.ExitCode != 0;
        });
        Console.WriteLine(
            slow == 0 ? $"All open in less than {FIRST_GOAL} ms at first, and {LATER_GOAL} ms later." : $"Too slow or broken: {slow} of {Opening.All.Length}.");
        return slow == 0;
    }

    public static bool Measure(string scene)
    {
        // Throws if no opening, or more than one, has this scene.
        var opening = Opening.All.Single(o => o.Scene == scene);
        using var game = new RunningGame();
        game.EnterCity();
        game.Furnish();
        if (opening.IsOnMap) game.VisitMap();
        game.LookRound();
        var first = Open(game, opening);
        // The median of nine openings is the sorted element 4, so a few disturbed ones do not
        // count.
        var later = Enumerable.Range(0, LATER_OPENINGS).Select(_ => Open(game, opening).Time).Order().ElementAt(LATER_OPENINGS / 2);
        Console.WriteLine($"{scene,-36} at first {first.Time,6:0.0} ms ({first.Compiled,4} methods compiled), later {later,5:0.0} ms");
        return first.Time < FIRST_GOAL && later < LATER_GOAL;
    }

    static (double Time, long Compiled) Open(RunningGame game, Opening opening)
    {
        opening.Before?.Invoke();
        // Lets the previous closing and the step in Before settle outside the measured time.
        game.Step(REST_FRAMES);
        var place = game.Find(opening.Scene);
        long compiled = JitInfo.GetCompiledMethodCount(currentThread: true);
        double time = ThreadClock.Measure(opening.Open);
        // Without an animator the comparison with null is false, so a dialog that is not there yet
        // counts as not open.
        bool IsOpen() => place.GetInChildren<UiOpenCloseAnimator>()?.State == UiOpenCloseAnimator.DialogState.Open;
        for (int frame = 0; UiSceneLoader.LoadingCount > 0 || !IsOpen(); frame++)
        {
            if (frame == MOST_FRAMES) throw new TimeoutException($"{opening.Scene} never opens");
            // The wait for background work is not part of the sum; only the opening action and the
            // frames are.
            TestRig.WaitForBackground();
            time += ThreadClock.Measure(() => game.Step(1));
        }
        var taken = (time, JitInfo.GetCompiledMethodCount(currentThread: true) - compiled);
        game.CloseEverything();
        return taken;
    }
}
