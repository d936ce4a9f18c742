using System.Diagnostics;

namespace Tarvenor.Engine;

/// Lets the main thread sleep until the next frame is due.
sealed class FramePace
{
    /// Enough for the network and for sounds while nobody looks.
    const int UNSEEN_RATE = 10;
    /// Sleeping is no more exact than this; the rest is waited for awake.
    const double AWAKE_SECONDS = 0.002;

    long _due = Stopwatch.GetTimestamp();

    public void Wait(int framesPerSecond, bool seen)
    {
        if (!seen) framesPerSecond = framesPerSecond > 0 ? Math.Min(framesPerSecond, UNSEEN_RATE) : UNSEEN_RATE;
        if (framesPerSecond <= 0) return;
        // A late frame shifts the next ones: nobody catches up by hurrying.
        _due = Math.Max(_due + Stopwatch.Frequency / framesPerSecond, Stopwatch.GetTimestamp());
        for (double left = Left(); left > 0; left = Left())
        {
            if (left > AWAKE_SECONDS) Thread.Sleep(TimeSpan.FromSeconds(left - AWAKE_SECONDS));
            else Thread.Yield();
        }
    }

    double Left() => (double)(_due - Stopwatch.GetTimestamp()) / Stopwatch.Frequency;
}
