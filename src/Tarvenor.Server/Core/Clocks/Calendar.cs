namespace Tarvenor.Server.Core.Clocks;

/// <summary>Converts Unix times to hours, days and weeks in UTC. Weeks begin on Monday.</summary>
static class Calendar
{
    public const int HOUR = 3600, DAY = 24 * HOUR, WEEK = 7 * DAY;

    /// <summary>The Unix epoch was a Thursday.</summary>
    const int FIRST_DAY = 3 * DAY;

    public static long StartOfDay(long time) => time / DAY * DAY;

    /// <summary>0 is Monday.</summary>
    public static int WeekdayOf(long time) => (int)((time + FIRST_DAY) % WEEK / DAY);

    /// <summary>Saved worlds contain these numbers, so the calculation must not change.</summary>
    public static long WeekOf(long time) => (time + FIRST_DAY) / WEEK;

    public static long StartOfWeek(long week) => week * WEEK - FIRST_DAY;
}
