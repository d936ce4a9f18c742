using Tarvenor.Ui.Framework.Formatters;
using Tarvenor.Ui.Widgets.Effects;

namespace Tarvenor.Ui.Framework.Styles;

/// <summary>The typography of a text. Capitals, letter spacing and glow are switched off if the style does not set them.</summary>
public sealed class UiTextStyle : UiGraphicStyle
{
    public UiTextStyle() { }

    /// <summary>Font, size and colour of one of the theme's kinds.</summary>
    public UiTextStyle(TextKind kind)
    {
        Font = kind.Font;
        FontSize = kind.Size;
        LineSpacing = kind.LineSpacing;
        Color = kind.Color;
    }

    /// <summary>The font's name.</summary>
    public string? Font { get => field ?? Inherited?.Font; init; }
    /// <summary>Values of 0 and less are ignored.</summary>
    public float? FontSize { get => field ?? Inherited?.FontSize; init; }
    public float? MinFontSize { get => field ?? Inherited?.MinFontSize; init; }
    public float? MaxFontSize { get => field ?? Inherited?.MaxFontSize; init; }
    public float? LineSpacing { get => field ?? Inherited?.LineSpacing; init; }
    public Align? TextAnchor { get => field ?? Inherited?.TextAnchor; init; }
    public UiTextFormatter.Format? Format { get => field ?? Inherited?.Format; init; }
    public float? SmallCapsScale { get => field ?? Inherited?.SmallCapsScale; init; }
    public bool? UpperCase { get => field ?? Inherited?.UpperCase; init; }
    public float? GlowSize { get => field ?? Inherited?.GlowSize; init; }
    public Color? GlowColor { get => field ?? Inherited?.GlowColor; init; }

    UiTextStyle? Inherited => ParentStyle<UiTextStyle>();

    public override void ApplyToGameObject(SceneObject target)
    {
        var text = target.Get<Text>();
        if (text != null)
        {
            ApplyFont(text);
            ApplyFormat(target);
        }
        bool glows = GlowSize != null || GlowColor != null;
        if (EnableComponent<MeshModTextGlow>(target, glows) is { Enabled: true } glow)
        {
            glow.m_size = GlowSize ?? glow.m_size;
            glow.m_glowColor = GlowColor ?? glow.m_glowColor;
            glow.NotifyDirty();
        }
        base.ApplyToGameObject(target);
        // without the room that the glow makes round each letter, its material would show nothing
        if (!glows && text != null && text.Material.Shader.Name.Contains("glow", StringComparison.OrdinalIgnoreCase)) text.Material = null!;
    }

    void ApplyFont(Text text)
    {
        if (Font is { } font) text.Font = Engine.Font.Find(font);
        if (FontSize is > 0 and { } size) text.FontSize = size;
        if (MinFontSize is > 0 and { } min) text.MinSize = min;
        if (MaxFontSize is > 0 and { } max) text.MaxSize = max;
        if (LineSpacing is > 0 and { } spacing) text.LineSpacing = spacing;
        if (TextAnchor is { } align) text.Align = align;
    }

    void ApplyFormat(SceneObject target)
    {
        bool formats = UpperCase == true || Format != null || SmallCapsScale is { } scale && MathF.Abs(scale - 1) > 0.00001f;
        if (EnableComponent<UiTextFormatter>(target, formats) is not { } formatter) return;
        formatter.TakeOverText();
        // large letters are markup, which few texts read: capitals alone do not bring them
        formatter.m_format = Format ?? default;
        formatter.m_smallCapsScale = SmallCapsScale ?? (Format != null ? UiTextFormatter.DEFAULT_SCALE : 1);
        formatter.m_uppercase = UpperCase == true;
        formatter.Reformat();
    }
}
