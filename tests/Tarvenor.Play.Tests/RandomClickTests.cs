using System.Collections.Concurrent;
using System.Text.RegularExpressions;
using Tarvenor.Model.Buildings;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Views;
using static Tarvenor.Proto.Shared.ResourceName;

namespace Tarvenor.Play.Tests;

/// <summary>A player who clicks at random must never meet a logged error, a raw text key, input that stays locked, or a screen from which Escape leads nowhere,
/// nor see an outdated state.
/// New screens are reached without a change here.
/// To search further, set TARVENOR_RANDOM_SEEDS to other seeds, such as "7,8,9".</summary>
public sealed partial class RandomClickTests : IDisposable
{
    const int MOVES = 400, MOVES_BETWEEN_RESTS = 25, LONGEST_LOCK_SECONDS = 15, LONGEST_WAY_OUT = 15, MOVES_IN_REPORT = 20;

    readonly PlayRig _play = new();
    readonly ConcurrentQueue<string> _loggedErrors = [];

    public RandomClickTests() => EngineLog.Written += NoteError;

    public static MatrixTheoryData<int, bool> Games =>
        new((Environment.GetEnvironmentVariable("TARVENOR_RANDOM_SEEDS") ?? "1,2").Split(',').Select(int.Parse), [false, true]);

    /// <summary>The mark of a missing text, a dotted key, the name of a constant, or a placeholder that was not filled.</summary>
    [GeneratedRegex(@"(^|\s)!\w|\b[a-z_]+(\.[A-Za-z_]\w+){2,}|\b[A-Za-z]+_[A-Z]{2,}|\{\d+(:[^}]*)?\}")]
    private static partial Regex RawText { get; }

    public void Dispose()
    {
        EngineLog.Written -= NoteError;
        _play.Dispose();
    }

    [Theory]
    [MemberData(nameof(Games))]
    public void Random_clicks_break_nothing(int seed, bool isAdvanced)
    {
        _play.PlayUntilCity();
        if (isAdvanced) Advance();
        var player = new RandomPlayer(_play, seed);
        for (int move = 1; move <= MOVES; move++)
        {
            player.Move();
            string? fault = (move % MOVES_BETWEEN_RESTS == 0 ? FindLock() ?? FindDeadEnd() : null) ?? FindError() ?? FindRawText();
            if (fault == null) continue;
            _play.Rig.Errors.Clear();       // reported here, with the moves that led to it
            Assert.Fail($"{fault}\nafter move {move}:\n{string.Join('\n', player.Moves.TakeLast(MOVES_IN_REPORT))}\n"
                + $"seen: {string.Join(" | ", _play.Rig.VisibleTexts())}");
        }
        Assert.Empty(KnownState.FindDifferences(_play));
        _play.Run(5);       // the camera comes to rest, so that nothing asks the server while the game is being closed
        TestContext.Current.TestOutputHelper!.WriteLine(string.Join('\n', player.Moves));
        Assert.True(player.DifferentControls > 40, $"the player was caught among {player.DifferentControls} controls");
    }

    /// <summary>A rich player with every building and item. Some buildings stay below their highest level, so that there is work left to order.</summary>
    void Advance()
    {
        _play.Command("city/max_city");
        foreach (int slot in _play.Get<BuildingsModel>().GetIdleSlots().Where(slot => slot % 2 == 0).ToArray())
            _play.Command("city/upgrade_building_to", new Req.Building { slotId = slot, newSlotId = 15 });
        _play.Command("items/add/all", new Req.ItemBuy { amount = 3 });
        Shr.ResourceName[] resources = [ResourceName_GOLD, ResourceName_BRICK, ResourceName_FOOD, ResourceName_ANKHS];
        _play.Command("resource/set",
            new Shr.ResourceItemList { items = [.. resources.Select(r => new Shr.ResourceItem { resourceName = $"{r}", amount = 3_000_000 })] });
        _play.Reload();
    }

    string? FindError() => _play.Rig.Errors.FirstOrDefault()?.ToString() ?? _loggedErrors.FirstOrDefault();

    string? FindRawText() => _play.Rig.VisibleTexts().FirstOrDefault(RawText.IsMatch) is { } text ? $"raw text on screen: {text}" : null;

    /// <summary>Left alone, the game must soon offer a control, and no button may go on waiting for an answer.</summary>
    string? FindLock()
    {
        for (double waited = 0; waited < LONGEST_LOCK_SECONDS; waited += 0.5)
        {
            bool isWaiting = _play.Rig.FindAll<ButtonPart>().Exists(button => button is { IsActiveAndEnabled: true, Busy: true });
            if (!isWaiting && ReachableControls.Of(_play.Rig).Count > 0) return null;
            _play.Run(0.5);
        }
        return $"input is still locked after {LONGEST_LOCK_SECONDS} seconds";
    }

    /// <summary>Leaves everything that is open. Only a letter that the player has begun stays, because Escape keeps it.</summary>
    string? FindDeadEnd()
    {
        List<DialogType> way = [];
        while (UiView.DialogManager is { HasOpenDialogs: true } dialogs && dialogs.GetCurrentDialogType() is var dialog and not DialogType.CreateMail)
        {
            if (way.Count == LONGEST_WAY_OUT) return $"Escape leads nowhere: {string.Join(", ", way)}";
            way.Add(dialog);
            _play.Rig.Key(Key.Escape);
            _play.Run(1);
        }
        return null;
    }

    void NoteError(LogLevel level, object? source, string format, object?[] values)
    {
        if (level == LogLevel.Error) _loggedErrors.Enqueue($"logged error: {EngineLog.Read(format, values).Text}");
    }
}
