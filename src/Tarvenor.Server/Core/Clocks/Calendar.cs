namespace Tarvenor.Server.Core.Clocks;

/// Hours, days and weeks in the seconds that the world counts since 1970, in UTC. Weeks begin on Monday.
static class Calendar
{
    public const int HOUR = 3600, DAY = 24 * HOUR, WEEK = 7 * DAY;

    /// 1970 began on a Thursday.
    const int FIRST_DAY = 3 * DAY;

    public static long StartOfDay(long time) => time / DAY * DAY;

    /// From 0 for Monday.
    public static int WeekdayOf(long time) => (int)((time + FIRST_DAY) % WEEK / DAY);

    /// Saved worlds hold these numbers.
    public static long WeekOf(long time) => (time + FIRST_DAY) / WEEK;

    public static long StartOfWeek(long week) => week * WEEK - FIRST_DAY;
}
