using System.Diagnostics;

namespace Tarvenor.Engine;

/// <summary>Limits the frame rate by putting the main thread to sleep.</summary>
sealed class FramePace
{
    /// <summary>Frames per second while the window is not visible, which is sufficient for network and sound.</summary>
    const int UNSEEN_RATE = 10;
    /// <summary>The precision of `Thread.Sleep`. The remaining time is spent in a busy wait.</summary>
    const double AWAKE_SECONDS = 0.002;

    long _due = Stopwatch.GetTimestamp();

    public void Wait(int framesPerSecond, bool seen)
    {
        if (!seen) framesPerSecond = framesPerSecond > 0 ? Math.Min(framesPerSecond, UNSEEN_RATE) : UNSEEN_RATE;
        if (framesPerSecond <= 0) return;
        // After a late frame, the following ones are delayed, too, instead of catching up.
        _due = Math.Max(_due + Stopwatch.Frequency / framesPerSecond, Stopwatch.GetTimestamp());
        for (double left = Left(); left > 0; left = Left())
        {
            if (left > AWAKE_SECONDS) Thread.Sleep(TimeSpan.FromSeconds(left - AWAKE_SECONDS));
            else Thread.Yield();
        }
    }

    double Left() => (double)(_due - Stopwatch.GetTimestamp()) / Stopwatch.Frequency;
}
