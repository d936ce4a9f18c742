namespace Tarvenor.Ui.Framework;

/// <summary>All colours, sizes and text kinds of the interface. Screens take them from here and define none of their own.
/// The content tool draws its sprites from the files "Theme….cs".</summary>
public static partial class Theme
{
    // These are properties, so that the other files of this partial class do not depend on the order of static initialisation.

    // Surfaces, dark to light: troughs, outlines and dimmer; panel; row; chosen row.
    public static Color Night900 => Rgb(0x0A1230);
    public static Color Night800 => Rgb(0x131F48);
    public static Color Night700 => Rgb(0x1C2B5E);
    public static Color Night600 => Rgb(0x28397A);
    /// <summary>Thin borders, most of them half transparent.</summary>
    public static Color Line => Rgb(0x4A5FA8);

    // Text colours: primary, secondary, hints.
    public static Color Sand100 => Rgb(0xFFF4DC);
    public static Color Sand300 => Rgb(0xD9C9A3);
    public static Color Mist400 => Rgb(0xA9B5DC);
    // Titles and frames; selection and focus.
    public static Color Gold400 => Rgb(0xF7C548);
    public static Color Gold700 => Rgb(0xA87412);
    public static Color Turquoise400 => Rgb(0x2FC9BE);
    // Gain, loss, notice.
    public static Color Positive => Rgb(0x7BE08F);
    public static Color Negative => Rgb(0xFF8A80);
    public static Color Warning => Rgb(0xFFB957);
    public static Color Sky => Rgb(0x7CC4FF);

    // Colours of single controls. "Top" and "Foot" are the ends of a gradient.
    public static Color PanelTop => Rgb(0x20306A);
    public static Color HeadTop => Rgb(0x34488F);
    public static Color HeadFoot => Rgb(0x22336F);
    public static Color FrameTop => Rgb(0xD79A2B);
    public static Color FrameFoot => Rgb(0x7E5610);
    public static Color FieldTop => Rgb(0x30448C);
    public static Color PickTop => Rgb(0x3F57A8);
    public static Color KnobTop => Rgb(0xFFE39A);
    public static Color BadgeTop => Rgb(0xE5575C);
    public static Color RowHover => Rgb(0x223473);
    public static Color RowOff => Rgb(0x18244F);
    public static Color MenuFace => Rgb(0x223372);
    public static Color MenuPick => Rgb(0x3A4F9E);
    public static Color TipFace => Rgb(0x0E1739);
    public static Color BubbleFace => Rgb(0x24346F);
    public static Color BubbleOwn => Rgb(0x1C3B70);

    static Color Rgb(uint value) => new Color32((byte)(value >> 16), (byte)(value >> 8), (byte)value);

    /// <summary>Interpolates between two colours.</summary>
    public static Color Mix(Color from, Color to, float share) => Color.Lerp(from, to, share);
    public static Color Lighter(this Color color, float share) => Mix(color, Color.White with { A = color.A }, share);
    public static Color Darker(this Color color, float share) => Mix(color, Color.Black with { A = color.A }, share);
    /// <summary>Turns a colour that is made for texts into one behind them:
    /// stronger, and so dark that white words on it have a contrast of at least 4.5.</summary>
    public static Color BehindText(this Color color)
    {
        const float strength = 2.4f, gamma = 2.2f, brightness = 0.155f;
        Color strong = new(MathF.Pow(color.R, strength), MathF.Pow(color.G, strength), MathF.Pow(color.B, strength));
        float own = 0.2126f * MathF.Pow(strong.R, gamma) + 0.7152f * MathF.Pow(strong.G, gamma) + 0.0722f * MathF.Pow(strong.B, gamma);
        return (strong * MathF.Pow(brightness / own, 1 / gamma)) with { A = color.A };
    }
    /// <summary>Darkens a colour towards the background's dark blue instead of black.</summary>
    public static Color Deeper(this Color color, float share) => Mix(color, Night900 with { A = color.A }, share);
}
