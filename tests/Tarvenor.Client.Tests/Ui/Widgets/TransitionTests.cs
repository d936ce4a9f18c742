/*
 * Checks animations by stepping time in fixed amounts and comparing positions, heights, alphas and
 * colours with exact values. Each test builds its widget on the canvas of a fresh WidgetRig, sets
 * the fields in the Add callback, and then alternates steps and asserts. The sample player isn't
 * loaded, as these widgets get what they need from their fields.
 */
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Formatters;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Styles;
using Tarvenor.Ui.Widgets.Transitions;

namespace Tarvenor.Client.Tests.Ui.Widgets;

public sealed class TransitionTests : IDisposable
{
    readonly WidgetRig _rig = new();

    public void Dispose() => _rig.Dispose();

    [Fact]
    public void A_slide_that_turns_round_takes_its_whole_time_back()
    {
        var part = _rig.Canvas.Box("Part");
        var slide = part.Add<UiSimpleTranslationAnimation>(s =>
        {
            s.m_targetTranslation = new(100, 0);
            s.m_animationDuration = 1;
            s.m_animationCurve = Curve.Linear(0, 0, 1, 1);
        });
        int arrivals = 0;
        slide.CbOnPrimaryPositionReached = () => arrivals++;
        float After(int quarters)
        {
            _rig.Rig.Step(quarters, 0.25f);
            return part.Rect!.AnchoredPosition.X;
        }
        After(1);
        slide.AnimateToSecondaryPosition();
        Assert.Equal(50, After(2));
        slide.AnimateToPrimaryPosition();
        // Tuple items are evaluated from left to right, so After steps the rig before arrivals is
        // read. The way back from 50 takes the full second, not the half second it took to get
        // there: after 0.5 s the part is at 25 and hasn't arrived.
        Assert.Equal((25, 0), (After(2), arrivals));
        Assert.Equal((0, 1), (After(3), arrivals));
    }

    [Fact]
    public void A_folded_part_is_off_and_opens_to_its_old_height()
    {
        var part = _rig.Canvas.Box("Part").Sized(height: 200);
        var fold = part.Add<UiLayoutElementScaleAnimation>(f =>
        {
            f.m_layoutElement = part.Get<LayoutElement>()!;
            f.m_speedInv = 1;
        });
        _rig.Rig.Step();
        Assert.False(part.ActiveSelf);
        fold.ToggleExpand();
        _rig.Rig.Step(2, 0.25f);
        // With m_speedInv at 1 the full height takes one second, so 0.5 s gives 100 of 200. The
        // three further quarters overshoot that second and the height stops at 200.
        Assert.Equal(100, fold.m_layoutElement.PreferredHeight, 1f);
        _rig.Rig.Step(3, 0.25f);
        Assert.Equal(200, fold.m_layoutElement.PreferredHeight);
    }

    [Fact]
    public void A_fade_takes_its_time_and_none_begins_without_time()
    {
        var text = _rig.Canvas.Text("Look", Theme.Body);
        var fade = text.Add<UiAlphaAnim>(f => f.m_triggerOnEnable = f.m_triggerOnBecameVisible = false);
        fade.FadeOut(0.5f);
        _rig.Rig.Step(1, 0.125f);
        // A quarter of the 0.5 s has passed, so a quarter of the alpha is gone.
        Assert.Equal((0.75f, true), (text.Renderer.Alpha, fade.IsRunning));
        _rig.Rig.Step(1, 1);
        Assert.Equal((0, false), (text.Renderer.Alpha, fade.IsRunning));
        fade.FadeOut(0);
        Assert.Equal((0, false), (text.Renderer.Alpha, fade.IsRunning));
    }

    [Fact]
    public void A_background_that_is_shown_again_in_the_middle_of_its_fade_waits_anew()
    {
        var back = _rig.Canvas.Box("Back").Add<Image>();
        var fader = back.Add<UiImageFader>(f => f.m_background = back);
        _rig.Rig.StepUntil(() => back.Renderer.Alpha > 0.1f);
        // Switching off and on again in the middle of the fade must reset both the alpha and the
        // wait. After 0.4 s the background is still unseen, and a second later it has reached 0.5.
        fader.Enabled = false;
        fader.Enabled = true;
        _rig.Rig.Step(4, 0.1f);
        Assert.Equal(0, back.Renderer.Alpha);
        _rig.Rig.Step(10, 0.1f);
        Assert.Equal(0.5f, back.Renderer.Alpha);
    }

    [Fact]
    public void Blinking_texts_change_while_they_are_unseen()
    {
        var text = _rig.Canvas.Text("", Theme.Body);
        var formatter = text.Add<UiTextFormatter>(f => f.m_smallCapsScale = 1);
        text.Add<UiSimpleTextBlinker>(b =>
        {
            b.m_text = text;
            b.m_textFormatter = formatter;
        }).Initialize("a", "b");
        List<string> seen = [];
        for (int i = 0; i < 4; i++)
        {
            _rig.Rig.Step(1, 1.5f);
            seen.Add($"{text.Value}{text.Renderer.Alpha}");
        }
        // Each sample joins the text and its alpha. The text changes between a1 and b0 and between
        // b1 and a0, so a new text first turns up at alpha 0.
        Assert.Equal(["a1", "b0", "b1", "a0"], seen);
    }

    /// <summary>
    /// Each digit is the red part of the colour after one transition of 0.25 s: 1 for white, 0 for
    /// black. Two flashes give 1010, staying flashed adds a last turn to white, and a count of 0
    /// still flashes once.
    /// </summary>
    [Theory]
    [InlineData(2, false, "1010")]
    [InlineData(2, true, "10101")]
    [InlineData(0, false, "10")]
    public void Flashes_are_counted(int flashes, bool stays, string seen)
    {
        var text = _rig.Canvas.Text("Look", Theme.Body);
        var flasher = text.Add<UiFlasher>(f =>
        {
            f.m_text = text;
            f.m_textStyle = new UiTextStyle { Color = Color.Black };
            f.m_toColor = Color.White;
            f.m_transitionTime = 0.25f;
            f.m_numberOfFlashes = flashes;
            f.m_stayInFlashedState = stays;
        });
        string shown = "";
        // The flasher disables itself when it is done, which ends the loop. The limit of ten
        // samples stops a flasher that never finishes.
        while (flasher.Enabled && shown.Length < 10)
        {
            _rig.Rig.Step(1, 0.25f);
            shown += text.Color.R;
        }
        Assert.Equal(seen, shown);
    }
}
