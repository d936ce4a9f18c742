using Tarvenor.Engine.Testing;

namespace Tarvenor.Engine.Tests.Ui;

public sealed class ControlTests : UiTest
{
    [Fact]
    public void States_follow_pointer_keyboard_and_the_groups_around()
    {
        var group = Box("group", width: 500, height: 500);
        var button = Box("b", parent: group).Add<Shown>();
        button.Clicked += () => Log.Add("click");
        Rig.Press(button);
        Rig.MoveTo(new Vector2(5, 5));
        Rig.Release();
        Logged("Normal Highlighted Pressed Highlighted Normal");
        group.Add<CanvasGroup>().Interactable = false;
        Rig.Click(button);
        Logged("Disabled");
        group.Get<CanvasGroup>()!.Interactable = true;
        button.Interactable = false;
        Rig.Click(button);
        button.Interactable = true;
        Logged("Highlighted Disabled Highlighted");
    }

    [Fact]
    public void Enter_presses_the_default_button_of_a_window_once_the_player_has_seen_it()
    {
        var behind = Named("behind", Screen);
        var field = Box("field").Add<InputField>();
        field.MultiLine = true;             // so that Enter would change its text
        var window = Box("window", width: 900, height: 900);
        Button ok = Named("ok", window, x: -200), other = Named("other", window, x: 200);
        ok.IsDefault = true;
        foreach (Action select in new[] { behind.Select, () => field.Offer() })
        {
            window.SetActive(false);
            select();
            window.SetActive(true);
            Rig.Step(2);
            Rig.Key(Key.Enter);             // may be meant for what was there before
            Logged("");
            Rig.Step(40);
            Rig.Key(Key.Enter);
            Logged("ok");
        }
        other.Select();
        Rig.Key(Key.Enter);
        Logged("other");
        field.Activate();
        Rig.Type("Hel");
        Rig.Key(Key.Enter);
        Logged("");

        Button Named(string name, SceneObject parent, float x = 0)
        {
            var button = Box(name, x, parent: parent).Add<Button>();
            button.Clicked += () => Log.Add(name);
            return button;
        }
    }

    [Fact]
    public void Tab_leads_to_the_last_choice_after_its_neighbours()
    {
        SceneObject foot = Box("foot"), other = Box("other", x: 300);
        List<Button> buttons = [];
        foreach (var (parent, x) in new[] { (foot, 0), (foot, 50), (foot, 100), (other, 0) }) buttons.Add(Box("b", x, width: 40, parent: parent).Add<Button>());
        buttons[0].IsLastChoice = true;
        Rig.Step();
        List<int> order = [];
        for (int i = 0; i < buttons.Count; i++)
        {
            Rig.Key(Key.Tab);
            order.Add(buttons.FindIndex(button => button.IsSelected));
        }
        Assert.Equal([1, 2, 0, 3], order);
    }

    [Fact]
    public void Tab_goes_round_what_can_be_reached_and_enter_presses_it()
    {
        var first = Named("1", 0);
        Named("2", 200).Interactable = false;
        Named("3", 400);
        var covered = Named("4", 600);
        Box("cover", x: 100);
        Box("bar", x: 200, y: 200).Add<Scrollbar>();        // has no use for keys
        Rig.Step();
        Rig.Key(Key.Tab);
        Rig.Key(Key.Enter);
        Rig.Key(Key.Tab);
        Rig.Key(Key.Space);
        Rig.Key(Key.Tab);
        Rig.Key(Key.Enter);
        Rig.Key(Key.Tab, shift: true);
        Rig.Key(Key.Enter);
        Logged("1 3 1 3");
        Assert.False(Input.KeyDown(Key.Enter));             // a consumed key is not visible to other code
        EventSystem.Current!.Selected = covered.SceneObject;
        Rig.Key(Key.Enter);
        Logged("");
        Assert.True(Input.KeyDown(Key.Enter));
        Rig.Click(first);
        Rig.Key(Key.Enter);                                 // a click must not be repeated by accident
        Logged("1");

        Button Named(string name, float x)
        {
            var button = Box(name, x: x - 500).Add<Button>();
            button.Clicked += () => Log.Add(name);
            return button;
        }
    }

    /// <summary>To the control that the player has used there, or to the first one if the page is new to him.</summary>
    [Fact]
    public void Tab_leads_to_the_page_that_takes_the_place_of_another()
    {
        Box("bar", y: 300).Add<Button>();
        var panel = Box("panel", width: 400);
        SceneObject list = Box("list", width: 400, parent: panel), page = Box("page", width: 400, parent: panel);
        Box("1", x: -100, parent: list).Add<Button>();
        var second = Box("2", x: 100, parent: list).Add<Button>();
        var train = Box("train", parent: page).Add<Button>();
        Show(list);
        Rig.Click(second);
        Show(page);
        Rig.Key(Key.Tab);
        Assert.True(train.IsSelected);
        Show(list);
        Rig.Key(Key.Tab);
        Assert.True(second.IsSelected);
        Rig.Click(new Vector2(960, 580));           // beside the buttons
        Rig.Key(Key.Tab);
        Assert.True(second.IsSelected);

        void Show(SceneObject shown)
        {
            foreach (var part in new[] { list, page }) part.SetActive(part == shown);
            Rig.Step();
        }
    }

    [Fact]
    public void Toggles_of_a_group_switch_each_other_off()
    {
        var group = Screen.Add<ToggleGroup>();
        Toggle a = Make("a", -200), b = Make("b", 200);
        Rig.Click(a);
        Rig.Click(b);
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
        var slider = Box("s").Add<Slider>(s => s.WholeNumbers = true);
        slider.SetRange(min, max);
        slider.Value = value;
        Assert.Equal(expected, slider.Value);
    }

    [Fact]
    public void Slider_follows_pointer_and_keys_and_tells_real_changes_only()
    {
        var slider = Box("s", width: 400).Add<Slider>();
        slider.Handle = Box("handle", width: 40, parent: slider.SceneObject).Rect;
        slider.WholeNumbers = true;
        slider.SetRange(0, 8);
        slider.Changed += v => Log.Add($"{v}");
        slider.Value = 4.2f;
        Rig.Drag(slider.Handle!, new(101, 0), frames: 20);
        Logged("4 5 6");
        Rig.Click(TestRig.PointOf(slider) - new Vector2(190, 0));
        Logged("0");
        slider.Select();
        Rig.Key(Key.Right);
        Rig.Key(Key.End);
        slider.SetRange(0, 5);
        Logged("1 8 5");
        Assert.Equal(1, slider.Handle!.AnchorMin.X);
    }

    [Fact]
    public void Bound_calls_of_a_copy_reach_the_copy()
    {
        var button = Box("b").Add<Button>();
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
