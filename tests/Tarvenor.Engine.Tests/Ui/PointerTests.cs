/*
 * Drives a simulated pointer over boxes on a screen and checks which events reach which object,
 * and in what order. The components at the end write "step:name" to the shared Log when the event
 * system calls them, and Logged compares what has been written since the previous Logged. Rig
 * moves the pointer frame by frame, so the number of frames given to a drag decides how far each
 * step goes. Box places objects by their centre, and one that is 100 wide is left after more than
 * 50 units.
 */
using Tarvenor.Engine.Testing;

namespace Tarvenor.Engine.Tests.Ui;

public sealed class PointerTests : UiTest
{
    [Fact]
    public void Short_drag_on_one_object_ends_with_up_click_and_end_drag()
    {
        // The pointer stays on the box, since 20 is less than half its width, and the box itself
        // takes the drag. That is why the click survives, and it comes before the end of the drag.
        var box = Box("a");
        box.Add<Dragged>();
        Rig.Drag(box, new(20, 0), frames: 1);
        Logged("enter:a down:a potential:a begin:a drag:a up:a click:a end:a");
    }

    [Fact]
    public void Drag_that_belongs_to_the_list_around_takes_the_click_from_the_button()
    {
        var list = Box("list", width: 400, height: 400);
        list.Add<DragOnly>();
        var button = Box("button", parent: list);
        button.Add<Noted>();
        // 9 units are too few to start a drag, so this remains a click and the list hears nothing.
        Rig.Drag(button, new(9, 0), frames: 1);
        Logged("enter:button down:button up:button click:button");
        // Two steps of 30 units: the first starts the drag, and the button gets its up at once
        // because the list takes over. The second brings the pointer to 60, beyond the button's
        // edge at 50, hence the exit between the two drag events.
        Rig.Drag(button, new(0, 60), frames: 2);
        Logged("down:button begin:list up:button drag:list exit:button drag:list end:list");
    }

    [Fact]
    public void Begin_drag_may_hand_the_drag_to_another_object()
    {
        var other = Box("other", x: 500);
        other.Add<DragOnly>();
        var box = Box("a");
        box.Add<Dragged>().Do = (e, step) =>
        {
            // The target set here gets the drag and end events of this same gesture. The box
            // receives its up straight after begin, and no click, as it no longer owns the drag.
            if (step == "begin") e.DragTarget = other;
        };
        Rig.Drag(box, new(30, 0), frames: 2);
        Logged("enter:a down:a potential:a begin:a up:a drag:other drag:other end:other");
    }

    [Fact]
    public void Without_threshold_a_drag_begins_at_once()
    {
        var box = Box("a");
        box.Add<Dragged>().Do = (e, step) =>
        {
            // This must be set during the potential step, before any distance is compared. A
            // single unit then starts a drag, where 9 units would otherwise be too few.
            if (step == "potential") e.UseDragThreshold = false;
        };
        Rig.Drag(box, new(1, 0), frames: 1);
        Logged("enter:a down:a potential:a begin:a drag:a up:a click:a end:a");
    }

    [Fact]
    public void Release_elsewhere_makes_no_click()
    {
        var box = Box("a");
        box.Add<Noted>();
        Box("b", x: 300).Add<Noted>();
        // The press belongs to the object where it started: "a" gets the up although the pointer
        // is on "b" by then, and "b" is only entered.
        Rig.Drag(box, new(300, 0), frames: 1);
        Logged("enter:a down:a exit:a enter:b up:a");
    }

    [Fact]
    public void Row_stays_entered_while_the_pointer_is_on_its_button()
    {
        var row = Box("row", width: 400);
        row.Add<Noted>();
        var button = Box("button", parent: row);
        button.Add<Noted>();
        Rig.Step();
        // 150 from the centre is on the row, which reaches to 200, but beside the button, which
        // ends at 50.
        Rig.MoveTo(TestRig.PointOf(row) + new Vector2(150, 0));
        Rig.MoveTo(button);
        // The switched-off button logs no exit, and the row must not be entered a second time.
        button.SetActive(false);                    // the pointer does not move, but the row is in front now
        Rig.Step(4);
        Rig.MoveTo(new Vector2(1900, 1000));
        Logged("enter:row enter:button exit:row");
    }

