/*
 * Drives buttons, toggles and sliders with the simulated pointer of the rig and checks what they
 * report. Handlers append words to the shared Log, and Logged compares those that have come since
 * the last check, so both the order and the absence of events are tested.
 */
using Tarvenor.Engine.Testing;

namespace Tarvenor.Engine.Tests.Ui;

public sealed class ControlTests : UiTest
{
    [Fact]
    public void States_follow_the_pointer_and_the_groups_around()
    {
        var group = Box("group", width: 500, height: 500);
        var button = Box("b", parent: group).Add<Shown>();
        button.Clicked += () => Log.Add("click");
        Rig.Press(button);
        Rig.MoveTo(new Vector2(5, 5));
        Rig.Release();
        // The pointer is released away from the button, so the states return to Normal and no
        // click is logged.
        Logged("Normal Highlighted Pressed Highlighted Normal");
        group.Add<CanvasGroup>().Interactable = false;
        Rig.Click(button);
        Logged("Disabled");
        group.Get<CanvasGroup>()!.Interactable = true;
        button.Interactable = false;
        Rig.Click(button);
        button.Interactable = true;
        // The pointer has stayed on the button, so it goes back to Highlighted whenever it may be
        // used again. The click in between leaves no trace.
        Logged("Highlighted Disabled Highlighted");
    }

    [Fact]
    public void Toggles_of_a_group_switch_each_other_off()
    {
        var group = Screen.Add<ToggleGroup>();
        Toggle a = Make("a", -200), b = Make("b", 200);
        Rig.Click(a);
        Rig.Click(b);
        // The second click on b logs nothing, because a group without AllowsNone keeps its last
        // toggle on. Setting a from code then switches b off first, just as a click would.
        Rig.Click(b);
        a.IsOn = true;
        Logged("a:True a:False b:True b:False a:True");
        Assert.Same(a, group.On);
        group.AllowsNone = true;
        Rig.Click(a);
        Logged("a:False");

        Toggle Make(string name, float x)
        {
            var toggle = Box(name, x: x).Add<Toggle>(t => t.Group = group);
            toggle.Changed += on => Log.Add($"{name}:{on}");
            return toggle;
        }
    }

    [Theory]
    [InlineData(0, 10, 7.4f, 7)]
    [InlineData(0, 10, 99, 10)]
    [InlineData(0, 10, float.NaN, 0)]
    [InlineData(5, 2, 4, 5)]                    // an empty range
    public void Slider_keeps_its_value_in_range(float min, float max, float value, float expected)
    {
        // Whole numbers turn 7.4 into 7, 99 is cut to the maximum, and NaN becomes the minimum. In
        // the range from 5 to 2 the minimum wins.
        var slider = Box("s").Add<Slider>(s => s.WholeNumbers = true);
        slider.SetRange(min, max);
        slider.Value = value;
        Assert.Equal(expected, slider.Value);
    }

    [Fact]
    public void Slider_follows_the_pointer_and_tells_real_changes_only()
    {
        var slider = Box("s", width: 400).Add<Slider>();
        slider.Handle = Box("handle", width: 40, parent: slider.SceneObject).Rect;
        slider.WholeNumbers = true;
        slider.SetRange(0, 8);
        slider.Changed += v => Log.Add($"{v}");
        slider.Value = 4.2f;
        // Eight steps share a width of 400, so one takes at most 50 and the drag by 101 covers
        // two, from 4 to 6. Frames that stay on the same whole number report nothing.
        Rig.Drag(slider.Handle!, new(101, 0), frames: 20);
        Logged("4 5 6");
        // This lands 10 from the left end, where the value is 0.
        Rig.Click(TestRig.PointOf(slider) - new Vector2(190, 0));
        Logged("0");
        slider.Value = 8;
        // The new maximum cuts the value from 8 to 5, which counts as a change, and the handle
        // stays at the right end.
        slider.SetRange(0, 5);
        Logged("8 5");
        Assert.Equal(1, slider.Handle!.AnchorMin.X);
    }

    [Fact]
    public void Bound_calls_of_a_copy_reach_the_copy()
    {
        var button = Box("b").Add<Button>();
        // The static lambda cannot capture the button. It gets its target as an argument, which
        // for a clone must be the clone: its tag makes the log read "b2".
        button.Calls.Bind(button, static b => Log.Add(b.Name + b.SceneObject.Tag));
        var copy = Life.Clone(button, Screen.Transform);
        copy.SceneObject.Tag = "2";
        Rig.Click(copy);
        Logged("b2");
    }

    sealed class Shown : Button
    {
        protected override void OnState(ControlState state, bool instant) => Log.Add(state.ToString());
    }
}
