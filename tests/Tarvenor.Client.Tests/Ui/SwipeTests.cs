using Tarvenor.Client.Tests.Ui.Widgets;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Hud.Swipes;

namespace Tarvenor.Client.Tests.Ui;

public sealed class SwipeTests : IDisposable
{
    readonly WidgetRig _rig = new();

    public void Dispose() => _rig.Dispose();

    [Theory]                                            // on a screen with a width of 1920: at least 96 pixels, and 480 pixels in 0.4 seconds
    [InlineData(-500, 0, 30, "left")]
    [InlineData(300, 0, 8, "right")]                    // half of the distance at three times the speed
    [InlineData(300, 0, 60, "end")]
    [InlineData(60, 0, 2, "end")]
    [InlineData(500, 290, 10, "end")]                   // 30 degrees
    public void Strokes(float x, float y, int frames, string heard)
    {
        var journal = new List<string>();
        var area = _rig.Canvas.Box("Area");
        area.Add<EmptyGraphic>();
        var swipes = area.Add<SwipeController>();
        swipes.m_onSwipeLeft = () => journal.Add("left");
        swipes.m_onSwipeRight = () => journal.Add("right");
        swipes.m_onDragEnd = () => journal.Add("end");
        _rig.Rig.Step();
        _rig.Rig.Drag(area, new(x, y), frames);
        Assert.Equal([heard], journal);
    }
}
