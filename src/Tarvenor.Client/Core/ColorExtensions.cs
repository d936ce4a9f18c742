using System.Globalization;

namespace Tarvenor.Core;

/// <summary>Colours as numbers and as text.</summary>
public static class ColorExtensions
{
    /// <summary>Cut, not rounded: a half gives 127.</summary>
    public static byte ToByte(float channel) => (byte)(Maths.Clamp01(channel) * 255);

    /// <summary>"#1A2B3C", as markup takes it; without opacity.</summary>
    public static string ToRGBHex(this Color color) =>
        string.Create(CultureInfo.InvariantCulture, $"#{ToByte(color.R):X2}{ToByte(color.G):X2}{ToByte(color.B):X2}");
}
