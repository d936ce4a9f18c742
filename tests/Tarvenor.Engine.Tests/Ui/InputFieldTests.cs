/*
 * Drives input fields with simulated keys, typed text and pointer moves, and checks the resulting
 * text, the focus and the order of the callbacks. A test builds its fields with a helper at the
 * end of the class, gives one the focus through Activate, Offer or a click, and then sends input
 * through Rig. Where the order of events matters, Listen writes the callbacks to the shared Log,
 * and Logged compares that log and leaves it empty for the next comparison. Pointer tests turn a
 * character index into a screen position with At, so they depend on the current layout of the
 * label.
 */
namespace Tarvenor.Engine.Tests.Ui;

public sealed class InputFieldTests : UiTest
{
    /// <summary>
    /// Offers its field whenever it is enabled. Field has to be set by then, which holds in the
    /// test below because the component is added to an inactive view.
    /// </summary>
    sealed class Opening : Component
    {
        public InputField Field = null!;

        protected override void OnEnabled() => Field.Offer();
    }

    /// <summary>Keys are written as names, with "^" for Control and "+" for Shift; "|" is the cursor, and "[ ]" a selection that ends at the cursor.</summary>
    [Theory]
    [InlineData("abc", "Left Backspace", "a|c")]
    [InlineData("abc", "Home Delete", "|bc")]
    [InlineData("one two, six", "^Left ^Left", "one two|, six")]
    [InlineData("one two", "Home ^Right", "one |two")]
    [InlineData("one two", "^Backspace", "one |")]
    [InlineData("one two", "+^Left Delete", "one |")]
    [InlineData("one two", "^A ^X ^V ^V", "one twoone two|")]
    [InlineData("a👍🏽é", "Left Left Backspace", "|👍🏽é")]              // several code units, but one character each
    [InlineData("abc", "+Home Right Left", "ab|c")]
    public void Keys_edit(string text, string keys, string expected)
    {
        // Activate puts the cursor at the end of the text. For "abc" with "Left Backspace" it goes
        // from 3 to 2, Backspace removes the b, and the typed "_" gives "a_c", which equals "a|c"
        // with its mark replaced.
        var field = Field();
        field.Text = text;
        field.Activate();
        // Shift is recognised only by a leading "+", so a key with both modifiers must be written
        // "+^Left" and not "^+Left".
        foreach (string key in keys.Split(' '))
            Rig.Key(Enum.Parse<Key>(key.Trim('^', '+')), shift: key.StartsWith('+'), control: key.Contains('^'));
        int cursor = expected.IndexOf('|');
        // The cursor is not read from the field. A typed letter shows where it is, and would also
        // overwrite a selection left by mistake.
        Rig.Type("_");
        Assert.Equal(expected.Replace('|', '_'), field.Text);
        Assert.True(cursor >= 0);
    }

    /// <summary>
    /// A limit of 0 lets everything in. Line breaks and tabs become spaces, with "\r\n" counting as
    /// one. A number keeps a minus only at its front, so "-1,5-" loses the comma and the last
    /// minus. The limit counts code units: "ab" and a thumb need 2 + 2 = 4, so with a limit of 3
    /// the whole thumb stays out.
    /// </summary>
    [Theory]
    [InlineData(ContentType.Standard, 0, "a\tb\r\nc", "a b c")]
    [InlineData(ContentType.IntegerNumber, 0, "-1,5-", "-15")]
    [InlineData(ContentType.Standard, 3, "ab👍", "ab")]                     // half of a surrogate pair is not a character
    [InlineData(ContentType.Standard, 4, "ab👍c", "ab👍")]
    public void Only_what_fits_comes_in(ContentType type, int limit, string typed, string expected)
    {
        var field = Field();
        (field.ContentType, field.CharacterLimit) = (type, limit);
        field.Activate();
        Rig.Type(typed);
        Assert.Equal(expected, field.Text);
    }

    [Fact]
    public void Validator_changes_and_refuses_letters()
    {
        var field = Field();
        // The validator returns the character to insert, and '\0' refuses it: 'a' becomes 'A', '1'
        // is dropped and 'b' becomes 'B'.
        field.Validator = static (_, _, c) => char.IsLetter(c) ? char.ToUpperInvariant(c) : '\0';
        field.Activate();
        Rig.Type("a1b");
        Assert.Equal("AB", field.Text);
    }

