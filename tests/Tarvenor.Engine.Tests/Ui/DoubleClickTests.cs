/*
 * Tests which presses form a series, and which clicks are dropped because something else has just
 * appeared under the pointer. The buttons made by Button stand at the same place unless a test
 * moves them, so a later one covers an earlier one. Each logs its caption as it reads at the
 * moment of the click, so the log tells what the user really hit. Waiting times are given in
 * frames, 60 to a second.
 */
namespace Tarvenor.Engine.Tests.Ui;

public sealed class DoubleClickTests : UiTest
{
    [Theory]
    [InlineData(1 / 60f, 12, 0, 2)]
    [InlineData(1 / 60f, 40, 0, 1)]
    [InlineData(1 / 60f, 12, 20, 1)]
    [InlineData(0.8f, 2, 0, 2)]             // the first click has caused a long frame
    public void A_press_soon_after_the_last_and_at_its_place_is_a_second_one(float frameSeconds, int frames, float pixels, int clicks)
    {
        var counter = new ClickCounter();
        Assert.Equal(1, counter.Press(Vector2.Zero));
        for (int i = 0; i < frames; i++) counter.Advance(frameSeconds);
        Assert.Equal(clicks, counter.Press(new(pixels, 0)));
    }

    [Theory]
    [InlineData("nothing", "use use use")]
    [InlineData("caption", "use")]
    [InlineData("control", "use")]
    public void Further_clicks_of_a_series_reach_only_an_unchanged_control(string changes, string clicked)
    {
        var use = Button("use", out var caption);
        // This handler comes after the one that logs, so the first click is logged as "use" before
        // the caption changes or a new button covers it. The second and third click then meet
        // something changed and are dropped.
        use.Clicked += () =>
        {
            if (changes == "caption") caption.Value = "buy";
            if (changes == "control") Button("buy", out _);
        };
        Rig.DoubleClick(use);
        Rig.Press(Testing.TestRig.PointOf(use), clicks: 3);
        Rig.Release();
        Logged(clicked);
    }

    [Fact]
    public void A_change_while_the_second_press_is_held_drops_it_but_a_later_click_counts()
    {
        var use = Button("use", out var caption);
        Rig.Click(use);
        Rig.Press(Testing.TestRig.PointOf(use), clicks: 2);
        caption.Value = "buy";
        Rig.Release();
        Logged("use");
        // Two thirds of a second later the new caption counts as known, and the click is accepted.
        Rig.Step(40);
        Rig.Click(use);
        Logged("buy");
    }

    /// <summary>
    /// A caption that differs in its digits alone, or a new button with the same words, is no
    /// change that matters. Other words or another control drop a click that comes 10 frames later,
    /// while after 10 + 36 frames it counts.
    /// </summary>
    [Theory]
    [InlineData("nothing", 0, "use")]
    [InlineData("number", 0, "use2")]
    [InlineData("caption", 0, "")]
    [InlineData("row", 0, "use")]
    [InlineData("control", 0, "")]
    [InlineData("control", 0.6, "buy")]
    public void A_click_just_after_its_target_has_changed_is_not_meant_for_it(string changes, double seconds, string clicked)
    {
        var use = Button("use", out var caption);
        // The pointer rests here before the change, so the change happens beneath it and the user
        // has not aimed at the new control.
        Rig.MoveTo(use);
        Rig.Step(10);
        if (changes == "number") caption.Value = "use2";
        if (changes == "caption") caption.Value = "buy";
        if (changes == "row") Button("use", out _);
        if (changes == "control") Button("buy", out _);
        Rig.Step(10 + (int)(seconds * 60));
        Rig.Click(use);
        Logged(clicked);
    }

    [Fact]
    public void Who_moves_to_a_new_control_or_turns_the_wheel_need_not_wait()
    {
        var use = Button("use", out _);
        Rig.MoveTo(use);
        Rig.Step(10);
        var buy = Button("buy", out _);
        buy.SceneObject.Rect!.AnchoredPosition = new(100, 0);
        // The pointer has to travel to this new button, which shows that the click is meant for
        // it.
        Rig.Click(buy);
        Rig.Step(10);
        Rig.Wheel(buy, 1);
        Rig.Step(20);
        // The new button covers "buy" under a resting pointer, and the click comes just 5 frames
        // later. It is accepted because the wheel was turned here shortly before.
        Button("sell", out _).SceneObject.Rect!.AnchoredPosition = new(100, 0);
        Rig.Step(5);
        Rig.Click(buy);
        Logged("buy sell");
    }

    [Theory]
    [InlineData(0, "next")]
    [InlineData(300, "next buy")]
    public void After_clicks_in_a_row_a_new_control_takes_one_later_but_only_at_the_same_place(int away, string clicked)
    {
        var next = Button("next", out _);
        // The marker tells that this button is clicked many times in a row, so its place stays
        // guarded for longer.
        next.Add<Browsed>();
        Rig.Click(next);
        next.SceneObject.SetActive(false);
        var place = Testing.TestRig.PointOf(next) + new Vector2(away, 0);
        Rig.MoveTo(place);
        Rig.Step(10);
        Button("buy", out _).SceneObject.Rect!.AnchoredPosition += new Vector2(away, 0);
        // 50 frames would be enough after a usual change. Where "next" was clicked, the new button
        // must still refuse the click, but 300 pixels away it takes it.
        Rig.Step(50);
        Rig.Click(place);
        Logged(clicked);
    }

    Button Button(string words, out Text caption)
    {
        var box = Box(words);
        // A lambda cannot capture an out parameter, so a local variable holds the text for the
        // handler.
        var text = caption = new SceneObject("caption", box, rect: true).Add<Text>(t => t.Value = words);
        var button = box.Add<Button>();
        button.Clicked += () => Log.Add(text.Value);
        return button;
    }

    sealed class Browsed : Component, IClickedInARow;
}
