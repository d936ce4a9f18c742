namespace Tarvenor.Benchmarks;

/// <summary>One measured frame. Times are milliseconds.</summary>
/// <param name="Pause">The duration of garbage collection pauses in this frame and in the wait after it.</param>
/// <param name="Bytes">The memory that the main thread has allocated.</param>
/// <param name="HasTraffic">True if a request or response was being transmitted.</param>
readonly record struct PlayedFrame(double Time, double Pause, long Bytes, bool HasTraffic);
