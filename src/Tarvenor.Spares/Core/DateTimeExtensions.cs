namespace Tarvenor.Core;

/// <summary>Dates as the server counts them.</summary>
public static class DateTimeExtensions
{
    /// <summary>Whole seconds since 1970, at most as many as 32 bits hold. The date counts as it is written, whatever its time zone.</summary>
    public static int ToUnixTimeStamp(this DateTime date)
    {
        long ticks = date.Ticks - DateTime.UnixEpoch.Ticks;
        if (ticks < 0) throw new ArgumentException("DateTime must not be before the start of the Unix epoch!");
        return (int)Math.Min(ticks / TimeSpan.TicksPerSecond, int.MaxValue);
    }
}
