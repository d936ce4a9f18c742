/*
 * Drives an amount control, made of a slider, a text field and two step buttons, with simulated
 * clicks and keys. The constructor builds it with the value 5 and the maximum 40 and collects what
 * its Changed event reports in _told. The tests compare that list with the value and the text on
 * display. Dispose fails a test if the rig has collected errors.
 */
using Tarvenor.Engine.Testing;
using Tarvenor.Ui.Framework.Kit;

namespace Tarvenor.Client.Tests.Ui.Kit;

public sealed class AmountTests : IDisposable
{
    readonly TestRig _rig = new();
    readonly List<long> _told = [];
    readonly AmountPart _amount;

    public AmountTests()
    {
        var canvas = new SceneObject("Canvas", rect: true);
        canvas.Add<Canvas>();
        canvas.Add<Raycaster>();
        _amount = canvas.Column().Amount(5, 40);
        _amount.Changed += _told.Add;
        _rig.Step(2);
    }

    public void Dispose()
    {
        Assert.Empty(_rig.Errors);
        _rig.Dispose();
    }

    /// <summary>
    /// From 5 the clicks give 6, 5 and 4, 999 is cut to 40, and the slider sets 17. The emptied
    /// field goes back to 17 without a report, so _told ends with a single 17.
    /// </summary>
    [Fact]
    public void Steps_slider_and_typed_numbers_agree()
    {
        _rig.Click(_amount.More);
        _rig.Click(_amount.Less);
        _rig.Click(_amount.Less);
        Type("999");
        Assert.Equal((40, 40, "40", false), (_amount.Value, _amount.Slider!.Control.Value, _amount.Field.Text, _amount.More.Control.Interactable));
        _amount.Slider.Control.Value = 17;
        Type("");
        Assert.Equal([6, 5, 4, 40, 17], _told);
        Assert.Equal("17", _amount.Field.Text);
    }

    /// <summary>
    /// SetRange must not correct the text during editing, neither 2, which is below 5, nor 27,
    /// which is above 20. Enter then cuts 27 to 20.
    /// </summary>
    [Fact]
    public void Digits_stay_while_the_range_changes_and_are_limited_at_the_end()
    {
        _rig.Click(_amount.Field);
        _amount.Field.SelectAll();
        foreach (string digit in new[] { "2", "7" })
        {
            _rig.Type(digit);
            _amount.SetRange(5, 20);            // as screens do every second
        }
        Assert.Equal("27", _amount.Field.Text);
        _rig.Key(Key.Enter);
        Assert.Equal((20, "20"), (_amount.Value, _amount.Field.Text));
    }

    /// <summary>
    /// Typing reports 27 before Enter is pressed. Escape has to report the old 5 again, or
    /// listeners would keep 27.
    /// </summary>
    [Fact]
    public void A_price_beside_it_is_right_before_the_player_clicks_it()
    {
        _rig.Click(_amount.Field);
        _amount.Field.SelectAll();
        _rig.Type("2");
        _rig.Type("7");
        Assert.Equal((27, "27"), (_told[^1], _amount.Field.Text));
        _rig.Key(Key.Escape);
        Assert.Equal((5, "5"), (_told[^1], _amount.Field.Text));
    }

    /// <summary>The range is 0 to 40, and 5 was chosen before.</summary>
    [Theory]
    [InlineData("27", "27", true)]
    [InlineData("007", "7", true)]
    [InlineData("999", "40", false)]
    [InlineData("", "5", false)]
    [InlineData("-3", "0", false)]
    public void Enter_confirms_the_typed_number_but_shows_a_corrected_one_first(string typed, string shown, bool confirms)
    {
        List<long> confirmed = [];
        _amount.ConfirmWith(() => confirmed.Add(_amount.Value));
        Type(typed);
        Assert.Equal((shown, confirms ? 1 : 0), (_amount.Field.Text, confirmed.Count));
        _rig.Step(40);
        // After a correction this is the second Enter: 999 became 40 at the first one, and now 40
        // is confirmed.
        _rig.Key(Key.Enter);
        Assert.Equal(long.Parse(shown), confirmed[^1]);
    }

    [Fact]
    public void A_smaller_range_takes_the_value_along_without_a_word()
    {
        _amount.SetRange(1, 3);
        Assert.Equal((3, "3"), (_amount.Value, _amount.Field.Text));
        _amount.SetRange(0, 0);
        Assert.Equal((0, false, false), (_amount.Value, _amount.Less.Control.Interactable, _amount.More.Control.Interactable));
        Assert.Empty(_told);
    }

    /// <summary>
    /// Selects the old text first, because typed digits would otherwise join it. Enter ends the
    /// editing, which is when the field corrects its text.
    /// </summary>
    void Type(string text)
    {
        _rig.Click(_amount.Field);
        _amount.Field.SelectAll();
        if (text != "") _rig.Type(text);
        else _rig.Key(Key.Delete);
        _rig.Key(Key.Enter);
    }
}
