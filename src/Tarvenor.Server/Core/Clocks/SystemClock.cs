using System.Diagnostics;

namespace Tarvenor.Server.Core.Clocks;

/// Starts with the computer's time and continues with a stopwatch, so that game time never runs backwards when the computer's clock is changed.
public sealed class SystemClock : IServerClock
{
    readonly long _started = Stopwatch.GetTimestamp();
    double _start = (DateTime.UtcNow - DateTime.UnixEpoch).TotalSeconds;

    public double Exact => _start + Stopwatch.GetElapsedTime(_started).TotalSeconds;

    public void Skip(double seconds) => _start += seconds;

    public TimeSpan? Until(long time) => TimeSpan.FromSeconds(Math.Clamp(time - Exact, 0, 3600));

    /// Moves the clock forward to the last time stored in the world, if it is behind.
    internal void NotBefore(long last) => _start = Math.Max(_start, last - Stopwatch.GetElapsedTime(_started).TotalSeconds);
}
