namespace Tarvenor.Benchmarks;

/// One measured frame. Times are milliseconds.
/// <param name="Pause">How long the garbage collector stopped the program, in this frame or in the wait after it.</param>
/// <param name="Bytes">What the main thread allocated.</param>
/// <param name="HasTraffic">Something was on its way to or from the server.</param>
readonly record struct PlayedFrame(double Time, double Pause, long Bytes, bool HasTraffic);
