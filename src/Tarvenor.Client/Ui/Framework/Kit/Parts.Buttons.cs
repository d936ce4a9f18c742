namespace Tarvenor.Ui.Framework.Kit;

/// <summary>Buttons.</summary>
public static partial class Parts
{
    const float ButtonSide = 16;

    /// <param name="price">Shown beside the caption, or below it in a tall button.</param>
    /// <param name="glyph">A coloured icon that replaces the sign, such as "resource/m_ankh".</param>
    public static ButtonPart Button(this SceneObject parent, ButtonKind kind, string caption, Sign? sign = null,
        string? price = null, float height = Theme.Button, string glyph = "") =>
        parent.Button<Button>(kind, caption, sign, price, height, glyph);

    /// <summary>A button whose control is a `TControl`.</summary>
    public static ButtonPart Button<TControl>(this SceneObject parent, ButtonKind kind, string caption, Sign? sign = null,
        string? price = null, float height = Theme.Button, string glyph = "")
        where TControl : Selectable, new()
    {
        var part = parent.PressFace<TControl>(kind, caption == "" ? "Button" : caption, height);
        var content = part.Content.SceneObject;
        bool twoLines = price != null && height >= Theme.Row72;
        if (twoLines)
        {
            content.Add<VerticalLayout>(l => (l.ChildAlign, l.FillsBreadth) = (Align.MiddleCenter, false));
            part.Caption = content.Text(caption, Theme.Value, Align.MiddleCenter, "Caption");
            content = content.Line(Theme.Tight, align: Align.MiddleCenter, name: "Second line");
        }
        else
        {
            content.Add<HorizontalLayout>(l =>
            {
                l.Spacing = Theme.Tight;
                l.ChildAlign = Align.MiddleCenter;
                l.FillsBreadth = false;
            });
            if (price != null) part.Caption = content.Text(caption, Theme.Value, Align.MiddleCenter, "Caption");
        }
        if (sign is { } picture) part.Sign = content.Sign(picture, Color.White);
        if (glyph != "") part.Picture = content.Glyph(glyph, Theme.Sign);
        if (price != null) part.Price = content.Text(price, Theme.Value, Align.MiddleCenter, "Price");
        else part.Caption = content.Caption(caption, height);
        part.Paint();
        return part;
    }

    /// <summary>A caption that does not fit in one line, even with the smallest font size, goes on in a second one.</summary>
    static Text Caption(this SceneObject content, string words, float height)
    {
        var text = content.Text(words, Theme.Value, Align.MiddleCenter, "Caption");
        float twoLines = 2 * Theme.Strong.Line;
        if (height < twoLines) return text;
        text.Wrap = true;
        text.LineSpacing = Theme.Strong.LineSpacing;
        text.SceneObject.Sized(height: twoLines);
        return text;
    }

    /// <summary>A square button with a sign instead of a caption. Its name should show as a tooltip.</summary>
    public static ButtonPart Tool(this SceneObject parent, Sign sign, ButtonKind kind = ButtonKind.DarkBlue) => parent.Tool<Button>(sign, kind);

    public static ButtonPart Tool<TControl>(this SceneObject parent, Sign sign, ButtonKind kind = ButtonKind.DarkBlue) where TControl : Selectable, new()
    {
        var part = parent.PressFace<TControl>(kind, sign.ToString(), Theme.Tool);
        part.SceneObject.Sized(Theme.Tool, Theme.Tool);
        part.Frame.Padding = default;
        part.Content.SceneObject.Add<HorizontalLayout>(l => (l.ChildAlign, l.FillsBreadth) = (Align.MiddleCenter, false));
        part.Sign = part.Content.SceneObject.Sign(sign, Color.White);
        part.Paint();
        return part;
    }

