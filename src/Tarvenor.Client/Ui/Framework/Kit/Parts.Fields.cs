/*
 * Builds the controls that the player sets or types into. The methods first create the visible
 * pieces as child objects, then add the control and usually a part component that receives those
 * pieces. Input, Words, TextArea and NumberField all pass through the generic Input, which shares
 * its frame, Field, with Drop. Amount and Stepper arrange the same kinds of buttons and number
 * field and leave the wiring to AddAmount. In a horizontal line the order of creation is also the
 * order on the screen, so moving a call moves its control.
 */
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Widgets.Fields;

namespace Tarvenor.Ui.Framework.Kit;

/// <summary>Input fields, toggles, sliders and menus.</summary>
public static partial class Parts
{
    /// <summary>
    /// The left and right padding that `Field` and `MenuLine` share.
    /// </summary>
    const float FieldSide = 16;

    /// <summary>A segmented control of two to five choices. The toggles join their group in this order.</summary>
    public static SegmentsPart Segments(this SceneObject parent, int chosen, params string[] names)
    {
        const float edge = 4;
        var box = parent.Box("Segments").Sized(height: Theme.Button);
        box.Plate(Looks.Segments);
        box.Add<HorizontalLayout>(l => l.Padding = new(edge));
        var group = box.Add<ToggleGroup>();
        var part = box.Add<SegmentsPart>();
        // `chosen` is an index into `names`. An index outside of it, such as -1, creates all
        // toggles switched off.
        for (int i = 0; i < names.Length; i++)
        {
            // `Share` sets the preferred width to 0, so a long caption does not make its segment
            // wider than the others.
            var segment = box.Box(names[i]).Share();
            segment.Add<EmptyGraphic>();
            var pick = segment.Box("Pick").Plate(Looks.Picked);
            var caption = segment.Text(names[i], Theme.Value, Align.MiddleCenter, "Caption");
            caption.SceneObject.Rect!.Stretch(Theme.Tight, 0, Theme.Tight, 0);
            part.Choices.Add(AddChoice(segment, group, pick, caption, Theme.Sand300, on: i == chosen));
        }
        return part;
    }

    /// <summary>A line with a switch at its end. The whole line can be clicked.</summary>
    public static Toggle Toggle(this SceneObject parent, string caption, bool on = false)
    {
        const float width = 72, height = 40;
        var line = parent.Line(name: caption).Sized(height: height);
        line.Add<EmptyGraphic>();
        var text = line.Text(caption, Theme.Body, name: "Caption");
        // The caption takes all free width and so pushes the track to the end of the line.
        text.SceneObject.Flexible();
        var track = line.Box("Track").Sized(width, height).Plate(Looks.SwitchOff);
        var knob = track.SceneObject.Box("Knob").Plate(Looks.SwitchKnob);
        var toggle = line.Add<Toggle>(t => t.SetSilently(on));
        line.Add<ClickSound>();
        line.Add<SwitchPart>(p =>
        {
            p.Track = track;
            p.Knob = knob;
            p.Caption = text;
        }).Show(ControlState.Normal, instant: true);
        return toggle;
    }

    /// <summary>A check box with its caption. The whole line can be clicked.</summary>
    public static Toggle Check(this SceneObject parent, string caption, bool on = false)
    {
        const float size = 32, edge = 2;
        var line = parent.Line(name: caption).Sized(height: 40);
        line.Add<EmptyGraphic>();
        var face = line.Box("Box").Sized(size, size).Plate(Looks.CheckOff);
        var tick = face.SceneObject.Sign(Framework.Sign.Check, Color.White);
        // The tick is inset by 2 on each side and measures 28 by 28 in the box of 32.
        tick.SceneObject.Rect!.Stretch(edge, edge, edge, edge);
        var text = line.Text(caption, Theme.Body, name: "Caption");
        text.SceneObject.Flexible();
        var toggle = line.Add<Toggle>(t => t.SetSilently(on));
        line.Add<ClickSound>();
        line.Add<CheckPart>(p =>
        {
            p.Face = face;
            p.Tick = tick;
            p.Caption = text;
        }).Show(ControlState.Normal, instant: true);
        return toggle;
    }

    /// <summary>
    /// The slider for callers that need no control type of their own.
    /// </summary>
    public static SliderPart Slider(this SceneObject parent, float value = 0) => parent.Slider<Slider>(value);

