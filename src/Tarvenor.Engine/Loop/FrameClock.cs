using System.Diagnostics;

namespace Tarvenor.Engine;

/// <summary>Measures the duration of frames. Gaps during which the computer was asleep are not added to the game's time.</summary>
sealed class FrameClock
{
    const double SLEEP_SECONDS = 10;

    long _ticks = Stopwatch.GetTimestamp();
    DateTime _date = DateTime.UtcNow;

    /// <summary>Returns the seconds since the last call. The stopwatch pauses during sleep on some systems only, so it is compared with the date.</summary>
    public float Next(out bool slept) => Next(Stopwatch.GetTimestamp(), DateTime.UtcNow, out slept);

    internal float Next(long ticks, DateTime date, out bool slept)
    {
        double seconds = Stopwatch.GetElapsedTime(_ticks, ticks).TotalSeconds;
        slept = seconds > SLEEP_SECONDS || Math.Abs((date - _date).TotalSeconds) > SLEEP_SECONDS;
        (_ticks, _date) = (ticks, date);
        return slept ? 0 : (float)seconds;
    }
}
