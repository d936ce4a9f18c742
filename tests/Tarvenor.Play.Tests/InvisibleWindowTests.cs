/*
 * Searches the user interface for leftover windows in two ways. The first test explores dialogs
 * breadth first: it replays a way of button presses, queues longer ways from what has become
 * reachable, closes everything and looks for invisible windows. The second mixes random clicks
 * with surprises, checks after each move, and finally compares the client's models with the server
 * through KnownState.
 */
using Tarvenor.Engine.Testing;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Views;

namespace Tarvenor.Play.Tests;

/// <summary>Finds windows that nobody can see any more, but that still take clicks or count as open, so that the player cannot reach what lies behind them.
/// To search further, set TARVENOR_RANDOM_SEEDS to other seeds, such as "7,8,9".</summary>
public sealed class InvisibleWindowTests : IDisposable
{
    /// <summary>
    /// DEEPEST limits the presses in one way, OF_A_KIND the controls considered per path, and
    /// MOST_VISITS the ways tried per dialog.
    /// </summary>
    const int MOVES = 250, MOVES_IN_REPORT = 12, MOST_VISITS = 60, DEEPEST = 2, OF_A_KIND = 3;

    readonly PlayRig _play = new();
    readonly Surprises _surprises;

    public InvisibleWindowTests() => _surprises = new(_play);

    public static TheoryData<int> Seeds => [.. (Environment.GetEnvironmentVariable("TARVENOR_RANDOM_SEEDS") ?? "6,7").Split(',').Select(int.Parse)];

    public void Dispose() => _play.Dispose();

    /// <summary>Presses whatever the dialog offers, and what that offers, and leaves by Escape.</summary>
    [Theory]
    [InlineData(DialogType.Guardian)]
    [InlineData(DialogType.Inventory)]
    [InlineData(DialogType.CraftingBook)]
    public void All_that_a_dialog_has_opened_closes_with_it(DialogType dialog)
    {
        // Starts with what is reachable in the city without the dialog, so those controls are not
        // explored as part of it.
        HashSet<string> known = [.. ReachableControls.Of(_play.Rig).Select(ReachableControls.NameOf)];
        Queue<string[]> ways = new([[]]);
        for (int visit = 0; visit < MOST_VISITS && ways.TryDequeue(out string[]? presses); visit++)
        {
            dialog.OpenDialog(closeOthers: true);
            _play.Run(1.5);
            foreach (string name in presses)
            {
                // A control may be missing this time; the way then ends early, and what it has
                // opened so far is still checked.
                if (ReachableControls.Of(_play.Rig).Find(control => ReachableControls.NameOf(control) == name) is not { } control) break;
                _play.Rig.Click(TestRig.PointOf(control));
                _play.Run(0.8);
            }
            // Take counts before known.Add filters: of the names A, B, C and D with A known, only
            // B and C are queued. Adding to the set also keeps a name from being queued twice.
            if (presses.Length < DEEPEST)
                foreach (var kind in ReachableControls.Of(_play.Rig).GroupBy(ReachableControls.PathOf))
                    foreach (string name in kind.Select(ReachableControls.NameOf).Distinct().Take(OF_A_KIND).Where(known.Add)) ways.Enqueue([.. presses, name]);
            AnyScreen.CloseAll(_play);
            string[] left = AnyScreen.FindInvisibleWindows(_play);
            Assert.True(left.Length == 0, $"{string.Join('\n', left)}\nafter {string.Join(", ", presses)}");
        }
    }

    [Theory]
    [MemberData(nameof(Seeds))]
    public void Random_clicks_and_surprises_leave_no_invisible_window_or_error(int seed)
    {
        var player = new RandomPlayer(_play, seed);
        // Seeded like the player, so that a failing seed brings the same surprises again, on about
        // one move in four.
        var dice = new Random(seed);
        for (int move = 0; move < MOVES; move++)
        {
            if (dice.Next(4) == 0)
            {
                var (name, happen) = _surprises.All[dice.Next(_surprises.All.Count)];
                happen();
                player.Moves.Add($"*** {name}");
            }
            player.Move();
            string[] faults = [.. AnyScreen.FindInvisibleWindows(_play), .. _play.Rig.Errors.Select(error => $"{error}")];
            if (faults.Length == 0) continue;
            _play.Rig.Errors.Clear();       // reported here, with the moves that led to it
            Assert.Fail($"{string.Join('\n', faults)}\nafter move {move}:\n{string.Join('\n', player.Moves.TakeLast(MOVES_IN_REPORT))}");
        }
        // Lets what is still under way come to rest before the models are compared.
        _play.Run(10);
        Assert.Empty(KnownState.FindDifferences(_play));
    }
}