    /// <summary>A slider whose control is a `TControl`.</summary>
    public static SliderPart Slider<TControl>(this SceneObject parent, float value = 0) where TControl : Slider, new()
    {
        // The fill is as high as the track without its rim: 16 - 2 * 3 = 10. Change these three
        // together.
        const float height = 40, track = 16, fill = 10, edge = 3;
        var slider = parent.Box("Slider").Sized(height: height);
        // `Sized` has just added the layout element, but without a width it sets no minimum. Zero
        // lets the slider shrink in a narrow line.
        slider.Get<LayoutElement>()!.MinWidth = 0;
        slider.Add<EmptyGraphic>();
        slider.Box("Track").Across(track, 0).Plate(Looks.Track);
        // Inset like the knob's way, so that a position along it matches the centre of the knob.
        // The mark on it starts hidden and is handed to the `SliderPart` below.
        var way = slider.Box("Way").Across(fill, height / 2);
        var tooMuch = way.Box("Too much");
        tooMuch.Plate(Looks.TooMuch);
        tooMuch.SetActive(false);
        var done = slider.Box("Fill way").Across(fill, edge).Box("Fill");
        // The inset is half the knob's width, which keeps the knob inside the slider at both ends.
        // In a slider 300 wide its centre moves from 20 to 280.
        var knobWay = slider.Box("Knob way").Across(height, height / 2);
        var knob = knobWay.Box("Knob");
        knob.Rect!.Hang(Vector2.Zero, new(0, 1), new(0.5f), Vector2.Zero, new(height, 0));
        var (fillFace, knobFace) = (done.Plate(Looks.TrackFill), knob.Plate(Looks.Knob));
        // The value comes last, when the control already has its fill and its knob.
        slider.Add<TControl>(s =>
        {
            s.Fill = done.Rect;
            s.Handle = knob.Rect;
            s.Value = value;
        });
        return slider.Add<SliderPart>(p =>
        {
            p.Fill = fillFace;
            p.Knob = knobFace;
            p.TooMuch = tooMuch.Rect!;
        });
    }

    /// <summary>An amount selector with slider, minus and plus buttons, and an input field.</summary>
    public static AmountPart Amount(this SceneObject parent, long value, long most, long affordable = long.MaxValue)
    {
        const float number = 152;
        var line = parent.Line(name: "Amount").Sized(height: Theme.Button);
        var less = line.Tool(Framework.Sign.Minus);
        var slider = line.Slider();
        slider.SceneObject.Flexible();
        var more = line.Tool(Framework.Sign.Plus);
        // The number field is created while the arguments are evaluated, after the plus button,
        // and therefore stands at the end of the line.
        return line.AddAmount(slider, less, more, line.NumberField(number), value, most, affordable);
    }

    /// <summary>An amount selector without the slider.</summary>
    public static AmountPart Stepper(this SceneObject parent, long value, long most)
    {
        var line = parent.Line(Theme.Tight, name: "Stepper").Sized(height: Theme.Button);
        var less = line.Tool(Framework.Sign.Minus);
        // The width of 0 is only a start. `Sized` also sets the flexible width to 0, so `Flexible`
        // has to come after it to give the field the free space.
        var field = line.NumberField(0);
        field.SceneObject.Flexible();
        // The plus button is created here, after the field, so that it stands to the right of it.
        // There is no slider, and `long.MaxValue` means that no price limits the amount.
        return line.AddAmount(null, less, line.Tool(Framework.Sign.Plus), field, value, most, long.MaxValue);
    }

    /// <summary>A single-line input field.</summary>
    /// <param name="hint">The placeholder that is shown while the field is empty.</param>
    public static InputField Input(this SceneObject parent, string hint = "", Sign? sign = null) => parent.Input<InputField>(hint, sign);

    /// <summary>A field for words that the player writes in peace and that others read. They cannot become markup, and Escape does not erase them.</summary>
    public static InputField Words(this SceneObject parent, string hint = "")
    {
        var field = parent.Input<SafeInputField>(hint, sign: null);
        field.Add<UiInputFieldTextOnBackPreserver>();
        return field;
    }

