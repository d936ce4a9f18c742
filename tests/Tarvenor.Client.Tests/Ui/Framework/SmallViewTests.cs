using Tarvenor.Engine.Testing;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.States;
using Tarvenor.Ui.Framework.Styles;
using Tarvenor.Ui.Framework.Vocabulary;
using Tarvenor.Ui.Framework.Views;

namespace Tarvenor.Client.Tests.Ui.Framework;

public sealed class SmallViewTests : IDisposable
{
    readonly TestRig _rig = new();
    readonly SceneObject _canvas = new("Canvas", rect: true);

    public SmallViewTests() => _canvas.Add<Canvas>();
    public void Dispose() => _rig.Dispose();

    sealed class View : UiServerDrivenView;

    [Fact]
    public void A_view_has_one_state_at_a_time_and_an_unknown_one_changes_nothing()
    {
        SceneObject a = _canvas.Box("a"), b = _canvas.Box("b");
        var view = _canvas.Add<View>();
        var look = _canvas.Add<UiStyleSwitcher>();
        _canvas.SetActive(false);
        var states = _canvas.Add<UiStateManager>(m => (m.m_view, m.m_states) = (view,
        [
            new() { m_name = "A", m_gameObjects = [a], m_requiresOneSecondUpdate = true },
            new() { m_name = "B", m_gameObjects = [b], m_eventType = UiLogicEventType.ItemData, m_eventType2 = UiLogicEventType.MailData, m_styleSwitcherState = UiStyleSwitcherState.Selected },
        ]));
        _canvas.SetActive(true);
        Assert.Equal((true, false, UiLogicEventType.OneSecondUpdate), (a.ActiveSelf, b.ActiveSelf, view.EventType));
        Assert.True(states.SetState("B"));
        Assert.False(states.SetState("B") || states.SetState("C"));
        Assert.Equal((false, true, UiLogicEventType.ItemData | UiLogicEventType.MailData, true), (a.ActiveSelf, b.ActiveSelf, view.EventType, look.Selected));
    }

    [Theory]
    [InlineData(2, "a\nb\nc", "a\nb")]
    [InlineData(2, "a\nb", "a\nb")]
    [InlineData(1, "\nb\nc", "\nb")]          // a break at the beginning does not count
    [InlineData(0, "a\nb\nc", "a\nb\nc")]
    public void A_field_keeps_its_first_lines(int limit, string typed, string kept)
    {
        var field = _canvas.Input();
        field.MultiLine = true;
        field.Add<UiInputFieldLineLimit>(l => (l.m_lineLimit, l.m_input) = (limit, field));
        _rig.Step();
        field.Text = typed;
        Assert.Equal(kept, field.Text);
    }
}
