/*
 * Exercises widgets attached to a scroll view: jumping to a row, shades at the edges, and a slider
 * inside a row. The constructor builds the view and steps it twice, so the tests start with a
 * laid-out list at its top. VerticalPosition is 1 at the top and 0 at the bottom, with 300 units
 * of content hidden.
 */
using SkiaSharp;
using Tarvenor.Engine.Testing;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Widgets.Scrolling;
using Tarvenor.Ui.Widgets.Sliders;

namespace Tarvenor.Client.Tests.Ui.Widgets;

public sealed class ScrollingTests : IDisposable
{
    readonly TestRig _rig = new();
    readonly ScrollView _view;
    readonly List<SceneObject> _rows = [];

    /// <summary>Ten rows with a height of 50 in a view with a height of 200.</summary>
    public ScrollingTests()
    {
        new SceneObject("Events").Add<EventSystem>();
        var canvas = new SceneObject("Canvas", rect: true);
        canvas.Add<Canvas>();
        canvas.Add<Raycaster>();
        var room = canvas.Column(0, name: "Room");
        room.Rect!.Hang(new(0.5f), new(0.5f), new(0.5f), Vector2.Zero, new(300, 200));
        var content = room.Scroll(gap: 0);
        for (int i = 0; i < 10; i++) _rows.Add(content.Row(50).SceneObject);
        _view = content.GetInParents<ScrollView>()!;
        _rig.Step(2);
    }

    public void Dispose() => _rig.Dispose();

    [Theory]
    [InlineData(false, 0, 5, 0.4167f)]              // row 5 is centred: 175 of 300 hidden units are above
    [InlineData(false, 0.1f, 5, 0.4167f)]
    [InlineData(true, 0, 2, 1)]                     // already visible
    public void To_a_row(bool onlyIfHidden, float speed, int row, float expected)
    {
        var scroller = _view.Add<UiScrollToListObject>(s =>
        {
            s.m_scrollRect = _view;
            s.m_onlyIfNotInView = onlyIfHidden;
            s.m_speed = speed;
        });
        scroller.ScrollTo(_rows[row].Rect!);
        // Leaves time for a gradual scroll; a speed of 0.1 must end where a speed of 0 does.
        _rig.Step(90);
        Assert.Equal(expected, _view.VerticalPosition, 0.001f);
    }

    [Fact]
    public void Edges_are_shaded_where_there_is_more()
    {
        EdgeShades.AddTo(_view.SceneObject);
        _view.Add<UiScrollRectGradients>(g => g.m_scrollRect = _view);
        _rig.Step();
        Assert.Equal([0, 1], Shades());
        _view.VerticalPosition = 0.25f;
        _rig.Step();
        // The upper shade has 1 - 0.25 and the lower one 0.25, so each follows the share of
        // content hidden on its side.
        Assert.Equal([0.75f, 0.25f], Shades());
    }

    /// <summary>The view ends within a pixel here, as in most window sizes.</summary>
    [Fact]
    public void Rows_do_not_shine_through_below_the_shade()
    {
        EdgeShades.AddTo(_view.SceneObject);
        _view.Add<UiScrollRectGradients>(g => g.m_scrollRect = _view);
        ((RectTransform)_view.Transform.Parent!).SetSize(new(300, 200.6f));
        // White content makes any gap in the shade show as a bright pixel. Half of 200.6 is 100.3,
        // so the lower edge falls between whole units.
        _view.Content!.SceneObject.Box("Bright").Free().Plate(Looks.Plain(Color.White));
        _rig.Step(2);
        string file = Path.GetTempFileName();
        _rig.Picture(file);
        using var picture = SKBitmap.Decode(file);
        File.Delete(file);
        Assert.InRange(picture.GetPixel(960, 640).Red, 1, 100);
    }

    IEnumerable<float> Shades()
    {
        var shades = new List<UiGradientScrollIndicator>();
        _view.Viewport!.SceneObject.GetAllInChildren(shades);
        return shades.Select(s => MathF.Round(s.m_image.Renderer.Alpha, 3));
    }

    [Fact]
    public void A_slider_in_a_list_moves_when_a_tap_ends_and_leaves_drags_to_the_list()
    {
        var place = _rows[1].Box("Slider").Free();
        place.Add<EmptyGraphic>();
        place.Add<UiPassOppositeDragToScrollRect>();
        var slider = place.Add<UiSliderInScrollRect>();
        _rig.Step();
        _rig.Drag(slider, new Vector2(0, 60));
        // A vertical drag belongs to the list: it scrolls, and the slider keeps 0.
        Assert.Equal((0, true), (slider.Value, _view.VerticalPosition < 1));
        // Ends motion left from the drag, which could carry the slider away before the press.
        _view.Stop();
        _view.VerticalPosition = 1;
        _rig.Step();
        _rig.Press(slider);
        // Pressing alone sets nothing, as it may still become a drag.
        Assert.Equal(0, slider.Value);
        _rig.MoveTo(TestRig.PointOf(slider) + new Vector2(0, 1));           // a mouse is hardly ever still
        _rig.Release();
        // The tap hits the middle, hence about 0.5; a move of one unit still counts as a tap.
        Assert.Equal(0.5f, slider.Value, 0.02f);
    }
}
