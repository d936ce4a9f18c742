using System.Globalization;

namespace Tarvenor.Engine;

/// <summary>The initial size of the window in points, which is stored in the settings.</summary>
static class WindowSize
{
    /// <summary>The screens need this aspect ratio to fit, and this height to be legible.</summary>
    public const float NarrowestAspect = 4f / 3;
    public const int SmallestHeight = 480;

    const string Key = "window.size";
    /// <summary>The fraction of the display that the window covers at the first start.</summary>
    const float FirstShare = 0.85f;

    /// <summary>The size of the last run if it still fits the display's usable area; otherwise a 16:9 window that does.</summary>
    public static (int Width, int Height) For(int displayWidth, int displayHeight)
    {
        if (Settings.GetText(Key, "").Split('x') is [var w, var h]
            && int.TryParse(w, CultureInfo.InvariantCulture, out int width) && int.TryParse(h, CultureInfo.InvariantCulture, out int height)
            && height >= SmallestHeight && height <= displayHeight && width >= (int)(height * NarrowestAspect) && width <= displayWidth)
            return (width, height);
        int fitting = (int)(Math.Min(displayHeight, displayWidth * 9 / 16) * FirstShare);
        return (fitting * 16 / 9, fitting);
    }

    public static void Remember(int width, int height) => Settings.SetText(Key, string.Create(CultureInfo.InvariantCulture, $"{width}x{height}"));
}
