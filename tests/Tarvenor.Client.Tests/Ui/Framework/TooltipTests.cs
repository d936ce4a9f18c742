/*
 * Drives tooltips and hover triggers on a canvas with simulated frames and mouse input. Each test
 * puts its content on _screen.Canvas, acts with the mouse and steps the rig, because openings and
 * closings need frames to pass. Results are read from the visible texts, from a counter or from
 * the tooltip's animator. xUnit makes a new instance for each test, so no test sees the canvas of
 * another.
 */
using Tarvenor.Client.Tests.Ui.Widgets;
using Tarvenor.Frame;
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Tooltips;
using Tarvenor.Ui.Widgets.Buttons;

namespace Tarvenor.Client.Tests.Ui.Framework;

public sealed class TooltipTests : IDisposable
{
    readonly WidgetRig _screen = new();

    public void Dispose() => _screen.Dispose();

    [Fact]
    public void It_shows_one_content_at_a_time_and_goes_with_the_next_touch()
    {
        new SceneObject("Runner").Add<TvCoroutineProvider>();
        var tip = _screen.Canvas.ToolTip();
        tip.Open("Gold", "Pays for all.", null, _screen.Canvas.Text("first", Theme.Small).SceneObject, localize: false);
        tip.Open("Food", "Feeds all.", "Grows on farms.", null, _screen.Canvas.Text("second", Theme.Small).SceneObject, localize: false);
        _screen.Rig.Step(30);
        // The whole list is compared, so a single text left over from the first call would fail.
        // Ordinal sorting makes the check independent of the order in which the texts are found.
        Assert.Equal(["Feeds all.", "Food", "Grows on farms.", "second"], _screen.Rig.VisibleTexts().Order(StringComparer.Ordinal));
        _screen.Rig.Click(new Vector2(10, 10));
        _screen.Rig.Step(30);
        Assert.Empty(_screen.Rig.VisibleTexts());
    }

    [Theory]
    [InlineData(false, true)]
    [InlineData(true, false)]
    public void The_resting_mouse_opens_no_tooltip_after_a_click(bool clicks, bool opens)
    {
        var button = _screen.Canvas.Tool(Sign.Info).Add<UiButton>();
        button.SceneObject.Rect!.Hang(new(0.5f), new(0.5f), new(0.5f), Vector2.Zero, new(100));
        int opened = 0;
        TooltipTrigger.AddHover(button, () => opened++);
        _screen.Rig.Step(1);
        _screen.Rig.MoveTo(button);
        _screen.Rig.Step(5);
        if (clicks) _screen.Rig.Click(button);
        _screen.Rig.Step(60);
        // The counter covers the whole run, so the click case also fails if the tooltip opens in
        // the five frames before the click.
        Assert.Equal(opens, opened > 0);
    }

    [Fact]
    public void It_goes_when_what_it_explains_is_scrolled_away()
    {
        new SceneObject("Runner").Add<TvCoroutineProvider>();
        var row = _screen.Canvas.Box("Row");
        row.Rect!.Hang(new(0.5f), new(0.5f), new(0.5f), Vector2.Zero, new(100));
        row.Add<EmptyGraphic>();
        _screen.Rig.Step(1);
        _screen.Rig.MoveTo(row);
        // Open is given no source here; only the mouse ties the tooltip to the row, so the mouse
        // has to be there first.
        var tip = _screen.Canvas.ToolTip();
        tip.Open("Gold", "Pays for all.", null, null, localize: false);
        _screen.Rig.Step(30);
        Assert.True(tip.m_openCloseAnimator.IsOpen);
        // 60 is more than half of the row's 100, so the row slides out from under a mouse at its
        // centre.
        row.Rect.AnchoredPosition += new Vector2(0, 60);
        _screen.Rig.Step(2);
        Assert.False(tip.m_openCloseAnimator.IsOpen);
    }
}