    [Fact]
    public void Switched_off_system_ends_a_press_without_click_and_hears_nothing()
    {
        var box = Box("a");
        box.Add<Noted>();
        Rig.Press(box);
        var system = Rig.Find<EventSystem>("UIEventSystem");
        // Switching off closes the open press: exit and up are logged with no further step made
        // here, and there is no click. The exit is also why the later click on the same box starts
        // with a new enter.
        system.SceneObject.SetActive(false);
        Logged("enter:a down:a exit:a up:a");
        Rig.Release();
        Rig.Click(box);
        Logged("");
        system.SceneObject.SetActive(true);
        Rig.Click(box);
        Logged("enter:a down:a up:a click:a");
    }

    [Fact]
    public void Drag_ends_when_another_window_gets_the_focus_and_clicks_nothing()
    {
        var box = Box("a");
        box.Add<Dragged>();
        Rig.Press(box);
        Rig.MoveTo(TestRig.PointOf(box) + new Vector2(20, 0));
        // The pointer is still on the box and the button is still held, so only the loss of focus
        // can end the press. Afterwards the touch is gone, and moving back gives an enter without
        // any drag.
        Input.Feed(new(WindowEventKind.FocusLost));
        Rig.Step(2);
        Assert.Equal(0, Input.TouchCount);
        Rig.MoveTo(box);
        Logged("enter:a down:a potential:a begin:a drag:a exit:a up:a end:a enter:a");
    }

    [Fact]
    public void Simulated_events_reach_covered_objects()
    {
        var box = Box("a");
        box.Add<Noted>();
        // It has the same place and size and is added later, so it lies in front and takes the
        // real click without logging it. Send goes to the given object without looking for what is
        // in front.
        Box("cover");
        Rig.Click(box);
        EventSystem.Current!.Send<IPointerClick>(box, new());
        Logged("click:a");
    }

    [Fact]
    public void Quick_tap_within_one_slow_frame_still_clicks()
    {
        var box = Box("a");
        box.Add<Noted>();
        Rig.Step();
        var at = TestRig.PointOf(box);
        // Both events arrive before the same step. Input spreads them over two frames, Began and
        // then Ended, and the touch disappears in the third; if they were merged, the press would
        // be lost to code that looks once per frame.
        Input.Feed(new(WindowEventKind.ButtonDown, Position: at));
        Input.Feed(new(WindowEventKind.ButtonUp, Position: at));
        Rig.Step();
        Assert.Equal(TouchPhase.Began, Input.GetTouch(0).Phase);
        Rig.Step();
        Assert.Equal(TouchPhase.Ended, Input.GetTouch(0).Phase);
        Rig.Step();
        Assert.Equal(0, Input.TouchCount);
        Logged("enter:a down:a up:a click:a");
    }

    class Noted : Component, IPointerEnter, IPointerExit, IPointerDown, IPointerUp, IPointerClick
    {
        public Action<PointerEvent, string>? Do;

        public void OnPointerEnter(PointerEvent e) => Note(e, "enter");
        public void OnPointerExit(PointerEvent e) => Note(e, "exit");
        public void OnPointerDown(PointerEvent e) => Note(e, "down");
        public void OnPointerUp(PointerEvent e) => Note(e, "up");
        public void OnPointerClick(PointerEvent e) => Note(e, "click");

        protected void Note(PointerEvent e, string step)
        {
            Log.Add($"{step}:{Name}");
            // Runs after the entry is logged and while the event is being handled, so a test can
            // change the event before the system goes on with it.
            Do?.Invoke(e, step);
        }
    }

    sealed class Dragged : Noted, IPotentialDrag, IBeginDrag, IDrag, IEndDrag
    {
        public void OnPotentialDrag(PointerEvent e) => Note(e, "potential");
        public void OnBeginDrag(PointerEvent e) => Note(e, "begin");
        public void OnDrag(PointerEvent e) => Note(e, "drag");
        public void OnEndDrag(PointerEvent e) => Note(e, "end");
    }

    /// <summary>
    /// Has no pointer handlers, so a press on a child is not logged here; only the drag can be
    /// taken over.
    /// </summary>
    sealed class DragOnly : Component, IBeginDrag, IDrag, IEndDrag
    {
        public void OnBeginDrag(PointerEvent e) => Log.Add("begin:" + Name);
        public void OnDrag(PointerEvent e) => Log.Add("drag:" + Name);
        public void OnEndDrag(PointerEvent e) => Log.Add("end:" + Name);
    }
}