    /// <summary>
    /// The base of all text fields. The text and the hint fill the same room, so the hint stands
    /// where the typed text will begin. `TField` decides how the field behaves, while its look
    /// stays the same.
    /// </summary>
    static InputField Input<TField>(this SceneObject parent, string hint, Sign? sign) where TField : InputField, new()
    {
        var field = parent.Field(Looks.Field, Looks.FieldFocused, "Input");
        if (sign is { } picture) field.Sign(picture, Theme.Mist400, Theme.SmallSign);
        // With a preferred width of 0 the room takes what the sign leaves free, and a long text
        // cannot widen the field. The mask cuts the text, which does not wrap and may overflow its
        // own rectangle.
        var room = field.Box("Text room").Sized(0, Theme.Body.Line).Flexible();
        room.Add<RectMask>();
        var label = room.FillingText(Theme.Body, "Text");
        var shown = room.FillingText(Theme.Body.In(Theme.Mist400), "Hint");
        shown.Value = hint;
        return field.Add<TField>(f =>
        {
            f.Label = label;
            f.Hint = shown.SceneObject;
            f.CursorColor = Theme.Turquoise400;
        });
    }

    /// <summary>`Words` of several lines. The field takes the free height of its column; `Sized` gives it a fixed one.</summary>
    /// <param name="mostLines">How often the player can begin a new line; 0 is no limit.</param>
    public static InputField TextArea(this SceneObject parent, string hint = "", int mostLines = 0)
    {
        var field = parent.Words(hint);
        if (mostLines > 0) field.Add<UiInputFieldLineLimit>(limit => (limit.m_input, limit.m_lineLimit) = (field, mostLines));
        field.MultiLine = true;
        // The frame from `Field` has no padding above and below, because a single line is centred
        // in it. Several lines need some on all sides.
        field.SceneObject.Flexible(height: 1).Get<HorizontalLayout>()!.Padding = new(Theme.Gap);
        // The label's parent is the text room, which `Input` made one line high. It has to grow
        // with the field, or the mask would hide all lines but one.
        field.Label!.Transform.Parent!.SceneObject.Flexible(height: 1);
        field.Label.Align = Align.UpperLeft;
        field.Hint!.Get<Text>()!.Align = Align.UpperLeft;
        return field;
    }

    /// <summary>A dropdown whose list opens below it.</summary>
    public static Dropdown Drop(this SceneObject parent, params string[] options)
    {
        // Five rows and the padding above and below them.
        const float most = 5 * Theme.Row56 + 2 * Theme.Tight;
        var field = parent.Field(Looks.Drop, Looks.DropFocused, "Drop");
        var label = field.Text("", Theme.Body, name: "Value");
        label.SceneObject.Flexible();
        field.Sign(Framework.Sign.Down, Theme.Gold400, Theme.SmallSign);
        // The list is a child of the field's horizontal line and would take up room in it without
        // `Free`. It hangs from the field's lower edge, as wide as the field, with a small gap
        // between.
        var list = field.Box("List").Free();
        list.Rect!.Hang(Vector2.Zero, new(1, 0), new(0.5f, 1), new(0, -Theme.Tight), new(0, most));
        list.Plate(Looks.Menu, stopsPointer: true);
        list.Add<VerticalLayout>(l => l.Padding = new(Theme.Tight));
        list.Add<SizeFitter>(f => f.Horizontal = SizeFit.Free);
        // The pattern for the entries of the list. Without a sign, its caption is the only text in
        // the line, so the search below finds the right one.
        var item = list.MenuLine<DropdownItem>("", null);
        var caption = item.GetInChildren<Text>(inactive: true);
        item.Get<DropdownItem>()!.Label = caption;
        list.SetActive(false);
        var drop = field.Add<Dropdown>(d =>
        {
            d.Label = label;
            d.Template = list;
            d.Item = item.Get<DropdownItem>();
        });
        // The options come last, when the dropdown has its label, template and item.
        drop.SetOptions(options);
        return drop;
    }

    /// <summary>A context menu, drawn above everything else.</summary>
    public static SceneObject Menu(this SceneObject parent, params (string Caption, Sign? Sign)[] entries)
    {
        // Without a gap the lines touch, so the pointer is over one of them all the way down.
        var menu = parent.Column(0, new(Theme.Tight), "Menu");
        menu.Plate(Looks.Menu, stopsPointer: true);
        foreach (var (caption, sign) in entries) menu.MenuLine<Button>(caption, sign);
        return menu;
    }

