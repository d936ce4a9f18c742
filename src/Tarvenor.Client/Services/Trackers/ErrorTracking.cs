using Tarvenor.Engine.Testing;

namespace Tarvenor.Services.Trackers;

/// Where everybody tells what went wrong, and what came before it. Nobody minds when no tracker is there.
public static class ErrorTracking
{
    static IErrorTracker? s_errorTracker;

    static ErrorTracking() => Statics.OnReset(() => s_errorTracker = null);

    public static void Initialize(IErrorTracker tracker) => s_errorTracker = tracker;

    public static void Log(string message, Exception? exception = null) => s_errorTracker?.Log(message, exception);
    public static void RecordException(string name, string reason, Exception? exception = null) => s_errorTracker?.RecordException(name, reason, exception);
}
