using System.Globalization;

namespace Tarvenor.Services.Campaigns;

/// Whole seconds since 1970, which is how campaigns keep times.
static class CrmTime
{
    public static long GetCurrentUtcTimestamp() => DateTimeOffset.UtcNow.ToUnixTimeSeconds();
    public static long GetSecondsUntilTimestamp(long timestamp) => timestamp - GetCurrentUtcTimestamp();

    /// Null if the text is no date. Without a time zone it counts as local time.
    public static long? ToUtcTimestamp(string date) =>
        DateTimeOffset.TryParse(date, CultureInfo.InvariantCulture, DateTimeStyles.AssumeLocal, out var time) ? time.ToUnixTimeSeconds() : null;
}
