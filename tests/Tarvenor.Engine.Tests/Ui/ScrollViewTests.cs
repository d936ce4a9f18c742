/*
 * Checks how a scroll view reacts to drags, the wheel, changes of its content and a scrollbar.
 * List builds a masked view of 400 units with content that is 1000 high by default, which leaves
 * 600 to scroll, and Row puts children into that content. The content hangs from its upper left
 * corner, so its AnchoredPosition.Y is 0 at the top and grows as the list is scrolled down, while
 * VerticalPosition runs the other way, from 1 to 0. Most movement needs frames, so the tests step
 * the rig before they read a position.
 */
using Tarvenor.Engine.Testing;

namespace Tarvenor.Engine.Tests.Ui;

public sealed class ScrollViewTests : UiTest
{
    [Fact]
    public void Drag_moves_the_content_and_takes_the_click_from_a_button_in_it()
    {
        var list = List();
        var button = Row(list, 300).Add<Button>();
        button.Clicked += () => Log.Add("click");
        Rig.Drag(button, new(0, 150), frames: 5);              // the first step only starts the drag
        Logged("");
        // Five steps of 30 units, of which four move the content: 120, with one unit of tolerance.
        // The upper bound is wide because the list may coast on.
        Assert.InRange(list.Content!.AnchoredPosition.Y, 119, 1000);
        Assert.True(list.Velocity.Y > 100);
        Rig.Step(300);
        // The speed must reach exactly 0 and not just come close to it.
        Assert.Equal(0, list.Velocity.Y);
    }

    [Theory]
    [InlineData(ScrollMovement.Elastic, 1, 200)]
    [InlineData(ScrollMovement.Clamped, 0, 0)]
    [InlineData(ScrollMovement.Free, 270, 270)]
    public void Pull_beyond_the_end(ScrollMovement movement, float least, float most)
    {
        var list = List();
        list.Movement = movement;
        Rig.Press(list);
        // Ten steps of 30 pull the content down from its top end. The first only starts the drag,
        // so Free follows for 270, Clamped stays at 0, and Elastic gives way by less than the
        // pointer moves.
        for (int i = 1; i <= 10; i++) Rig.MoveTo(TestRig.PointOf(list) - new Vector2(0, 30 * i));
        Assert.InRange(-list.Content!.AnchoredPosition.Y, least, most);
        Rig.Release();
        Rig.Step(200);
        // Elastic content has to spring back to the top after the release; Free content may stay
        // where it was left.
        if (movement != ScrollMovement.Free) Assert.Equal(1, list.VerticalPosition);
    }

    [Fact]
    public void Position_runs_from_0_at_the_foot_to_1_at_the_top()
    {
        var list = List();
        Rig.Step();
        Assert.Equal(1, list.VerticalPosition);
        // A quarter from the foot means three quarters of the 600 units from the top: 450.
        list.VerticalPosition = 0.25f;
        Assert.Equal(450, list.Content!.AnchoredPosition.Y);            // a height of 1000, of which 400 is visible
        list.Content.SetSize(new(400, 500));                            // fewer rows: no frame may show an empty area
        Rig.Step();
        // Only 100 units can be scrolled now, so the old 450 is drawn back to 100, which is the
        // foot, within one step.
        Assert.Equal((100, 0), (list.Content.AnchoredPosition.Y, list.VerticalPosition));
        list.Content.SetSize(new(400, 300));
        Rig.Step();
        // Content of 300 is smaller than the view. There is nothing to scroll, and the position
        // counts as the top.
        Assert.Equal((0, 1), (list.Content.AnchoredPosition.Y, list.VerticalPosition));
    }

