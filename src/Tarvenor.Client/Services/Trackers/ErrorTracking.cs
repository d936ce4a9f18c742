using System.Diagnostics;
using Tarvenor.Core;

namespace Tarvenor.Services.Trackers;

/// Everybody's way to the error tracker; without one nothing happens. Any thread. Never hand over what only the player may know.
public static class ErrorTracking
{
    static IErrorTracker? s_errorTracker;

    static ErrorTracking() => Statics.OnReset(() => s_errorTracker = null);

    public static bool IsInitialized => s_errorTracker != null;

    /// Each login brings its own.
    public static void Initialize(IErrorTracker tracker) => s_errorTracker = tracker;

    /// One step on the way; only read when something fails later.
    public static void Log(string message, Exception? exception = null) => s_errorTracker?.Log(message, exception);
    public static void LogFormat(string format, params ReadOnlySpan<object?> args) => s_errorTracker?.Log(FormatOrRaw(format, args));

    public static void RecordException(string name, string reason, Exception? exception) => s_errorTracker?.RecordException(name, reason, exception);
    public static void RecordException(string name, string reason, string? stackTrace) => s_errorTracker?.RecordException(name, reason, stackTrace);
    public static void RecordException(string name, string reason, StackTrace stackTrace) => s_errorTracker?.RecordException(name, reason, stackTrace);

    /// A note about a fault must not become the next one.
    static string FormatOrRaw(string format, ReadOnlySpan<object?> args)
    {
        try
        {
            return StringFormat.Format(format, args);
        }
        catch (FormatException)
        {
            return format;
        }
    }
}
