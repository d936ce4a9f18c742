/*
 * Checks how buttons treat hurried, disabled, grouped and held presses. The constructor makes a
 * submit button whose two callbacks, built by Note, write into a shared journal, so a test can
 * tell accepted clicks from rejected ones and see their order. Tabs and the held button are made
 * by the tests that need them.
 */
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Widgets.Buttons;

namespace Tarvenor.Client.Tests.Ui.Widgets;

public sealed class ButtonTests : IDisposable
{
    readonly WidgetRig _rig = new();
    readonly UiButton _button;
    readonly List<string> _journal = [];

    public ButtonTests()
    {
        _button = _rig.Canvas.Button(ButtonKind.Green, "Send").Add<UiButton>(b => b.m_isSubmitButton = true);
        _button.SetClickCallback(Note("click"));
        _button.SetCooldownRunningCallback(Note("too early"));
        _rig.Rig.Step();
    }

    public void Dispose() => _rig.Dispose();

    UiButton.CbClick Note(string what) => _ =>
    {
        _journal.Add(what);
        return true;
    };

    [Fact]
    public void Nothing_is_sent_twice_in_a_hurry()
    {
        _rig.Rig.Click(_button);
        _rig.Rig.Click(_button);
        // The second click falls into the cooldown and goes to the other callback. After 40 frames
        // the cooldown is over and a click counts again.
        _rig.Rig.Step(40);
        _rig.Rig.Click(_button);
        Assert.Equal(["click", "too early", "click"], _journal);
    }

    [Fact]
    public void One_that_is_not_enabled_looks_so_and_calls_nobody()
    {
        _button.SetEnabled(false);
        _rig.Rig.Click(_button);
        Assert.False(_button.PerformClick());
        Assert.Empty(_journal);
        Assert.True(_button.Get<ButtonPart>()!.Closed);
        // Disabling works in UiButton, not in the Button beneath it: that one stays interactable
        // while the look is closed and PerformClick returns false.
        Assert.True(_button.Button!.Interactable);
    }

    [Fact]
    public void Of_tabs_side_by_side_the_last_one_pressed_is_chosen()
    {
        var line = _rig.Canvas.Line();
        // ToArray matters: without it, the query would create new buttons each time it is
        // enumerated, and the tabs checked would not be the ones clicked.
        var tabs = new[] { "One", "Two" }.Select(name => line.Button(ButtonKind.DarkBlue, name).Add<UiButton>().Add<UiTabButton>()).ToArray();
        _rig.Rig.Step();
        foreach (var tab in tabs) _rig.Rig.Click(tab);
        Assert.Equal([false, true], tabs.Select(tab => tab.Selected));
    }

    [Fact]
    public void Held_buttons_go_on()
    {
        var phases = new List<int>();
        var more = _rig.Canvas.Tool(Sign.Plus).Add<UiConstantPressButton>();
        more.OnPressUpdate += (_, _, phase) => phases.Add(phase);
        more.SetClickCallback(Note("click"));
        _rig.Rig.Step();
        _rig.Rig.Press(more);
        _rig.Rig.Step(15);
        Assert.Empty(phases);
        _rig.Rig.Step(100);
        // Nothing is reported in the first 15 frames of holding. Then the updates begin with phase
        // 0 and have reached phase 1 by frame 115. After the release no more may arrive, and the
        // whole hold counts as a single click.
        Assert.Equal((0, 1), (phases[0], phases[^1]));
        _rig.Rig.Release();
        int calls = phases.Count;
        _rig.Rig.Step(30);
        Assert.Equal((calls, "click"), (phases.Count, Assert.Single(_journal)));
    }
}