    [Fact]
    public void Enter_ends_escape_takes_back_and_code_ends_nothing()
    {
        var field = Field();
        // Has to come before the text is set, because the first expected entry is the change to
        // "abc". The silent change to "abcd" leaves no entry.
        Listen(field);
        field.Text = "abc";
        field.SetSilently("abcd");
        Rig.Click(field);
        Rig.Type("e");
        Rig.Key(Key.Enter);
        Logged("changed:abc changed:abcde ended:abcde:False submitted:abcde");
        // No click is needed here: after Enter the field still takes letters, and the first one
        // begins a new round of editing.
        Rig.Type("x");
        // Escape goes back to "abcde", the text at the start of this round, and not to the "abc"
        // set at first. The field keeps this key press for itself, so Input does not report it.
        Rig.Key(Key.Escape);
        Assert.False(Input.KeyDown(Key.Escape));
        Logged("changed:abcdex changed:abcde ended:abcde:True");
        // Nothing is being edited any more, so this press passes through to the rest of the game.
        Rig.Key(Key.Escape);
        Assert.True(Input.KeyDown(Key.Escape));
    }

    [Fact]
    public void Enter_leaves_a_field_that_confirms_nothing()
    {
        // Listen is not called, so Submitted has no handler. Enter then takes the focus away,
        // while in the test above, with handlers attached, the field goes on taking letters.
        var field = Field();
        Rig.Click(field);
        Rig.Type("a");
        Rig.Key(Key.Enter);
        Assert.False(field.Focused);
    }

    [Fact]
    public void Enter_does_not_confirm_what_a_window_offers_before_the_player_has_seen_it()
    {
        var field = Field();
        Listen(field);
        field.Offer();
        // This press comes directly after Offer and must end and submit nothing. The same key
        // counts once 40 steps have passed.
        Rig.Key(Key.Enter);
        Logged("");
        Rig.Step(40);
        Rig.Key(Key.Enter);
        Logged("ended::False submitted:");
    }

    [Fact]
    public void A_refused_text_is_replaced_also_after_a_second_enter()
    {
        var field = Field();
        Listen(field);
        field.Text = "taken";
        field.Offer();
        Rig.Step(40);
        Rig.Key(Key.Enter);
        // The text is still selected as a whole after Enter, so the letters replace it. With a
        // bare cursor at the end the result would be "takennew".
        Rig.Type("new");
        Assert.Equal("new", field.Text);
    }

    [Fact]
    public void Tab_goes_round_the_fields_that_a_click_would_reach()
    {
        // The four fields lie in one row from left to right. The second is closed, and the fourth
        // lies under the cover, which is created later at the same place. That leaves the first
        // and the third for Tab.
        InputField first = At(0), closed = At(200), third = At(600), covered = At(800);
        closed.Interactable = false;
        Box("button", x: -100, width: 50).Add<Button>();
        Box("cover", x: 300);
        Rig.Step();
        // With nothing selected Tab starts at the first field, then goes to the third and round to
        // the first again. Shift and Tab go round the other way. The button in between is skipped.
        foreach (var (back, field) in new[] { (false, first), (false, third), (false, first), (true, third) })
        {
            Rig.Key(Key.Tab, shift: back);
            Assert.Same(field, EventSystem.Current!.Selected);
        }
        // Code can still activate the covered field. Tab then goes on from its place at the right
        // end and comes round to the first.
        covered.Activate();
        Rig.Key(Key.Tab);
        Assert.Same(first, EventSystem.Current!.Selected);

        InputField At(float x) => Box("field", x: x - 500).Add<InputField>();
    }

    [Fact]
    public void Only_what_is_typed_at_the_end_of_a_full_field_goes_into_the_next_one()
    {
        InputField first = Field(), next = Field();
        (first.CharacterLimit, first.Text, first.Next, next.Text) = (3, "304", next, "54");
        first.Activate();
        // With the cursor between "30" and "4" the field is full, but the letter is not typed at
        // its end, so it is dropped and neither text changes.
        Rig.Key(Key.Left);
        Rig.Type("1");
        Assert.Equal(("304", "54"), (first.Text, next.Text));
        Rig.Key(Key.End);
        // At the end the letter moves on to the next field and replaces the "54" there instead of
        // being added to it.
        Rig.Type("1");
        Assert.Equal(("304", "1"), (first.Text, next.Text));
    }

    [Fact]
    public void Field_that_is_closed_while_the_player_is_writing_takes_no_more_letters()
    {
        var field = Field();
        field.Activate();
        Rig.Type("a");
        field.Interactable = false;
        Rig.Type("b");
        Assert.Equal((false, "a"), (field.Focused, field.Text));
    }

