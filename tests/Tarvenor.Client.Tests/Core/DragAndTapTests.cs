/*
 * Tests how one handler tells taps from drags. The constructor subscribes to four of its events
 * and writes a word for each into a shared list, so a test can compare both which events came and
 * in what order. Gesture supplies the input: press, move in three steps, hold, release.
 */
using Tarvenor.Client.Tests.Ui.Widgets;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.SceneImages;
using static Tarvenor.Ui.Framework.SceneImages.TapDragPriority;

namespace Tarvenor.Client.Tests.Core;

public sealed class DragAndTapTests : IDisposable
{
    readonly WidgetRig _rig = new();
    readonly List<string> _heard = [];
    readonly DragAndTapHandler _handler;

    public DragAndTapTests()
    {
        var area = _rig.Canvas.Box("Area");
        area.Add<EmptyGraphic>();
        _handler = area.Add<DragAndTapHandler>(h => h.m_dragOverrideThresholdCm = 2.54f);        // 96 pixels
        _handler.OnTap += _ => _heard.Add("tap");
        _handler.OnTapSkipped += _ => _heard.Add("skipped");
        _handler.OnDragOverrideTresholdReached += _ => _heard.Add("far");
        _handler.OnDragEnd += _ => _heard.Add("end");
        _rig.Rig.Step();
    }

    public void Dispose() => _rig.Dispose();

    /// <summary>
    /// With the tap favoured, 60 pixels stay below the threshold of 96 and still count as a tap,
    /// while 300 go beyond it and cancel the tap. Holding for 20 frames rules out the tap without a
    /// "skipped", and leaves just the end of a drag if there was one.
    /// </summary>
    [Theory]
    [InlineData(FavorDragOverTap, 0, 0, "tap")]
    [InlineData(FavorDragOverTap, 60, 0, "skipped end")]
    [InlineData(FavorTapOverDrag, 60, 0, "tap")]
    [InlineData(FavorTapOverDrag, 300, 0, "far skipped end")]
    [InlineData(FavorTapOverDrag, 0, 20, "")]
    [InlineData(FavorTapOverDrag, 60, 20, "end")]
    public void Gestures(TapDragPriority priority, float pixels, int framesHeld, string heard)
    {
        _handler.m_tapDragPriority = priority;
        Gesture(pixels, framesHeld);
        Assert.Equal(heard, string.Join(' ', _heard));
    }

    [Fact]
    public void What_is_ignored_or_not_allowed_is_not_heard()
    {
        _handler.m_ignoredEvents = DragAndTapEvents.PointerUp;
        // With PointerUp ignored, neither a tap nor a skipped one is reported, but the drag still
        // ends. The longer gesture after it adds nothing, because input is refused.
        Gesture(60, 0);
        _handler.m_allowInputFunc = () => false;
        Gesture(300, 0);
        Assert.Equal(["end"], _heard);
    }

    [Fact]
    public void A_press_that_is_interrupted_is_no_tap()
    {
        _rig.Rig.Press(new Vector2(500, 500));
        // Switching off the event system during the press has to settle it at once, without a
        // release or another frame.
        EventSystem.Current!.SceneObject.SetActive(false);
        Assert.Equal(["skipped"], _heard);
    }

    void Gesture(float pixels, int framesHeld)
    {
        var from = new Vector2(500, 500);
        _rig.Rig.Press(from);
        // Equal steps of a third: 300 pixels pass the threshold with the first move of 100,
        // whereas 60 never do.
        for (int i = 1; i <= 3; i++) _rig.Rig.MoveTo(from + new Vector2(pixels * i / 3, 0));
        _rig.Rig.Step(framesHeld);
        _rig.Rig.Release();
    }
}
