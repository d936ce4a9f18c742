using System.Diagnostics;

namespace Tarvenor.Server.Core.Clocks;

/// The computer's time at the start, and a stopwatch from there: game time never runs backwards, whatever happens to the computer's clock.
public sealed class SystemClock : IServerClock
{
    readonly long _started = Stopwatch.GetTimestamp();
    double _start = (DateTime.UtcNow - DateTime.UnixEpoch).TotalSeconds;

    public double Exact => _start + Stopwatch.GetElapsedTime(_started).TotalSeconds;

    public void Skip(double seconds) => _start += seconds;

    public TimeSpan? Until(long time) => TimeSpan.FromSeconds(Math.Clamp(time - Exact, 0, 3600));

    /// The last time that the world has seen: the clock goes on from there at least.
    internal void NotBefore(long last) => _start = Math.Max(_start, last - Stopwatch.GetElapsedTime(_started).TotalSeconds);
}
