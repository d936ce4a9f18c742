using System.Globalization;

namespace Tarvenor.Core;

/// Colours as numbers and as text.
public static class ColorExtensions
{
    /// Cut, not rounded: a half gives 127.
    public static byte ToByte(float channel) => (byte)(Maths.Clamp01(channel) * 255);

    /// "#1A2B3C", as markup takes it; without opacity.
    public static string ToRGBHex(this Color color) =>
        string.Create(CultureInfo.InvariantCulture, $"#{ToByte(color.R):X2}{ToByte(color.G):X2}{ToByte(color.B):X2}");
}
