/*
 * Builds list rows and what goes into or between them: cost and stat lines, section headings, bars
 * and loading placeholders. Row is the base: the clickable row adds a control to it, Price and
 * Time reach it through Cost and differ only in how they make the picture, and Loading fills one
 * with ghosts. Pieces that may change later are stored in a part inside the Add callback.
 * Single-line texts may shrink by default, so numbers that must stay readable are passed to
 * KeepWidth after they are made.
 */
namespace Tarvenor.Ui.Framework.Kit;

/// <summary>Rows, sections and progress bars.</summary>
public static partial class Parts
{
    /// <summary>A list row with a horizontal layout. Icons in it should be 16 units smaller than its height.</summary>
    public static RowPart Row(this SceneObject parent, float height = Theme.Row88, string name = "Row")
    {
        var row = parent.Line(padding: new(Theme.Tight, Theme.Gap, Theme.Tight, Theme.Tight), name: name).Sized(height: height);
        var face = row.Plate(Looks.Row, stopsPointer: true);
        // The strip is placed outside the row's layout and stays hidden until something activates
        // its object.
        var strip = row.Box("Mark").Free().Plate(Looks.Row);
        strip.SceneObject.SetActive(false);
        return row.Add<RowPart>(p =>
        {
            p.Face = face;
            p.Strip = strip;
            p.Content = row.Get<HorizontalLayout>()!;
        });
    }

    /// <summary>A clickable row.</summary>
    public static RowPart Row<TControl>(this SceneObject parent, float height = Theme.Row88, string name = "Row") where TControl : Selectable, new()
    {
        var row = parent.Row(height, name);
        row.SceneObject.Add<TControl>();
        return row;
    }

    /// <summary>A cost row. `CostPart.Show` fills it and marks what is missing.</summary>
    public static CostPart Price(this SceneObject parent, string icon, string name) =>
        parent.Cost(name, row => row.Icon(icon, 40));

    /// <summary>
    /// The clock is smaller than the icon in Price, so it is centred in a box of the same 40 units.
    /// That keeps the names in line when both kinds of row are stacked.
    /// </summary>
    public static CostPart Time(this SceneObject parent, string name) => parent.Cost(name, row =>
    {
        const float room = 40, clock = 32;
        return row.Line(align: Align.MiddleCenter, name: "Clock").Sized(room, room).Sign(Framework.Sign.Clock, Theme.Gold400, clock);
    });

    /// <summary>A row with a name and a value, meant to be stacked without gaps.</summary>
    public static StatPart Stat(this SceneObject parent, string name, string value, string? icon = null)
    {
        const float height = 48, thread = 1.5f, picture = 32, arrow = 20;
        var line = parent.Line(12, new(Theme.Tight, Theme.Tight, 0, 0), name: name).Sized(height: height);
        var rule = line.Box("Thread").Free();
        // The line spans the row's lower edge and lies inside its height, so it separates stacked
        // rows without adding to them.
        rule.Rect!.Hang(Vector2.Zero, new(1, 0), new(0.5f, 0), Vector2.Zero, new(0, thread));
        rule.Plate(Looks.Thread);
        var image = icon != null ? line.Glyph(icon, picture) : null;
        var label = line.Text(name, Theme.Body.In(Theme.Sand300), name: "Name");
        label.SceneObject.Flexible();
        var now = line.Text(value, Theme.Value, Align.MiddleRight, "Value");
        var way = line.Sign(Framework.Sign.Next, Theme.Positive, arrow);
        var change = line.Text("", Theme.Value, Align.MiddleRight, "Change");
        // The label keeps its minimum of 0, so a narrow row shortens the name before the numbers.
        KeepWidth(now, change);
        var stat = line.Add<StatPart>(p =>
        {
            p.Label = label;
            p.Picture = image;
            p.Value = now;
            p.Arrow = way;
            p.Change = change;
        });
        stat.Show(value);
        return stat;
    }

    /// <param name="right">A small text at the end of the rule. A space keeps the place for a text that comes later.</param>
    public static SectionPart Section(this SceneObject parent, string title, string right = "")
    {
        // The heading looks 32 units high, but takes less, so that only half the usual gap follows it.
        const float height = 32 - Theme.Tight, gem = 16, thickness = 2;
        var line = parent.Line(Theme.Tight, new(0, 0, Theme.Tight, 0), name: title).Sized(height: height);
        line.Sign(Framework.Sign.Gem, Theme.Gold400, gem);
        var heading = line.Text(title, Theme.Heading, name: "Title");
        // With no width of its own but a claim to the free width, the rule fills what the title
        // and the right text leave over.
        var rule = line.Box("Line").Sized(0, thickness).Flexible();
        rule.Plate(Looks.SectionLine);
        // For an empty string no text is made, and SectionPart.Right is null.
        var end = right != "" ? line.Text(right, Theme.Small, Align.MiddleRight, "Right") : null;
        if (end != null) KeepWidth(end);
        return line.Add<SectionPart>(p => (p.Title, p.Right) = (heading, end));
    }

