/*
 * Drives one UiOpenCloseAnimator frame by frame and checks its state and the order of its notices.
 * The constructor turns each of the four notices into a word in _log, so a test compares the whole
 * course of events with a list. Time passes only in _rig.Step, so whatever is asserted without a
 * step in between must have happened inside the call itself.
 */
using Tarvenor.Engine.Testing;
using Tarvenor.Frame;
using Tarvenor.Ui.Framework.Dialogs;
using static Tarvenor.Ui.Framework.Dialogs.UiOpenCloseAnimator;

namespace Tarvenor.Client.Tests.Ui.Framework;

public sealed class OpenCloseTests : IDisposable
{
    readonly TestRig _rig = new();
    readonly List<string> _log = [];
    readonly UiOpenCloseAnimator _piece;

    public OpenCloseTests()
    {
        new SceneObject("runner").Add<TvCoroutineProvider>();
        _piece = new SceneObject("piece", rect: true).OpensAndCloses<UiOpenCloseAnimator>();
        _piece.FadeInStartedListeners += _ => _log.Add("comes");
        _piece.FadeInFinishedListeners += _ => _log.Add("open");
        _piece.FadeOutStartedListeners += _ => _log.Add("goes");
        _piece.FadeOutFinishedListeners += _ => _log.Add("closed");
        _rig.Step();
    }

    public void Dispose() => _rig.Dispose();

    [Theory]
    [InlineData(true, 30)]
    [InlineData(false, 1)]          // at the end of the frame if there is no animation
    public void Comes_and_goes_with_one_notice_each(bool animated, int frames)
    {
        EnableUiAnimations = animated;
        _piece.Open();
        Assert.Equal(DialogState.Opening, _piece.State);
        _rig.Step(frames);
        _piece.Open();                                  // opening again only changes the context
        // The second Open has left no further "comes" in the log, so this closing starts from a
        // plain open state.
        _piece.Close();
        _rig.Step(frames);
        Assert.Equal((DialogState.Closed, false), (_piece.State, _piece.SceneObject.ActiveSelf));
        Assert.Equal(["comes", "open", "goes", "closed"], _log);
    }

    [Fact]
    public void An_interrupted_way_reports_its_end_first()
    {
        _piece.Open();
        _rig.Step(3);
        _piece.Close();
        // Three frames do not finish the fade, yet "open" is logged before "goes": Close ends the
        // running way first, so listeners see a finish for each start.
        Assert.Equal(["comes", "open", "goes"], _log);
        _rig.Step(3);
        _piece.Open();
        // The first three entries were checked above. What follows is the end of the interrupted
        // closing, then the new start.
        Assert.Equal(["closed", "comes"], _log.Skip(3));
        _rig.Step(30);
        Assert.Equal(DialogState.Open, _piece.State);
    }

    /// <param name="frames">How long it has been opening when the screen around it disappears.</param>
    [Theory]
    [InlineData(3)]
    [InlineData(30)]
    public void It_is_seen_again_after_the_screen_around_it_was_hidden(int frames)
    {
        var screen = new SceneObject("screen", rect: true);
        _piece.Transform.SetParent(screen.Transform);
        _piece.Open();
        _rig.Step(frames);
        screen.SetActive(false);
        // After 3 frames, hiding the parent has to finish the opening. After 30 it is finished
        // already and must not be reported again.
        Assert.Equal(["comes", "open"], _log);
        screen.SetActive(true);
        _rig.Step();
        // An opening cut off after 3 frames must not stay half transparent.
        Assert.Equal(1, _piece.Get<CanvasGroup>()!.Alpha);
        _piece.Close();
        _rig.Step(3);
        screen.SetActive(false);
        // No step follows the hiding, so the closing ends within SetActive.
        Assert.Equal(DialogState.Closed, _piece.State);
    }

    [Fact]
    public void It_can_close_in_the_frame_of_its_opening()
    {
        _piece.Open();
        _piece.Close();
        _rig.Step();
        Assert.Equal(["comes", "open", "goes", "closed"], _log);
    }

    [Fact]
    public void A_window_takes_no_text_while_it_fades()
    {
        var window = new SceneObject("window", rect: true).OpensAndCloses<UiOverlay>();
        var field = new SceneObject("field", window.SceneObject, rect: true).Add<InputField>();
        window.Open();
        _rig.Step(30);
        field.Offer();
        window.Close();
        _rig.Type("x");
        // Typing follows Close without a step: the window is still Closing, but its field already
        // refuses the "x".
        Assert.Equal((DialogState.Closing, ""), (window.State, field.Text));
    }

    [Fact]
    public void A_delayed_opening_gives_up_when_something_else_happens()
    {
        _piece.Open(delay: 1);                          // a component that was never open is already waiting
        _rig.Step(90);
        Assert.Empty(_log);
        _piece.Open(immediate: true);
        _rig.Step();
        _piece.Close(immediate: true);
        _rig.Step();
        _piece.Open(delay: 1);
        _rig.Step(30);
        // After 30 frames the delay is still running and the state is Closed, so this Close only
        // cancels the waiting opening.
        _piece.Close();
        _rig.Step(90);
        Assert.Equal(DialogState.Closed, _piece.State);
        // The same delay without interruption does open within 90 frames, which proves that the
        // wait above was long enough.
        _piece.Open(delay: 1);
        _rig.Step(90);
        Assert.Equal(DialogState.Open, _piece.State);
    }
}
