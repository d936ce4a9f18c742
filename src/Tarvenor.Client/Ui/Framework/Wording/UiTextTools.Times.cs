using Tarvenor.Core;
using Tarvenor.Frame.Devices;

namespace Tarvenor.Ui.Framework.Wording;

/// <summary>Durations and dates.</summary>
public static partial class UiTextTools
{
    const long MINUTE = 60, HOUR = 60 * MINUTE, DAY = 24 * HOUR;
    /// <summary>Shown for a timestamp of 0.</summary>
    const long TIME_OF_NOTHING = 370_577_400;

    /// <summary>Running timers need the same texts each second. The format is part of the key, so that a change of the language finds no old texts.</summary>
    static readonly Dictionary<(string Format, long First, long Second), string> s_durations = [];

    /// <summary>Shows the largest unit, or the two largest. A second unit of 0 can be omitted. A time that has passed is shown as 0.</summary>
    public static string FormatRemainingTime(long seconds, bool twoParts, bool skipEmptySeconds = false,
        bool skipEmptyMinutes = false, bool skipEmptyHours = false)
    {
        seconds = Math.Clamp(seconds, 0, uint.MaxValue);
        long days = seconds / DAY, hours = seconds % DAY / HOUR, minutes = seconds % HOUR / MINUTE, rest = seconds % MINUTE;
        return seconds switch
        {
            >= DAY => Units(days, hours, skipEmptyHours, "base.formatting.xdays", "base.formatting.xdaysxhours"),
            >= HOUR => Units(hours, minutes, skipEmptyMinutes, "base.formatting.xhours", "base.formatting.xhoursxminutes"),
            >= MINUTE => Units(minutes, rest, skipEmptySeconds, "base.formatting.xminutes", "base.formatting.xminutesxseconds"),
            _ => StringFormat.Format(Localize("base.formatting.xseconds", true, (int)seconds), seconds),
        };

        string Units(long first, long second, bool skipEmpty, string one, string two) =>
            twoParts && !(skipEmpty && second == 0) ? FillDuration(two, first, second) : Fill(one, first);
    }

    public static string FormatDurationTotalHours(long seconds) => FormatRemainingTime(seconds, true, true, true, true);

    /// <summary>For example "5m 10s of 2h". A total of whole hours shows no smaller unit.</summary>
    public static string FormatRemainingTimeText(string key, long seconds, long totalSeconds)
    {
        bool wholeHours = totalSeconds % HOUR == 0;
        return StringFormat.Format(Localize(key, false), FormatRemainingTime(seconds, true),
            FormatRemainingTime(totalSeconds, true, wholeHours, wholeHours, wholeHours));
    }

    /// <param name="currentTime">What the server's clock shows now: the player reads his own.</param>
    public static string FormatDate(long timeStamp, long currentTime, bool withTime) =>
        LocalTime(timeStamp, currentTime).ToString(withTime ? "g" : "d", VexelCultureInfo.CurrentCulture);
    public static string FormatTime(long timeStamp, long currentTime) => LocalTime(timeStamp, currentTime).ToString("t", VexelCultureInfo.CurrentCulture);

    /// <summary>A duration never breaks between its parts.</summary>
    static string FillDuration(string key, long first, long second)
    {
        string format = Localize(key);
        if (!s_durations.TryGetValue((format, first, second), out string? text))
            s_durations[(format, first, second)] = text = StringFormat.Format(format, first, second).Replace(' ', '\u00A0');
        return text;
    }

    /// <summary>Corrects the time by the difference between the two clocks, in whole minutes, so that a date reads the same at each look.</summary>
    static DateTime LocalTime(long timeStamp, long currentTime)
    {
        double ahead = (DateTime.UtcNow - DateTime.UnixEpoch).TotalSeconds - currentTime;
        return DateTime.UnixEpoch.AddSeconds(timeStamp == 0 ? TIME_OF_NOTHING : timeStamp).AddMinutes(Math.Round(ahead / MINUTE)).ToLocalTime();
    }
}