    [Fact]
    public void Wheel_scrolls_the_list_below_the_mouse_and_then_the_one_around_it()
    {
        var outer = List();
        var inner = List(Row(outer, 0, height: 300), height: 200, content: 250);
        // The inner list has only 250 - 200 = 50 units to go. It stops there, and what is left of
        // this turn is not passed on to the outer list.
        Rig.Wheel(inner, -3);
        Rig.Step(60);
        Assert.Equal((50, 0), (MathF.Round(inner.Content!.AnchoredPosition.Y), outer.Content!.AnchoredPosition.Y));
        // The inner list is at its end, so a new turn goes to the outer one, which moves 104 for
        // one notch.
        Rig.Wheel(inner, -1);
        Rig.Step(60);
        Assert.Equal((50, 104), (MathF.Round(inner.Content.AnchoredPosition.Y), MathF.Round(outer.Content.AnchoredPosition.Y)));
        Assert.Equal(0, Input.TouchCount);
    }

    [Fact]
    public void List_and_the_strip_in_it_each_take_their_own_way()
    {
        var outer = List();
        var strip = List(Row(outer, 0, height: 300), height: 200, content: 200);
        (strip.Horizontal, strip.Vertical) = (true, false);
        strip.Content!.SetSize(new(900, 200));
        // The strip only scrolls sideways, so it lets a vertical wheel pass to the list around it.
        Rig.Wheel(strip, -1);
        Rig.Step(60);
        Assert.Equal((0, 104), (strip.Content.AnchoredPosition.X, MathF.Round(outer.Content!.AnchoredPosition.Y)));
        outer.VerticalPosition = 1;
        Rig.Drag(strip, new(0, 100));
        Assert.Equal(0, strip.Content.AnchoredPosition.X);
        Assert.InRange(outer.Content.AnchoredPosition.Y, 89, 300);
        // Ends any coasting from the drag before, so that the next one starts on a list at rest.
        outer.Stop();
        Rig.Drag(strip, new(-100, 0));
        Assert.InRange(strip.Content.AnchoredPosition.X, -300, -89);
    }

    [Fact]
    public void Scrollbar_shows_and_moves_the_list()
    {
        var list = List();
        var bar = Box("bar", x: 300, width: 20, height: 400).Add<Scrollbar>(b => b.Direction = Direction.BottomToTop);
        bar.Handle = Box("handle", width: 0, height: 0, parent: bar.SceneObject).Rect;
        bar.Handle!.Stretch();
        list.VerticalBar = bar;
        // The list was already enabled when it got its bar. Switching it off and on makes it start
        // again with the bar in place.
        list.Enabled = false;
        list.Enabled = true;
        Rig.Step();
        // The handle covers 400 / 1000 = 0.4 of the bar. At value 1 it touches the upper end, so
        // its lower edge is at 1 - 0.4 = 0.6.
        Assert.Equal((0.4f, 1, 0.6f), (bar.Size, bar.Value, bar.Handle.AnchorMin.Y));
        // The handle has 400 * 0.6 = 240 units of play, so 120 is half the way. Unlike a drag on
        // the list, no first step is lost.
        Rig.Drag(bar.Handle, new(0, -120));
        Assert.Equal(0.5f, list.VerticalPosition, 3);
        // The handle now covers 80 units on either side of the centre, and the bar ends at 200. A
        // page of 400 is more than the 300 that remain, so the list stops at the foot.
        Rig.Click(TestRig.PointOf(bar) - new Vector2(0, 190));          // beside the handle: scrolls by one page
        Assert.Equal(0, list.VerticalPosition, 3);
    }

    [Fact]
    public void Rests_without_garbage()
    {
        var list = List();
        Rig.MoveTo(list);
        // Lets the list settle with the pointer on it first, so that only idle frames are
        // measured.
        Rig.Step(100);
        Assert.Equal(0, TestRig.AllocatedBytes(() => Rig.Step(100)));
    }

    ScrollView List(SceneObject? parent = null, float height = 400, float content = 1000)
    {
        var view = Box("view", width: 400, height: height, parent: parent);
        view.Add<RectMask>();
        var inside = Box("content", parent: view);
        inside.Rect!.Hang(new(0, 1), new(0, 1), new(0, 1), Vector2.Zero, new(400, content));
        return view.Add<ScrollView>(s => s.Content = inside.Rect);
    }

    SceneObject Row(ScrollView list, float top, float height = 100)
    {
        var row = Box("row", parent: list.Content!.SceneObject);
        row.Rect!.PutAt(0, top, new(400, height));
        return row;
    }
}
