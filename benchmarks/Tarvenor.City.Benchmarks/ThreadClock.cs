using System.Diagnostics;
using System.Runtime.InteropServices;

namespace Tarvenor.Benchmarks;

/// <summary>On Linux, the CPU time of the current thread, which hardly depends on other programs. On other systems, the elapsed time.</summary>
static class ThreadClock
{
    const int CLOCK_THREAD_CPUTIME_ID = 3;

    readonly record struct TimeSpec(long Seconds, long Nanoseconds);

    static double Milliseconds => OperatingSystem.IsLinux() && clock_gettime(CLOCK_THREAD_CPUTIME_ID, out var time) == 0
        ? time.Seconds * 1e3 + time.Nanoseconds / 1e6
        : Stopwatch.GetElapsedTime(0).TotalMilliseconds;

    /// <summary>In milliseconds.</summary>
    public static double Measure(Action work)
    {
        double start = Milliseconds;
        work();
        return Milliseconds - start;
    }

    [DllImport("libc")]
    static extern int clock_gettime(int clock, out TimeSpec time);
}
