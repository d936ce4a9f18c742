using Tarvenor.Engine.Testing;
using Tarvenor.Rules;
using Tarvenor.Server.Services.Maps;
using Tarvenor.Ui.Data.Powers;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Signals;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Vocabulary;
using static Tarvenor.Proto.Shared.ResourceName;

namespace Tarvenor.Play.Tests;

/// <summary>Whoever has ordered something will do the same again, there and in the next row. If the server refuses that without a reason of its own,
/// the screen must not offer it. New screens are reached without a change here.
/// To search further, set TARVENOR_RANDOM_SEEDS to other seeds, such as "7,8,9".</summary>
public sealed class AgainTests : IDisposable
{
    const int WALKS = 80, STEPS = 8;

    /// <summary>The texts of these fit any order, and so explain none. A price cannot change here, because nobody else plays.</summary>
    static readonly int[] s_vague =
    [
        RefusalCode.REQUIREMENT_MISSING, RefusalCode.UNKNOWN_ID, RefusalCode.NOT_ALLOWED, RefusalCode.LIMIT_REACHED, RefusalCode.WRONG_STATE,
        RefusalCode.PRICE_CHANGED,
    ];

    static readonly DialogType[] s_screens =
    [
        DialogType.Inventory, DialogType.Alliances, DialogType.AllianceTemple, DialogType.AllianceShop, DialogType.Affairs, DialogType.Vip,
        DialogType.IngameSales,
    ];

    readonly PlayRig _play = new();
    readonly List<string> _steps = [];
    readonly Dictionary<string, int> _presses = [];
    /// <summary>The controls around all screens, which lead away from the one that is being tried.</summary>
    HashSet<string> _frame = [];

    public static TheoryData<int> Seeds => [.. (Environment.GetEnvironmentVariable("TARVENOR_RANDOM_SEEDS") ?? "1,2").Split(',').Select(int.Parse)];

    public void Dispose() => _play.Dispose();

    [Theory]
    [MemberData(nameof(Seeds))]
    public void What_was_ordered_once_is_not_refused_without_a_reason_the_next_time(int seed)
    {
        _play.PlayUntilCity();
        _play.Command("alliance/fill", ("members", 5));
        Shr.ResourceName[] resources = [ResourceName_GOLD, ResourceName_BRICK, ResourceName_FOOD, ResourceName_ANKHS];
        _play.Command("resource/set",
            new Shr.ResourceItemList { items = [.. resources.Select(r => new Shr.ResourceItem { resourceName = $"{r}", amount = 3_000_000 })] });
        var dice = new Random(seed);
        for (int walk = 0; walk < WALKS; walk++)
        {
            var start = ChooseStart(dice);
            start();
            var way = Explore(dice);
            start();
            Repeat(way, inNextRow: false, dice);
            Repeat(way, inNextRow: true, dice);
        }
    }

    Action ChooseStart(Random dice)
    {
        var screen = s_screens[dice.Next(s_screens.Length)];
        var kind = Enum.GetValues<MapThingKind>()[dice.Next(5)];
        var map = new MapPlayer(_play);
        if (dice.Next(2) == 0 || map.FindAll(thing => thing.Kind == kind) is not { Count: > 0 } things) return () => Open(screen);
        var thing = things[dice.Next(things.Count)];
        return () => Visit(map, thing);
    }

    void Open(DialogType screen)
    {
        LeaveAll();
        _steps.Add($"open {screen}");
        screen.OpenDialog(screen == DialogType.AllianceTemple ? new UiTempleContext(UiDivinePowerGroup.Alliance) : null, closeOthers: true);
        _play.Run(2);
    }

    void Visit(MapPlayer map, MapThingRow thing)
    {
        LeaveAll();
        _steps.Add($"visit {thing.Kind} at {thing.X}:{thing.Y}");
        _play.Get<UiGoToMapCoordsSelectEntitySignal>().Dispatch(new(thing.X, thing.Y), WmEntityType.None);
        _play.Run(5, step: 0.2f);
        _play.Rig.Click(map.PointOf(new(thing.X, thing.Y)));
        _play.Run(1.5);
    }

    /// <summary>Presses what it has pressed least, and returns the way.</summary>
    List<(string Path, string Name)> Explore(Random dice)
    {
        List<(string Path, string Name)> way = [];
        for (int step = 0; step < STEPS; step++)
        {
            var choices = Reachable().FindAll(control => !_frame.Contains(control.Name));
            if (choices.Count == 0) break;
            var choice = choices.MinBy(control => _presses.GetValueOrDefault(control.Name) + 4 * dice.NextDouble());
            _presses[choice.Name] = _presses.GetValueOrDefault(choice.Name) + 1;
            way.Add((choice.Path, choice.Name));
            Press(choice.Control);
        }
        return way;
    }

    /// <param name="inNextRow">Prefers another control of the same kind, such as the one in the next row of a list.</param>
    void Repeat(List<(string Path, string Name)> way, bool inNextRow, Random dice)
    {
        foreach (var (path, name) in way)
        {
            var same = Reachable().FindAll(control => control.Path == path);
            var first = same.Find(control => control.Name == name);
            var others = same.FindAll(control => control.Control != first.Control);
            var wanted = inNextRow && others.Count > 0 ? others[dice.Next(others.Count)] : first;
            if (wanted.Control != null) Press(wanted.Control);
        }
    }

    List<(Selectable Control, string Path, string Name)> Reachable() =>
        [.. ReachableControls.Of(_play.Rig).Select(control => (control, ReachableControls.PathOf(control), ReachableControls.NameOf(control)))];

    void Press(Selectable control)
    {
        _steps.Add($"press {ReachableControls.NameOf(control)}");
        _play.Rig.Click(TestRig.PointOf(control));
        _play.Run(1.5);
        string? refusal = s_vague.Select(code => UiTextTools.Localize($"base.errors.3-{code}")).FirstOrDefault(_play.Sees);
        if (refusal != null) Assert.Fail($"{refusal}\n{string.Join('\n', _steps.TakeLast(25))}\nseen: {string.Join(" | ", _play.Rig.VisibleTexts())}");
    }

    void LeaveAll()
    {
        for (int i = 0; i < 10 && (UiView.DialogManager is { HasOpenDialogs: true } || UiView.OverlayStack is UiOverlayStack { IsEmpty: false }); i++)
        {
            _play.Rig.Key(Key.Escape);
            _play.Run(0.7);
        }
        _frame = [.. Reachable().Select(control => control.Name)];
    }
}
