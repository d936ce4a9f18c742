/*
 * Checks how message boxes open, close, report their end and share the keyboard with an input
 * field behind them. The constructor builds a canvas with a box manager, and the tests drive it
 * with simulated keys, clicks and frames. Callbacks and Closed events write to one log, so its
 * order shows what came first. The number of frames before an input matters: a box that has just
 * replaced another doesn't take Enter or a click on its button yet.
 */
using Tarvenor.Engine.Testing;
using Tarvenor.Frame;
using Tarvenor.Ui.Framework.Boxes;
using Tarvenor.Ui.Framework.Dialogs;

namespace Tarvenor.Client.Tests.Ui.Framework;

public sealed class MessageBoxTests : IDisposable
{
    readonly TestRig _rig = new();
    readonly List<string> _log = [];
    readonly UiMessageBoxManager _boxes;

    public MessageBoxTests()
    {
        // This setting is static, and one test turns it on. Setting it here restores it before
        // each test, since xUnit creates a new instance for every one.
        UiOpenCloseAnimator.EnableUiAnimations = false;
        new SceneObject("runner").Add<TvCoroutineProvider>();
        var canvas = new SceneObject("Canvas", rect: true);
        canvas.Add<Canvas>();
        canvas.Add<Raycaster>();
        _boxes = canvas.MessageBoxManager();
        _rig.Step();
    }

    public void Dispose() => _rig.Dispose();

    void Ask(string name)
    {
        _boxes.ShowDialog(name, "?", _ => Note($"{name} yes"), _ => Note($"{name} no"), negative: false);
        // Subscribes after the box is shown, so the handler belongs to this box. It hears true if
        // a button was used and false if the box was closed or replaced.
        _boxes.Box.Closed += answered => _log.Add($"{name} closed {answered}");
        _rig.Step(2);
    }

    bool Note(string text)
    {
        _log.Add(text);
        return true;
    }

    [Fact]
    public void A_button_closes_the_box_before_it_calls_back()
    {
        Ask("a");
        _rig.Click(_boxes.Box.m_btOptionA);
        Assert.False(_boxes.Box.IsOpen);
        Ask("b");
        _rig.Click(_boxes.Box.m_btOptionB);
        // The callback is logged before Closed, although the box no longer counts as open by then.
        Assert.Equal(["a yes", "a closed True", "b no", "b closed True"], _log);
    }

