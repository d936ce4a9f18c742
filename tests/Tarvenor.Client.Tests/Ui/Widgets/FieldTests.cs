/*
 * Checks text fields and the copying of held texts by playing the user's input: clicks, typing,
 * keys and long presses. The shared field serves the number test; the others build what they need
 * on the same canvas. What counts is the text a field shows and the value or event behind it, as
 * the two can differ.
 */
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Widgets.Fields;

namespace Tarvenor.Client.Tests.Ui.Widgets;

public sealed class FieldTests : IDisposable
{
    readonly WidgetRig _rig = new();
    readonly InputField _field;

    public FieldTests()
    {
        _field = _rig.Canvas.Input();
        _rig.Rig.Step();
    }

    public void Dispose() => _rig.Dispose();

    [Fact]
    public void Large_numbers_survive_a_visit()
    {
        var heard = new List<int>();
        var number = _field.Add<UiIntInputFieldPrettier>(n => n.m_input = _field);
        number.OnInputChanged += heard.Add;
        number.SetValue(1_234_567, forcePretty: false);
        Assert.Equal("1.23M", _field.Text);
        _rig.Rig.Click(_field);
        // Focus swaps the short form for the full digits. Enter must then read 1,234,567 from
        // them; reading "1.23M" would lose the last digits.
        Assert.Equal("1234567", _field.Text);
        _rig.Rig.Key(Key.Enter);
        Assert.Equal(("1.23M", 1_234_567), (_field.Text, number.GetValue()));
        _rig.Rig.Click(_field);
        // Typing replaces the number that was there, so the result is 123,456 and not a longer
        // number.
        _rig.Rig.Type("123456");
        _rig.Rig.Key(Key.Enter);
        Assert.Equal(("123,456", 123_456), (_field.Text, number.GetValue()));
        // The same value may be reported twice in a row, so listeners must cope with repeats.
        Assert.Equal([1_234_567, 123_456, 123_456], heard);
        _rig.Rig.Click(_field);
        _rig.Rig.Key(Key.Backspace);
        // Escape discards the deletion and brings back the last accepted number with its
        // separators.
        _rig.Rig.Key(Key.Escape);
        Assert.Equal(("123,456", 123_456), (_field.Text, number.GetValue()));
    }

    [Theory]
    [InlineData("", "abc")]
    [InlineData("<d", "abc‹d")]
    public void Words_stay_when_the_player_goes_back_and_are_no_markup(string typed, string left)
    {
        var field = _rig.Canvas.Words();
        field.Text = "abc";
        _rig.Rig.Step();
        _rig.Rig.Click(field);
        _rig.Rig.Type(typed);
        _rig.Rig.Key(Key.Escape);
        Assert.Equal(left, field.Text);
    }

    [Theory]
    [InlineData(0.2f, 1)]
    [InlineData(2f, 0)]
    public void Holding_a_name_in_a_row_does_not_click_the_row(float seconds, int clicks)
    {
        int clicked = 0;
        var row = _rig.Canvas.Row<Button>(Tarvenor.Ui.Framework.Theme.Row72, "Row").SceneObject;
        row.Get<Button>()!.Clicked += () => clicked++;
        var name = row.Text("Neferu", Tarvenor.Ui.Framework.Theme.Body);
        name.Add<UiCopyTextToClipboard>(c => c.m_text = name);
        _rig.Rig.Press(name);
        // The press is spread over four frames, of 0.05 s or 0.5 s. The short one passes through
        // the name and clicks the row; the long one belongs to the copying and must not reach the
        // row.
        _rig.Rig.Step(4, seconds / 4);
        _rig.Rig.Release();
        Assert.Equal(clicks, clicked);
    }

    [Fact]
    public void Held_texts_are_copied_once_and_confirmed()
    {
        var label = _rig.Canvas.Text("Neferu", Tarvenor.Ui.Framework.Theme.Body);
        label.Add<UiCopyTextToClipboard>(c => c.m_text = label);
        _rig.Rig.Press(label);
        _rig.Rig.Step(60);
        Assert.NotEqual("Neferu", Device.ReadText());
        _rig.Rig.Step(60);
        Assert.Equal("Neferu", Device.ReadText());
        Assert.Equal(2, _rig.Rig.VisibleTexts().Count);
        // The label is still held during these 180 frames. Just the label remains at the end, so
        // the confirmation has gone and no second copy has brought up a new one.
        _rig.Rig.Step(180);
        Assert.Equal(["Neferu"], _rig.Rig.VisibleTexts());
    }
}