    [Fact]
    public void Enter_and_escape_belong_to_the_window_in_front_and_letters_to_the_field_behind_it()
    {
        var field = Field();
        field.MultiLine = true;             // so that Enter would change its text
        field.Activate();
        Rig.Type("H");
        var window = Box("window", width: 900, height: 900);
        var ok = Box("ok", parent: window).Add<Button>();
        ok.IsDefault = true;
        ok.Clicked += () => Log.Add("ok");
        // Two steps are too few for the new window to accept Enter. The press is lost to both
        // sides: ok is not clicked and the field gets no line break.
        Rig.Step(2);
        Rig.Key(Key.Enter);                 // may be meant for what was there before
        Rig.Type("e");
        Logged("");
        Rig.Step(40);
        Rig.Key(Key.Enter);
        Logged("ok");
        Assert.False(Input.KeyDown(Key.Enter));
        Rig.Type("l");
        // Pressing a button of the window does not end the editing behind it, so the next letter
        // still arrives.
        Rig.Click(ok);
        Rig.Type("l");
        // The window has no use for Escape, so the press stays visible to Input, and the field
        // behind neither takes it nor stops editing.
        Rig.Key(Key.Escape);
        Assert.True(Input.KeyDown(Key.Escape));
        Rig.Type("o");
        Assert.Equal("Hello", field.Text);
        window.SetActive(false);
        Rig.Click(new Vector2(10, 10));
        Assert.False(field.Focused);
    }

    [Fact]
    public void Field_ends_before_the_next_control_hears_of_the_press()
    {
        var field = Field();
        Listen(field);
        var button = Box("b", x: 500).Add<Button>();
        button.Clicked += () => Log.Add("click");
        Rig.Click(field);
        Rig.Key(Key.A);
        // A field with the focus hides letter keys from Input, so that writing does not also steer
        // the game.
        Assert.False(Input.KeyHeld(Key.A));
        // The log must show the end before the click, so a handler of the button already finds the
        // editing finished.
        Rig.Click(button);
        Logged("ended::False click");
        Rig.Click(field);
        // Switching the object off also ends the editing, and it does not count as cancelled.
        field.SceneObject.SetActive(false);
        Logged("ended::False");
    }