    [Fact]
    public void Enter_answers_a_notice()
    {
        _boxes.ShowInfo("a", "!", _ => Note("read"));
        // Enter is taken only after the box has been up for a while, so this wait is needed.
        _rig.Step(40);
        _rig.Key(Key.Enter);
        Assert.False(_boxes.Box.IsOpen);
        Assert.Equal(["read"], _log);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Whoever_is_writing_loses_no_letter_when_a_notice_opens_and_closes(bool isClicked)
    {
        var field = new SceneObject("field", _boxes.Transform.Parent!.SceneObject, rect: true).Add<InputField>();
        field.Activate();
        _rig.Type("Hel");
        _boxes.ShowInfo("a", "!");
        _rig.Step(40);
        // The letter still reaches the field while the notice is open.
        _rig.Type("l");
        if (isClicked) _rig.Click(_boxes.Box.m_btOk);
        else _rig.Key(Key.Enter);
        _rig.Type("o");
        Assert.Equal((false, "Hello"), (_boxes.Box.IsOpen, field.Text));
    }

    [Fact]
    public void Escape_closes_a_question_and_leaves_alone_what_the_player_is_writing_behind_it()
    {
        var field = new SceneObject("field", _boxes.Transform.Parent!.SceneObject, rect: true).Add<InputField>();
        field.Offer();
        _rig.Type("Hel");
        Ask("a");
        // A question, unlike a notice, holds the keys, so this letter must not turn up in the
        // field.
        _rig.Type("n");                     // means "No"
        _rig.Key(Key.Escape);
        // The test closes the box itself, as the game would on Escape, and first makes sure that
        // the key can still be seen as pressed.
        Assert.True(Input.KeyDown(Key.Escape) && _boxes.CloseFirstMessageBox());
        _rig.Type("lo");
        Assert.Equal("Hello", field.Text);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_field_that_got_the_keys_behind_the_box_has_them_when_it_closes(bool isClicked)
    {
        var field = new SceneObject("field", _boxes.Transform.Parent!.SceneObject, rect: true).Add<InputField>();
        _boxes.ShowInfo("a", "!");
        _rig.Step(40);
        // The field asks for the keys while the box has them. It must not take them at once, but
        // has to get them when the box closes.
        field.Offer();          // the chat is connected again
        _rig.Step(2);
        if (isClicked) _rig.Click(_boxes.Box.m_btOk);
        else _rig.Key(Key.Enter);
        _rig.Type("Hello");
        Assert.Equal((false, "Hello"), (_boxes.Box.IsOpen, field.Text));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Enter_in_a_notice_that_fades_leaves_the_keys_with_the_field(bool isClicked)
    {
        // With animations on, the box is still fading when the second Enter arrives. That key must
        // neither count for the box nor cost the field its focus.
        UiOpenCloseAnimator.EnableUiAnimations = true;
        var field = new SceneObject("field", _boxes.Transform.Parent!.SceneObject, rect: true).Add<InputField>();
        field.Offer();
        _boxes.ShowInfo("a", "!");
        _rig.Step(60);
        if (isClicked) _rig.Click(_boxes.Box.m_btOk);
        else _rig.Key(Key.Enter);
        _rig.Key(Key.Enter);
        _rig.Type("Hello");
        Assert.Equal((false, "Hello"), (_boxes.Box.IsOpen, field.Text));
    }

    [Fact]
    public void A_message_after_another_gives_the_keys_back_to_the_field()
    {
        var field = new SceneObject("field", _boxes.Transform.Parent!.SceneObject, rect: true).Add<InputField>();
        field.Offer();
        Ask("a");
        // The notice replaces the question before it is answered, so the field must be remembered
        // across both boxes.
        _boxes.ShowInfo("b", "!");
        _rig.Step(40);
        _rig.Key(Key.Enter);
        _rig.Type("Hello");
        Assert.Equal("Hello", field.Text);
    }

    [Fact]
    public void Enter_answers_no_message_that_has_just_taken_the_place_of_another()
    {
        Ask("a");
        Ask("b");
        _rig.Key(Key.Enter);
        // Replaces b, which is still unanswered. Then c waits long enough to take Enter itself, to
        // show that its waiting time isn't passed on to d.
        _boxes.ShowInfo("c", "!");
        _rig.Step(40);
        _boxes.ShowInfo("d", "!");
        _rig.Step(2);
        _rig.Key(Key.Enter);
        Assert.True(_boxes.Box.IsOpen);
        Assert.Equal(["a closed False", "b closed False"], _log);
    }

    [Fact]
    public void A_click_answers_no_message_that_has_just_taken_the_place_of_another()
    {
        Ask("a");
        var yes = TestRig.PointOf(_boxes.Box.m_btOptionA);
        _rig.MoveTo(yes);
        _rig.Step(40);
        // The button is pressed on a and released on b, which has its button in the same place.
        // Neither this nor the quick click after it may answer b, while a click 40 frames later
        // does.
        _rig.Press(yes);
        Ask("b");
        _rig.Release();
        _rig.Click(yes);
        Assert.Equal(["a closed False"], _log);
        _rig.Step(40);
        _rig.Click(yes);
        Assert.Equal(["a closed False", "b yes", "b closed True"], _log);
    }

    [Fact]
    public void Whoever_opened_it_hears_of_every_end_once()
    {
        Ask("a");
        Ask("b");
        Assert.Equal(["a closed False"], _log);
        Assert.True(_boxes.CloseFirstMessageBox());
        // With no box left the call returns false, and no second end is reported.
        Assert.False(_boxes.CloseFirstMessageBox());
        Assert.Equal(["a closed False", "b closed False"], _log);
    }

    [Fact]
    public void A_callback_may_open_the_next_box()
    {
        _boxes.ShowInfo("1", "", _ =>
        {
            // The second box opens while the first is still handling its click. Closing the first
            // must not take the second with it, and its Closed event must still arrive exactly
            // once.
            _boxes.ShowInfo("2", "", localize: false);
            return true;
        }, localize: false);
        _boxes.Box.Closed += answered => _log.Add($"1 {answered}");
        _rig.Step(2);
        _rig.Click(_boxes.Box.m_btOk);
        Assert.Equal((true, "2"), (_boxes.Box.IsOpen, _boxes.Box.m_headline.Value));
        Assert.Equal(["1 True"], _log);
    }

    [Fact]
    public void A_tap_beside_confirms_news_but_answers_no_question()
    {
        // A point near the corner of the screen, outside the box.
        var beside = new Vector2(20, 20);
        Ask("a");
        _rig.Click(beside);
        Assert.True(_boxes.Box.IsOpen);
        _boxes.ShowInfo("news", "", _ => Note("read"), localize: false);
        _rig.Step(2);
        _rig.Click(beside);
        Assert.Equal("read", _log[^1]);
    }
}
