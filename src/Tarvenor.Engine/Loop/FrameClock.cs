using System.Diagnostics;

namespace Tarvenor.Engine;

/// Measures the frames. A gap that only a sleeping machine explains is left out of the game's time.
sealed class FrameClock
{
    const double SLEEP_SECONDS = 10;

    long _ticks = Stopwatch.GetTimestamp();
    DateTime _date = DateTime.UtcNow;

    /// Seconds since the last call. On some systems the stopwatch stands still during sleep, on others it runs on; the date always moves.
    public float Next(out bool slept) => Next(Stopwatch.GetTimestamp(), DateTime.UtcNow, out slept);

    internal float Next(long ticks, DateTime date, out bool slept)
    {
        double seconds = Stopwatch.GetElapsedTime(_ticks, ticks).TotalSeconds;
        slept = seconds > SLEEP_SECONDS || Math.Abs((date - _date).TotalSeconds) > SLEEP_SECONDS;
        (_ticks, _date) = (ticks, date);
        return slept ? 0 : (float)seconds;
    }
}