    [Fact]
    public void Pointer_places_the_cursor_and_selects()
    {
        var field = Field();
        field.Text = "one two";
        // Index 5 is the place between "t" and "w", so the mark gives "one t_wo".
        Rig.Click(At(field, 5));
        Rig.Type("_");
        Assert.Equal("one t_wo", field.Text);
        // Keeps the click before and the double click after it from counting as one series.
        Rig.Step(60);
        Rig.DoubleClick(At(field, 1));
        Rig.Type("1");
        Assert.Equal("1 t_wo", field.Text);
        Rig.Step(60);
        // Dragging from 2 to 6 in "1 t_wo" selects "t_wo", and the typed letter replaces it, which
        // gives "1 2".
        Rig.Press(At(field, 2));
        Rig.MoveTo(At(field, 6));
        Rig.Release();
        Rig.Type("2");
        Assert.Equal("1 2", field.Text);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_click_on_a_number_lets_the_player_replace_it(bool hasKeys)
    {
        var field = Field();
        (field.ContentType, field.CharacterLimit, field.Text) = (ContentType.IntegerNumber, 4, "517");
        if (hasKeys) field.Offer();
        // The pointer moves by one digit between press and release. If that selected just the "1",
        // typing would give "5427", which also fits the limit of 4. The whole number has to be
        // selected, whether or not the field had the focus before.
        Rig.Press(At(field, 2));
        Rig.MoveTo(At(field, 1));
        Rig.Release();
        Rig.Type("42");
        Assert.Equal("42", field.Text);
        Rig.Step(60);
        Rig.DoubleClick(At(field, 1));
        Rig.Type("63");
        Assert.Equal("63", field.Text);
        // Later keys work as usual: the cursor goes from 2 to 1 and the digit lands between "6"
        // and "3".
        Rig.Key(Key.Left);
        Rig.Type("0");
        Assert.Equal("603", field.Text);
    }

    [Fact]
    public void The_first_click_on_an_offered_text_lets_the_player_replace_it()
    {
        var field = Field();
        field.Text = "one two";
        field.Offer();
        Rig.Click(new Vector2(10, 10));     // beside it, as on another field
        // The offer outlasts the click beside the field, so this first click selects the whole
        // text instead of placing the cursor at 5. The later click at 2 places it as usual.
        Rig.Click(At(field, 5));
        Rig.Type("three");
        Rig.Step(60);
        Rig.Click(At(field, 2));
        Rig.Type("_");
        Assert.Equal("th_ree", field.Text);
    }

    [Fact]
    public void A_view_that_opens_with_a_field_lets_the_player_write_or_leave_at_once()
    {
        var view = Box("view", width: 400);
        view.SetActive(false);
        var field = Field(view);
        field.Text = "old";
        view.Add<Opening>(opening => opening.Field = field);
        // The second round starts with "new" in the field, so a text that is not offered again
        // would end as "newnew".
        for (int i = 0; i < 2; i++)
        {
            view.SetActive(true);
            Rig.Type("new");
            Assert.Equal(("new", true), (field.Text, field.Focused));
            view.SetActive(false);
        }
        view.SetActive(true);
        // Nothing has been typed since the view opened, so Escape leaves the field and is still
        // reported by Input, where the view can use it to close.
        Rig.Key(Key.Escape);
        Assert.Equal((true, false), (Input.KeyDown(Key.Escape), field.Focused));
    }

    [Fact]
    public void Long_text_slides_below_the_cursor()
    {
        var field = Field();
        field.Activate();
        Rig.Type(new string('m', 100));
        var label = field.Label!.SceneObject.Rect!;
        // The exact distance depends on the width of the letters, so only a range is checked.
        Assert.InRange(label.AnchoredPosition.X, -3000, -1000);
        Rig.Key(Key.Home);
        Assert.Equal(0, label.AnchoredPosition.X);
        Rig.Key(Key.End);
        // The end of editing brings the start of the text back into sight, although the cursor was
        // at its end.
        field.EndEditing();
        Assert.Equal(0, label.AnchoredPosition.X);
    }

    [Fact]
    public void Text_of_a_field_that_gets_its_width_later_is_visible()
    {
        var field = Field();
        var room = field.SceneObject.Rect!;
        // Without any width the cursor cannot fit, so the label may slide away. The position must
        // be worked out again once there is room.
        room.SizeDelta = new(0, 50);
        field.Text = "abc";
        field.Activate();
        room.SizeDelta = new(400, 50);
        Rig.Step();
        Assert.Equal(0, field.Label!.SceneObject.Rect!.AnchoredPosition.X);
    }

    [Fact]
    public void Lines_are_crossed_up_and_down()
    {
        var field = Field();
        field.MultiLine = true;
        field.Activate();
        Rig.Type("nnnn");
        Rig.Key(Key.Enter);
        Rig.Type("nn");
        // The cursor keeps its horizontal place, two letters in. The lines consist of the same
        // letter, so equal distances are equal counts. Home later goes to the start of the second
        // line and not of the text.
        Rig.Key(Key.Up);
        Rig.Type("1");
        Rig.Key(Key.Down);
        Rig.Key(Key.Home);
        Rig.Type("2");
        Assert.Equal("nn1nn\n2nn", field.Text);
    }

    [Fact]
    public void Password_and_composed_text_are_shown_but_not_said()
    {
        var field = Field();
        // Gives Tab a second field to go to, without which the check further down would prove
        // nothing.
        Field();
        field.ContentType = ContentType.Password;
        field.Activate();
        Rig.Type("secret");
        Rig.Key(Key.A, control: true);
        Rig.Key(Key.C, control: true);
        Assert.Equal(("••••••", ""), (field.Label!.Value, Device.ReadText()));
        field.ContentType = ContentType.Standard;
        Rig.Key(Key.End);
        // Composed letters appear in the label but are not part of Text until they are typed.
        Input.Feed(new(WindowEventKind.Composing, Text: "ni"));
        Rig.Step();
        Assert.Equal(("secretni", "secret"), (field.Label.Value, field.Text));
        Rig.Key(Key.Tab);                   // chooses a word, not the other field
        Rig.Type("你");
        Assert.Equal("secret你", field.Text);
    }

    [Fact]
    public void Function_keys_reach_the_game_past_a_field()
    {
        Field().Activate();
        Rig.Key(Key.F1);
        Assert.True(Input.KeyDown(Key.F1));
        Rig.Key(Key.A);
        Assert.False(Input.KeyDown(Key.A));
    }

    /// <summary>
    /// Builds a field of 400 × 50 with a label that fills it. The label is no pointer target, so
    /// that presses reach the field itself.
    /// </summary>
    InputField Field(SceneObject? parent = null)
    {
        var o = Box("field", width: 400, height: 50, parent: parent);
        var label = Box("label", parent: o);
        label.Rect!.Stretch();
        var text = label.Add<Text>(t => t.PointerTarget = false);
        return o.Add<InputField>(f => f.Label = text);
    }

    /// <summary>Returns the position between two characters.</summary>
    static Vector2 At(InputField field, int index)
    {
        var label = field.Label!;
        var place = label.Layout.Characters[index].Cursor;
        return Rects.WorldToScreen(label.Transform.ToWorld(new(place.X, place.Y - 5, 0)), null);
    }

    /// <summary>
    /// Cancelled is read while Ended is being raised, so each entry holds the value that a handler
    /// would see. Call this before the first change that should be logged.
    /// </summary>
    static void Listen(InputField field)
    {
        field.Changed += t => Log.Add("changed:" + t);
        field.Submitted += t => Log.Add("submitted:" + t);
        field.Ended += t => Log.Add($"ended:{t}:{field.Cancelled}");
    }
}
