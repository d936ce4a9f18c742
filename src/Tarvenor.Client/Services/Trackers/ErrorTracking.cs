using System.Diagnostics;
using Tarvenor.Core;

namespace Tarvenor.Services.Trackers;

/// <summary>The entry point to the error tracker. Does nothing while none is installed. Thread-safe. Never pass credentials or other private data.</summary>
public static class ErrorTracking
{
    static IErrorTracker? s_errorTracker;

    static ErrorTracking() => Statics.OnReset(() => s_errorTracker = null);

    public static bool IsInitialized => s_errorTracker != null;

    /// <summary>Replaces the tracker of the previous login.</summary>
    public static void Initialize(IErrorTracker tracker) => s_errorTracker = tracker;

    /// <summary>Adds a breadcrumb, which is written only with a later error.</summary>
    public static void Log(string message, Exception? exception = null) => s_errorTracker?.Log(message, exception);
    public static void LogFormat(string format, params ReadOnlySpan<object?> args) => s_errorTracker?.Log(FormatOrRaw(format, args));

    public static void RecordException(string name, string reason, Exception? exception) => s_errorTracker?.RecordException(name, reason, exception);
    public static void RecordException(string name, string reason, string? stackTrace) => s_errorTracker?.RecordException(name, reason, stackTrace);
    public static void RecordException(string name, string reason, StackTrace stackTrace) => s_errorTracker?.RecordException(name, reason, stackTrace);

    /// <summary>A wrong format string must not cause another error, so the raw text is logged.</summary>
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