    /// <summary>
    /// One line of a menu, with a `Button` in a context menu and a `DropdownItem` in a dropdown.
    /// The object is named after its caption, or "Item" if that is empty.
    /// </summary>
    static SceneObject MenuLine<TControl>(this SceneObject menu, string caption, Sign? sign) where TControl : Selectable, new()
    {
        var line = menu.Line(padding: new(FieldSide, FieldSide, 0, 0), name: caption == "" ? "Item" : caption).Sized(height: Theme.Row56);
        line.Add<EmptyGraphic>();
        // `Free` takes the highlight out of the layout, so it fills the whole line behind the sign
        // and the caption.
        var pick = line.Box("Pick").Free().Plate(Looks.MenuPick);
        pick.SceneObject.SetActive(false);
        var picture = sign is { } wanted ? line.Sign(wanted, Theme.Sand300, Theme.SmallSign) : null;
        line.Text(caption, Theme.Body, name: "Caption").SceneObject.Flexible();
        line.Add<TControl>();
        line.Add<MenuLinePart>(p => (p.Pick, p.Sign) = (pick.SceneObject, picture));
        return line;
    }

    /// <summary>
    /// The frame of text fields and dropdowns: a horizontal line that can shrink to any width. It
    /// starts with the normal look, and the `FieldPart` holds both looks.
    /// </summary>
    static SceneObject Field(this SceneObject parent, Look normal, Look focused, string name)
    {
        var field = parent.Line(Theme.Tight, new(FieldSide, FieldSide, 0, 0), name: name).Sized(height: Theme.Button);
        field.Get<LayoutElement>()!.MinWidth = 0;
        var face = field.Plate(normal, stopsPointer: true);
        field.Add<FieldPart>(p =>
        {
            p.Face = face;
            p.Normal = normal;
            p.Focused = focused;
        });
        return field;
    }

    static InputField NumberField(this SceneObject parent, float width)
    {
        // Twelve digits reach 999,999,999,999, which fits easily into the `long` of an amount.
        const int longest = 12;
        var field = parent.Input();
        field.SceneObject.Sized(width: width);
        field.ContentType = ContentType.IntegerNumber;
        field.CharacterLimit = longest;
        Dress(field.Label!, "", Theme.Value, Align.MiddleCenter);
        return field;
    }

    /// <summary>
    /// Connects the pieces of an amount selector; `slider` is null for a `Stepper`. The range from
    /// 0 to `most` is set before the value, so that the value meets its own range and not a default
    /// one.
    /// </summary>
    static AmountPart AddAmount(this SceneObject line, SliderPart? slider, ButtonPart less,
        ButtonPart more, InputField field, long value, long most, long affordable)
    {
        var amount = line.Add<AmountPart>(p =>
        {
            p.Slider = slider;
            p.Less = less;
            p.More = more;
            p.Field = field;
        });
        amount.SetRange(0, most, affordable);
        amount.SetSilently(value);
        return amount;
    }

    static Toggle AddChoice(SceneObject o, ToggleGroup group, Plate pick, Text caption, Color off, bool on)
    {
        // The toggle gets its state before its group, so it joins already on or off.
        var toggle = o.Add<Toggle>(t =>
        {
            t.SetSilently(on);
            t.Group = group;
        });
        o.Add<ClickSound>();
        o.Add<ChoicePart>(p =>
        {
            p.Pick = pick;
            p.Caption = caption;
            p.Off = off;
        }).Show(ControlState.Normal, instant: true);
        return toggle;
    }

    /// <summary>A text that may overflow its rectangle, as it does in an input field.</summary>
    static Text FillingText(this SceneObject room, TextKind kind, string name)
    {
        var text = room.Box(name).Add<Text>(t => Dress(t, "", kind, Align.MiddleLeft));
        (text.Wrap, text.Overflow) = (false, TextOverflow.Show);
        return text;
    }

    /// <summary>A horizontal band through the vertical centre of the parent.</summary>
    static SceneObject Across(this SceneObject o, float height, float side)
    {
        // The anchors span the parent's full width at half its height, and the negative size takes
        // `side` off both ends. In a parent 300 wide, a side of 20 leaves 260.
        o.Rect!.Hang(new(0, 0.5f), new(1, 0.5f), new(0.5f), Vector2.Zero, new(-2 * side, height));
        return o;
    }
}
