using System.Diagnostics;
using System.Runtime.InteropServices;

namespace Tarvenor.Server.Core.Clocks;

/// <summary>Starts with the computer's date and continues with the time since the computer was started. So game time never runs backwards when the date
/// is corrected, and it goes on while the computer sleeps.</summary>
/// <param name="date">The computer's date; tests pass another one.</param>
public sealed class SystemClock(Func<DateTime>? date = null) : IServerClock
{
    /// <summary>CLOCK_BOOTTIME of Linux and CLOCK_MONOTONIC of macOS. Unlike those, the stopwatch stands still there while the computer sleeps.</summary>
    const int LINUX_CLOCK = 7, MAC_CLOCK = 6;

    readonly double _started = Uptime();
    double _start = SecondsOf(date);

    public double Exact => _start + Uptime() - _started;
    public long Date => (long)SecondsOf(date);

    public void Skip(double seconds) => _start += seconds;

    public TimeSpan? Until(long time) => TimeSpan.FromSeconds(Math.Clamp(time - Exact, 0, 3600));

    /// <summary>Moves the clock forward to the given time, if it is behind.</summary>
    internal void NotBefore(long time) => _start = Math.Max(_start, time - Uptime() + _started);

    static double SecondsOf(Func<DateTime>? date) => ((date?.Invoke() ?? DateTime.UtcNow) - DateTime.UnixEpoch).TotalSeconds;

    static double Uptime()
    {
        int clock = OperatingSystem.IsLinux() ? LINUX_CLOCK : OperatingSystem.IsMacOS() ? MAC_CLOCK : 0;
        return clock != 0 && clock_gettime(clock, out var time) == 0
            ? time.Seconds + time.Nanoseconds / 1e9 : Stopwatch.GetTimestamp() / (double)Stopwatch.Frequency;
    }

    [DllImport("libc")]
    static extern int clock_gettime(int clock, out Timespec time);

    readonly record struct Timespec(nint Seconds, nint Nanoseconds);
}
