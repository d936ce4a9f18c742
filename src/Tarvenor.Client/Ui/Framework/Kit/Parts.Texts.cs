namespace Tarvenor.Ui.Framework.Kit;

/// <summary>Texts and pictures.</summary>
public static partial class Parts
{
    /// <summary>The fraction of an icon's sprite that its drawing covers, with and without a plate.</summary>
    const float PlatedPart = 116 / 128f, PlainPart = 100 / 128f;

    /// <summary>A single line. If it is too long, it shrinks to the smallest font size and is then cut with an ellipsis.</summary>
    public static Text Text(this SceneObject parent, string value, TextKind kind, Align align = Align.MiddleLeft, string name = "Text")
    {
        var text = parent.Box(name).Sized(height: kind.Line).Add<Text>(t => Dress(t, value, kind, align));
        text.Get<LayoutElement>()!.MinWidth = 0;
        text.Wrap = false;
        text.BestFit = kind.Size > Theme.SmallestText;
        text.MinSize = Theme.SmallestText;
        text.MaxSize = kind.Size;
        return text;
    }

    /// <summary>A wrapping text of at most `most` lines, cut with an ellipsis.</summary>
    public static Text Lines(this SceneObject parent, string value, TextKind kind, int most = 2, Align align = Align.UpperLeft, string name = "Lines")
    {
        var text = parent.Box(name).Add<Text>(t => Dress(t, value, kind, align));
        text.SceneObject.Add<LineLimit>(l => l.Most = most * kind.Line);
        return text;
    }

    /// <summary>Two texts, one above the other.</summary>
    public static (Text First, Text Second) Pair(this SceneObject parent, string first, string second,
        TextKind? above = null, TextKind? below = null, Align align = Align.MiddleLeft)
    {
        var pair = parent.Column(0, name: "Pair");
        return (pair.Text(first, above ?? Theme.Heading, align, "First"), pair.Text(second, below ?? Theme.Small, align, "Second"));
    }

    /// <summary>Sets a text's value and alignment, and the size, colour and font of the kind.</summary>
    public static void Dress(Text text, string value, TextKind kind, Align align)
    {
        Dress(text, kind);
        text.Value = value;
        text.Align = align;
        text.Overflow = TextOverflow.Dots;
        text.PointerTarget = false;
    }

    public static void Dress(Text text, TextKind kind)
    {
        text.Font = Font.Find(kind.Font);
        text.FontSize = kind.Size;
        text.LineSpacing = kind.LineSpacing;
        text.Color = kind.Color;
    }

    /// <summary>A single-colour symbol.</summary>
    public static Image Sign(this SceneObject parent, Sign sign, Color color, float size = Theme.Sign) =>
        parent.Box(sign.ToString()).Sized(size, size).Add<Image>(i =>
        {
            i.Sprite = Art.Of(sign);
            i.Color = color;
            i.PreserveAspect = true;
            i.PointerTarget = false;
        });

    /// <summary>A coloured icon. Its plate, if it has one, fills the size exactly.</summary>
    /// <param name="icon">Group and key: "resource/m_gold".</param>
    public static Image Icon(this SceneObject parent, string icon, float size) =>
        parent.Picture(Art.Icon(icon), size, PartOf(icon));

    /// <summary>Replaces the image's icon.</summary>
    public static void Show(this Image picture, string icon)
    {
        picture.Sprite = Art.Icon(icon);
        Fit(picture.SceneObject, picture.Transform.Parent!.SceneObject.Get<LayoutElement>()!.PreferredWidth, PartOf(icon));
    }

    /// <summary>An icon without its plate.</summary>
    public static Image Glyph(this SceneObject parent, string icon, float size) => parent.Picture(Art.Glyph(icon), size, PlainPart);

    /// <param name="part">The fraction of the sprite that should fill the size.</param>
    static Image Picture(this SceneObject parent, Sprite? sprite, float size, float part)
    {
        var room = parent.Box("Icon").Sized(size, size);
        var picture = room.Box("Picture");
        Fit(picture, size, part);
        return picture.Add<Image>(i =>
        {
            i.Sprite = sprite;
            i.PreserveAspect = true;
            i.PointerTarget = false;
        });
    }

    static float PartOf(string icon) => icon.StartsWith("symbol/", StringComparison.Ordinal) ? PlainPart : PlatedPart;

    static void Fit(SceneObject picture, float size, float part)
    {
        float edge = size * (1 - 1 / part) / 2;
        picture.Rect!.Stretch(edge, edge, edge, edge);
    }

    /// <summary>A small decorative drawing.</summary>
    public static Image Ornament(this SceneObject parent, string ornament, Color color) =>
        parent.Box(ornament).Free().Add<Image>(i =>
        {
            i.Sprite = Art.Ornament(ornament);
            i.Color = color;
            i.PointerTarget = false;
        });
}
