/*
 * Feeds window events to Input and checks what a game sees of them frame by frame. An event takes
 * effect in a later Rig.Step, so the number of steps between feeding and asserting is part of each
 * test.
 */
namespace Tarvenor.Engine.Tests.Inputs;

public sealed class InputTests : RigTest
{
    [Fact]
    public void Wheel_becomes_a_pinch_of_two_touches_that_press_nothing()
    {
        Rig.MoveTo(new Vector2(500, 400));
        new SceneObject("events").Add<EventSystem>();
        Input.Feed(new(WindowEventKind.Wheel, Delta: new(0, 1)));
        // The pinch begins in the second frame, has spread to 1.1 times its width by the eighth,
        // ends in the ninth and is gone in the tenth.
        Rig.Step(2);
        Assert.Equal((2, 0, 1), (Input.TouchCount, Input.GetTouch(0).Id, Input.GetTouch(1).Id));
        Assert.Equal(TouchPhase.Began, Input.GetTouch(1).Phase);
        Assert.True(Input.GetTouch(0).Synthetic);
        float first = Apart();
        Rig.Step(6);
        Assert.Equal(1.1f, Apart() / first, 4);
        // The touches lie evenly around the pointer, so their middle stays where it was.
        Assert.Equal(new(500, 400), (Input.GetTouch(0).Position + Input.GetTouch(1).Position) / 2);
        Rig.Step();
        Assert.Equal(TouchPhase.Ended, Input.GetTouch(0).Phase);
        Rig.Step();
        Assert.Equal(0, Input.TouchCount);
    }

    [Fact]
    public void Press_during_a_pinch_waits_for_its_end_and_gets_number_0()
    {
        new SceneObject("events").Add<EventSystem>();
        Input.Feed(new(WindowEventKind.Wheel, Delta: new(0, 1)));
        Rig.Step(3);
        Input.Feed(new(WindowEventKind.ButtonDown, Position: new(9, 9)));
        Rig.Step();
        // The press cuts the pinch short in the fourth frame. Its touches still count while they
        // end, and the real touch follows one frame later.
        Assert.Equal((2, TouchPhase.Ended), (Input.TouchCount, Input.GetTouch(0).Phase));
        Rig.Step();
        Assert.Equal(new Touch { Position = new(9, 9), DeltaTime = 1f / 60 }, Input.GetTouch(0));
        Assert.Equal(1, Input.TouchCount);
    }

    [Fact]
    public void Keys_are_down_for_one_frame_and_repeats_do_not_count()
    {
        Input.Feed(new(WindowEventKind.KeyDown, (int)Key.Escape));
        Rig.Step();
        Assert.True(Input.KeyDown(Key.Escape));
        Input.Feed(new(WindowEventKind.KeyDown, (int)Key.Escape, Repeated: true));
        Rig.Step();
        // A repeated event leaves the key held but does not report it as pressed again.
        Assert.Equal((false, true), (Input.KeyDown(Key.Escape), Input.KeyHeld(Key.Escape)));
        Input.Feed(new(WindowEventKind.KeyUp, (int)Key.Escape));
        Rig.Step();
        Assert.Equal((true, false), (Input.KeyUp(Key.Escape), Input.KeyHeld(Key.Escape)));
    }

    static float Apart() => Vector2.Distance(Input.GetTouch(0).Position, Input.GetTouch(1).Position);
}
