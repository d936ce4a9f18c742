namespace Tarvenor.Server.Core.Clocks;

/// Converts Unix times to hours, days and weeks in UTC. Weeks begin on Monday.
static class Calendar
{
    public const int HOUR = 3600, DAY = 24 * HOUR, WEEK = 7 * DAY;

    /// The Unix epoch was a Thursday.
    const int FIRST_DAY = 3 * DAY;

    public static long StartOfDay(long time) => time / DAY * DAY;

    /// 0 is Monday.
    public static int WeekdayOf(long time) => (int)((time + FIRST_DAY) % WEEK / DAY);

    /// Saved worlds contain these numbers, so the calculation must not change.
    public static long WeekOf(long time) => (time + FIRST_DAY) / WEEK;

    public static long StartOfWeek(long week) => week * WEEK - FIRST_DAY;
}