    /// <summary>A counter badge that overlaps the parent's upper right corner.</summary>
    public static BadgePart Badge(this SceneObject on, int count = 0)
    {
        const float height = 32, beyondSide = 12, beyondTop = 8;
        var badge = on.Box("Badge").Free();
        badge.Get<LayoutElement>()!.MinWidth = height;
        badge.Rect!.Hang(Vector2.One, Vector2.One, Vector2.One, new(beyondSide, beyondTop), new(height));
        badge.Plate(Looks.Badge);
        badge.Add<HorizontalLayout>(l => (l.Padding, l.ChildAlign) = (new(8, 8, 0, 0), Align.MiddleCenter));
        badge.Add<SizeFitter>(f => f.Vertical = SizeFit.Free);
        var number = badge.Text("", Theme.Strong.In(Color.White), Align.MiddleCenter, "Number");
        return badge.Add<BadgePart>(p => (p.Number, p.Count) = (number, count));
    }

    /// <summary>A short text on a coloured plate across the foot of an icon, such as "Full".</summary>
    /// <param name="centre">The tag's centre, measured from the middle of the parent's left edge.</param>
    /// <param name="icon">The icon's width. Long words shrink, so that they do not cover what stands beside it.</param>
    public static Text FootTag(this SceneObject on, string words, Color color, Vector2 centre, float icon = float.PositiveInfinity)
    {
        const float height = 24, side = 6, smallest = 15;
        var tag = on.Box("Tag").Free();
        tag.Rect!.Hang(new(0, 0.5f), new(0, 0.5f), new(0.5f), centre, new(height));
        tag.Plate(new Look(Looks.Fill(12, color), Looks.Edge(12, 1.5f, Theme.Night900)));
        tag.Add<HorizontalLayout>(l => (l.Padding, l.ChildAlign) = (new(side, side, 0, 0), Align.MiddleCenter));
        tag.Add<SizeFitter>(f => f.Vertical = SizeFit.Free);
        var text = tag.Text(words, Theme.Strong.In(Theme.Night900), Align.MiddleCenter, "Words");
        (text.BestFit, text.MinSize) = (true, smallest);
        text.SceneObject.Add<WidthLimit>(l => l.Most = icon + 2 * (Theme.Tight - side));
        return text;
    }

    /// <summary>Creates the face and the control that all kinds of buttons share.</summary>
    static ButtonPart PressFace<TControl>(this SceneObject parent, ButtonKind kind, string name, float height) where TControl : Selectable, new()
    {
        var button = parent.Box(name).Sized(height: height);
        var face = button.Plate(ButtonLooks.Of(kind, ControlState.Normal), stopsPointer: true);
        var frame = button.Add<HorizontalLayout>(l => (l.Padding, l.ChildAlign) = (new(ButtonSide, ButtonSide, 0, 0), Align.MiddleCenter));
        var content = button.Box("Content").Add<CanvasGroup>(g => g.BlocksPointer = false);
        content.Add<LayoutElement>(e => e.MinWidth = 0);
        var dots = MakeDots(button, kind);
        button.Add<TControl>();
        return button.Add<ButtonPart>(p =>
        {
            p.Kind = kind;
            p.Face = face;
            p.Frame = frame;
            p.Content = content;
            p.Dots = dots;
        });
    }

    /// <summary>The busy indicator: three dots in the middle of the button.</summary>
    static SceneObject MakeDots(SceneObject button, ButtonKind kind)
    {
        const float apart = 20, small = 10, large = 14;
        var dots = button.Box("Dots").Free();
        for (int i = -1; i <= 1; i++)
        {
            var dot = dots.Box("Dot");
            dot.Rect!.Hang(new(0.5f), new(0.5f), new(0.5f), new(i * apart, 0), new(i == 0 ? large : small));
            dot.Plate(i == 0 ? Looks.LargeDot : Looks.Dot).Color = Theme.Caption(kind).Faded(i == 0 ? 1 : 0.59f);
        }
        dots.SetActive(false);
        return dots;
    }
}
