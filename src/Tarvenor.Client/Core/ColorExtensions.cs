using System.Globalization;

namespace Tarvenor.Core;

public static class ColorExtensions
{
    /// "#1A2B3C", as markup takes it; without opacity.
    public static string ToRGBHex(this Color color)
    {
        var bytes = (Color32)color;
        return string.Create(CultureInfo.InvariantCulture, $"#{bytes.R:X2}{bytes.G:X2}{bytes.B:X2}");
    }
}