    /// <param name="caption">Only a bar that is not thin has room for a caption.</param>
    public static BarPart Bar(this SceneObject parent, float value, Color color, string caption = "", bool thin = false)
    {
        const float high = 32, low = 16, edge = 3;
        var bar = parent.Box("Bar").Sized(height: thin ? low : high);
        bar.Plate(thin ? Looks.ThinTrough : Looks.Trough);
        // The inset leaves the trough visible around the fill: a bar of 32 units has 26 left for
        // it, a thin one of 16 has 10.
        var room = bar.Box("Room");
        room.Rect!.Stretch(edge, edge, edge, edge);
        var more = room.Box("Added");
        more.Plate(Looks.BarMore(thin));
        var fill = room.Box("Fill");
        fill.Plate(Looks.BarFill(color, thin));
        // A thin bar has neither shine nor caption: both fields of its BarPart are null, and a
        // caption passed along with `thin` is dropped.
        var shine = thin ? null : MakeShine(fill);
        var text = thin ? null : bar.Text(caption, Theme.Strong, Align.MiddleCenter, "Caption");
        if (text != null)
        {
            text.SceneObject.Rect!.Stretch(Theme.Gap, 0, Theme.Gap, 0);
            (text.Outline, text.OutlineColor) = (2, Theme.Night900);
        }
        return bar.Add<BarPart>(p =>
        {
            p.Fill = fill.Rect!;
            p.More = more.Rect!;
            p.Shine = shine;
            p.Caption = text;
            p.Value = value;
        });
    }

    /// <summary>A placeholder for a row that is still loading.</summary>
    public static SceneObject Loading(this SceneObject parent, float height = Theme.Row72)
    {
        const float line = 16, name = 240, second = 400;
        var row = parent.Row(height, "Loading");
        row.Closed = true;
        row.SceneObject.Box("Picture").Sized(height - Theme.Gap, height - Theme.Gap).Plate(Looks.Ghost);
        var lines = row.SceneObject.Column(Theme.Tight).Flexible();
        // Otherwise the column would stretch both ghosts to its own width, and they would lose
        // their different lengths.
        lines.Get<VerticalLayout>()!.FillsBreadth = false;
        foreach (float width in new[] { name, second })
        {
            var ghost = lines.Box("Text").Sized(width, line);
            ghost.Get<LayoutElement>()!.MinWidth = 0;
            ghost.Plate(Looks.Ghost);
        }
        return row.SceneObject;
    }

    /// <summary>
    /// Lays out a picture, the name, a struck-through amount, and the value with the shortage below
    /// it. The picture comes as a function because it must be the row's first child, and the row is
    /// only created in here.
    /// </summary>
    static CostPart Cost(this SceneObject parent, string name, Func<SceneObject, Image> makePicture)
    {
        var row = parent.Row(Theme.Row56, name);
        var o = row.SceneObject;
        row.Content.Spacing = 12;
        // The value and the shortage stand one above the other and need the row's full height; the
        // column's gap of -6 also moves them closer together.
        row.Content.Padding = row.Content.Padding with { Top = 0, Bottom = 0 };
        var picture = makePicture(o);
        var label = o.Text(name, Theme.Body.In(Theme.Sand300), name: "Name");
        label.SceneObject.Flexible().Add<GiveWay>();
        var before = o.Text("", Theme.Label, Align.MiddleRight, "Before");
        Strike(before);
        var amounts = o.Column(-6, name: "Amounts");
        var value = amounts.Text("", Theme.Value, Align.MiddleRight, "Value");
        var shortage = amounts.Text("", Theme.Small.In(Theme.Negative), Align.MiddleRight, "Shortage");
        shortage.SceneObject.SetActive(false);
        KeepWidth(before, value, shortage);
        return o.Add<CostPart>(p =>
        {
            p.Row = row;
            p.Picture = picture;
            p.Label = label;
            p.Before = before;
            p.Value = value;
            p.Shortage = shortage;
        });
    }

    /// <summary>
    /// The line is a child of the text's own object and anchored to its left and right edges, so it
    /// follows the text's width and sticks out by 2 units at each end.
    /// </summary>
    static void Strike(Text text)
    {
        const float thickness = 2, beyond = 2;
        var line = text.SceneObject.Box("Line").Free();
        line.Rect!.Hang(new(0, 0.5f), new(1, 0.5f), new(0.5f), new(0, -1), new(2 * beyond, thickness));
        line.Plate(Looks.Plain(Theme.Mist400));
    }

    /// <summary>
    /// Anchored across the top of the fill, the shine follows its width and stays 8 units short of
    /// either end: a fill of 100 units gets a shine of 84.
    /// </summary>
    static SceneObject MakeShine(SceneObject fill)
    {
        var shine = fill.Box("Shine");
        shine.Rect!.Hang(new(0, 1), Vector2.One, new(0.5f, 1), new(0, -2), new(-16, 4));
        shine.Plate(Looks.Shine);
        return shine;
    }

    /// <summary>Keeps the texts from shrinking when the row is short of space.</summary>
    static void KeepWidth(params Text[] texts)
    {
        // Text sets the minimum to 0, which lets a line shrink. The -1 replaces that, so this has
        // to run after Text.
        foreach (var text in texts) text.Get<LayoutElement>()!.MinWidth = -1;
    }
}
