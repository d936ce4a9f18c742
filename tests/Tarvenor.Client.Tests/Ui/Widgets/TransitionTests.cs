using Tarvenor.Ui.Framework;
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
        var slide = part.Add<UiSimpleTranslationAnimation>(s => (s.m_targetTranslation, s.m_animationDuration, s.m_animationCurve) = (new(100, 0), 1, Curve.Linear(0, 0, 1, 1)));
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
        Assert.Equal((25, 0), (After(2), arrivals));
        Assert.Equal((0, 1), (After(3), arrivals));
    }

    [Fact]
    public void A_folded_part_is_off_and_opens_to_its_old_height()
    {
        var part = _rig.Canvas.Box("Part").Sized(height: 200);
        var fold = part.Add<UiLayoutElementScaleAnimation>(f => (f.m_layoutElement, f.m_speedInv) = (part.Get<LayoutElement>()!, 1));
        _rig.Rig.Step();
        Assert.False(part.ActiveSelf);
        fold.ToggleExpand();
        _rig.Rig.Step(2, 0.25f);
        Assert.Equal(100, fold.m_layoutElement.PreferredHeight, 1f);
        _rig.Rig.Step(3, 0.25f);
        Assert.Equal(200, fold.m_layoutElement.PreferredHeight);
    }

    [Theory]
    [InlineData(2, false, "1010")]
    [InlineData(2, true, "10101")]
    [InlineData(0, false, "10")]
    public void Flashes_are_counted(int flashes, bool stays, string seen)
    {
        var text = _rig.Canvas.Text("Look", Theme.Body);
        var flasher = text.Add<UiFlasher>(f =>
        {
            (f.m_text, f.m_textStyle, f.m_toColor) = (text, new UiTextStyle { Color = Color.Black }, Color.White);
            (f.m_transitionTime, f.m_numberOfFlashes, f.m_stayInFlashedState) = (0.25f, flashes, stays);
        });
        string shown = "";
        while (flasher.Enabled && shown.Length < 10)
        {
            _rig.Rig.Step(1, 0.25f);
            shown += text.Color.R;
        }
        Assert.Equal(seen, shown);
    }
}
