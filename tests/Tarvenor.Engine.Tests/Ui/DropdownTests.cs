/*
 * Tests a dropdown that the constructor puts together from a label, a list as template and one
 * item in it. The tests open it with the simulated pointer, then look at the items, the place of
 * the list and what closes it. Changes of the value and clicks on other controls go to the shared
 * Log.
 */
namespace Tarvenor.Engine.Tests.Ui;

public sealed class DropdownTests : UiTest
{
    readonly Dropdown _drop;

    public DropdownTests()
    {
        var o = Box("drop", width: 200, height: 50);
        var label = Box("label", parent: o);
        var list = Box("list", width: 200, height: 150, y: -100, parent: o);
        list.Add<VerticalLayout>();
        var item = Box("item", width: 200, height: 50, parent: list);
        item.Add<DropdownItem>(i => i.Label = item.Add<Text>());
        // The template is switched off before the dropdown gets it, so it does not show while the
        // dropdown is closed.
        list.SetActive(false);
        _drop = o.Add<Dropdown>(d =>
        {
            d.Template = list;
            d.Item = item.Get<DropdownItem>();
            // The label lies on top of the dropdown and must let presses through to it.
            d.Label = label.Add<Text>(t => t.PointerTarget = false);
        });
        _drop.SetOptions(["red", "green", "blue"]);
        // Subscribed after the options are set, so that the log begins with the user's choice.
        _drop.Changed += v => Log.Add($"{v}");
    }

    [Fact]
    public void Opens_takes_a_choice_and_closes()
    {
        Rig.Click(_drop);
        Assert.True(_drop.IsOpen);
        var items = new List<DropdownItem>();
        _drop.GetAllInChildren(items);
        Assert.Equal("red green blue", string.Join(' ', items.Select(i => i.Label!.Value)));
        Rig.Click(items[2]);
        Assert.Equal((2, "blue", false), (_drop.Value, _drop.Label!.Value, _drop.IsOpen));
        Logged("2");
        // The chosen index 2 no longer exists, so the label has to fall back to an option that
        // does.
        _drop.SetOptions(["red"]);
        Assert.Equal("red", _drop.Label.Value);
    }

    [Theory]
    [InlineData(0, 150)]
    [InlineData(-400, 150)]         // opens upwards
    [InlineData(-100, 700)]         // too long for either side
    public void Its_list_stays_on_the_screen(float y, float height)
    {
        _drop.SceneObject.Rect!.AnchoredPosition = new(0, y);
        _drop.Template!.Rect!.SizeDelta = new(200, height);
        _drop.Template.Rect.AnchoredPosition = new(0, -25 - height / 2);
        Rig.Click(_drop);
        // Reaches the open list as the parent of the first item found.
        var list = _drop.GetInChildren<DropdownItem>()!.Transform.Parent!.SceneObject.Rect!;
        float foot = list.ToWorld(new(list.Rect.Min, 0)).Y, head = list.ToWorld(new(list.Rect.Max, 0)).Y;
        Assert.True(foot >= -540 && head <= 540, $"{foot} to {head}");
    }

    [Fact]
    public void Press_elsewhere_only_closes_it()
    {
        var button = Box("b", x: 500).Add<Button>();
        button.Clicked += () => Log.Add("click");
        Rig.Click(_drop);
        Rig.Click(button);
        Assert.False(_drop.IsOpen);
        // The click that closes the list is used up by that and does not reach the button beneath
        // the pointer.
        Logged("");
    }

    [Fact]
    public void Escape_closes_it_and_nothing_else()
    {
        Rig.Click(_drop);
        Rig.Key(Key.Escape);
        // The dropdown takes the key for itself, so other code does not see it in that frame. With
        // the list closed, the next press comes through.
        Assert.False(_drop.IsOpen || Input.KeyDown(Key.Escape));
        Rig.Key(Key.Escape);
        Assert.True(Input.KeyDown(Key.Escape));
    }
}
