/*
 * Holds colours as floats that the arithmetic never clamps, and treats alpha like the other
 * components. Hex text is packed into one number, split into the bytes of a Color32 and converted
 * to the range from 0 to 1 by the implicit operator.
 */
using System.Globalization;

namespace Tarvenor.Engine;

/// <summary>An RGBA colour with components from 0 to 1. Light can have larger values.</summary>
public readonly record struct Color(float R, float G, float B, float A = 1)
{
    public static readonly Color White = new(1, 1, 1), Black = new(0, 0, 0), Clear = new(0, 0, 0, 0), Grey = new(0.5f, 0.5f, 0.5f);

    /// <summary>Parses "#RRGGBB" or "#RRGGBBAA".</summary>
    public static Color Hex(string text) =>
        TryHex(text, out var color) ? color : throw new FormatException($"\"{text}\" is no colour");

    public static bool TryHex(ReadOnlySpan<char> text, out Color color)
    {
        color = default;
        // The length check leaves six or eight digits, which fit into 32 bits. AllowHexSpecifier
        // alone rejects signs and spaces among them.
        if (text.Length is not (7 or 9) || text[0] != '#'
            || !uint.TryParse(text[1..], NumberStyles.AllowHexSpecifier, CultureInfo.InvariantCulture, out uint value)) return false;
        // Six digits move up to make room for an opaque alpha: "#FF8000" becomes FF8000FF, thus
        // 255, 128, 0, 255.
        if (text.Length == 7) value = value << 8 | 0xFF;
        color = new Color32((byte)(value >> 24), (byte)(value >> 16), (byte)(value >> 8), (byte)value);
        return true;
    }

    public Color Faded(float opacity) => this with { A = A * opacity };
    public static Color Lerp(Color from, Color to, float share)
    {
        share = Maths.Clamp01(share);
        // The difference may have negative components, which is why the operators must not clamp.
        return from + (to - from) * share;
    }
    public Vector4 ToVector4() => new(R, G, B, A);

    public static Color operator +(Color a, Color b) => new(a.R + b.R, a.G + b.G, a.B + b.B, a.A + b.A);
    public static Color operator -(Color a, Color b) => new(a.R - b.R, a.G - b.G, a.B - b.B, a.A - b.A);
    public static Color operator *(Color a, Color b) => new(a.R * b.R, a.G * b.G, a.B * b.B, a.A * b.A);
    public static Color operator *(Color a, float b) => new(a.R * b, a.G * b, a.B * b, a.A * b);
    public static implicit operator Color(Color32 c) => new(c.R / 255f, c.G / 255f, c.B / 255f, c.A / 255f);
}
