using System.Globalization;

namespace Tarvenor.Services.Campaigns;

/// <summary>Converts between dates and Unix time in whole seconds.</summary>
static class CrmTime
{
    public static long GetCurrentUtcTimestamp() => DateTimeOffset.UtcNow.ToUnixTimeSeconds();
    public static long GetSecondsUntilTimestamp(long timestamp) => timestamp - GetCurrentUtcTimestamp();

    /// <summary>Returns null for an invalid date. Dates without a time zone are local times.</summary>
    public static long? ToUtcTimestamp(string date) =>
        DateTimeOffset.TryParse(date, CultureInfo.InvariantCulture, DateTimeStyles.AssumeLocal, out var time) ? time.ToUnixTimeSeconds() : null;
}
