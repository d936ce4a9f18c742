/*
 * Turns times, messages and colours into the strings that log sinks print.
 */
using System.Globalization;

namespace Tarvenor.Services.Logging;

/// <summary>Formatting functions that several sinks use.</summary>
public static class CoreLoggerHelpers
{
    public static readonly Color DefaultColor = Color.Hex("#B2B2B2FF");

    public static string GetTimeStamp() => string.Create(CultureInfo.InvariantCulture, $"[{DateTime.Now:HH:mm:ss.ffff}]");
    public static string GetString(object? message) => message?.ToString() ?? "Null";

    /// <summary>Returns "#RRGGBBAA".</summary>
    public static string ToHex(Color color) => $"#{Channel(color.R):X2}{Channel(color.G):X2}{Channel(color.B):X2}{Channel(color.A):X2}";

    /// <summary>
    /// Clamping first keeps each channel within two hex digits: 1.2 becomes 255 (FF). A half rounds
    /// to the even number, so 0.5 gives 127.5 and then 128 (80).
    /// </summary>
    static int Channel(float value) => (int)MathF.Round(Maths.Clamp01(value) * 255);
}
