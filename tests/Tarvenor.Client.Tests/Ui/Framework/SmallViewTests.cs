/*
 * Tests small interface parts one by one: view states, rectangle placement, list styles, the
 * camera fade and the line limit of a text field. Each test builds what it needs in code, mostly
 * below a shared canvas, without loading a scene. Parts that read their settings on activation are
 * put on an inactive object, which is switched on once they are filled in.
 */
using Tarvenor.Engine.Testing;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.States;
using Tarvenor.Ui.Framework.Styles;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Widgets.Lists;
using Tarvenor.Vocabulary;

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
        var states = _canvas.Add<UiStateManager>(m =>
        {
            m.m_view = view;
            m.m_states = [
            new() { m_name = "A", m_gameObjects = [a], m_requiresOneSecondUpdate = true },
            new()
            {
                m_name = "B",
                m_gameObjects = [b],
                m_eventType = UiLogicEventType.ItemData,
                m_eventType2 = UiLogicEventType.MailData,
                m_styleSwitcherState = UiStyleSwitcherState.Selected,
            },
        ];
        });
        // Activation alone puts the view into the first state, A, without a call of SetState.
        _canvas.SetActive(true);
        Assert.Equal((true, false, UiLogicEventType.OneSecondUpdate), (a.ActiveSelf, b.ActiveSelf, view.EventType));
        Assert.True(states.SetState("B"));
        // SetState tells whether something changed: B is already set and C does not exist, so both
        // must return false for this to pass.
        Assert.False(states.SetState("B") || states.SetState("C"));
        // The event types of B replace those of A instead of being added to them, so
        // OneSecondUpdate is gone.
        Assert.Equal((false, true, UiLogicEventType.ItemData | UiLogicEventType.MailData, true), (a.ActiveSelf, b.ActiveSelf, view.EventType, look.Selected));
    }

    [Fact]
    public void A_rectangle_is_placed_by_any_corner_and_grows_around_its_pivot()
    {
        var rect = _canvas.Box("Box").Rect!;
        // With a size of 40 by 20 this pivot lies 10 from the left edge, 30 from the right and on
        // the top edge. Putting the left bottom corner at 100, 200 therefore moves the pivot to
        // 110, 220, and the right top corner gives 70, 200.
        rect.SetPivotAndAnchors(0.25f, 1);
        rect.SetSize(40, 20);
        Action<float, float>[] corners = [rect.SetLeftBottomPosition, rect.SetLeftTopPosition, rect.SetRightBottomPosition, rect.SetRightTopPosition];
        Assert.Equal([new(110, 220, 0), new(110, 200, 0), new(70, 220, 0), new Vector3(70, 200, 0)], corners.Select(put =>
        {
            put(100, 200);
            return rect.LocalPosition;
        }));
        rect.SetWidth(80);
        // The pivot stays where the last corner call put it. The left edge moves from 60 to 50 and
        // the right one from 100 to 130.
        Assert.Equal((new Vector3(70, 200, 0), new Vector2(80, 20)), (rect.LocalPosition, rect.GetSize()));
    }

    [Fact]
    public void The_state_of_a_list_reaches_its_entries_but_no_part_that_follows_another_list()
    {
        var rows = _canvas.Column();
        var template = rows.Box("Entry").Add<UiListEntry>();
        template.Add<UiStyleSwitcher>();
        rows.SetActive(false);
        var list = rows.Add<UiList>(l => l.m_entry = template);
        UiListStyleSwitcher switcher = rows.Add<UiListStyleSwitcher>(s => s.m_list = list), other = rows.Add<UiListStyleSwitcher>(s => s.m_list = list);
        rows.SetActive(true);
        UiListEntry plain = list.AddEntry(), parted = list.AddEntry();
        // One part has no switcher, one follows the changed switcher and one follows the other.
        var parts = new[] { null, switcher, other }.Select(s => parted.SceneObject.Box("Part").Add<UiListEntryStyleSwitcher>(p => p.m_styleSwitcher = s))
            .ToList();
        switcher.Disabled = true;
        // The entry with parts of its own leaves its own switcher alone. The state goes to the
        // parts instead, and the one without a switcher follows the list as well.
        Assert.Equal((true, false), (plain.Get<UiStyleSwitcher>()!.Disabled, parted.Get<UiStyleSwitcher>()!.Disabled));
        Assert.Equal([true, true, false], parts.Select(part => part.Disabled));
    }

    [Fact]
    public void A_fade_out_keeps_the_pointer_away_until_a_fade_in_is_over_and_is_not_overtaken()
    {
        List<string> ends = [];
        var events = new SceneObject("Events").Add<EventSystem>();
        var fade = new SceneObject("Camera").Add<Camera>().Add<CameraFade>(f => f.m_uiEventSystem = events);
        fade.FadeOut(() => ends.Add("out"), abortRunningFade: false);
        // A fade is running and must not be aborted, so this call is ignored and its callback does
        // not run.
        fade.FadeIn(() => ends.Add("too early"), abortRunningFade: false);
        _rig.Step(60);
        // The fade is over, but the event system stays off as long as the screen is dark.
        Assert.False(fade.PlayingAnimation || events.Enabled);
        fade.FadeIn(() => ends.Add("in"), abortRunningFade: false);
        _rig.Step(60);
        Assert.True(events.Enabled);
        Assert.Equal(["out", "in"], ends);
    }

    /// <summary>
    /// A limit of 2 cuts at the second line break. With a limit of 1, "\nb\nc" keeps "\nb" because
    /// the leading break is not counted. A limit of 0 means no limit.
    /// </summary>
    [Theory]
    [InlineData(2, "a\nb\nc", "a\nb")]
    [InlineData(2, "a\nb", "a\nb")]
    [InlineData(1, "\nb\nc", "\nb")]          // a line break at the beginning is ignored
    [InlineData(0, "a\nb\nc", "a\nb\nc")]
    public void A_field_keeps_its_first_lines(int limit, string typed, string kept)
    {
        var field = _canvas.Input();
        field.MultiLine = true;
        field.Add<UiInputFieldLineLimit>(l =>
        {
            l.m_lineLimit = limit;
            l.m_input = field;
        });
        _rig.Step();
        field.Text = typed;
        // No step comes after the assignment, so the text is already cut when it is set.
        Assert.Equal(kept, field.Text);
    }
}
