// TV_LOGGER_ENABLED decides in the calling project whether a call is compiled. Here, all levels are enabled.
#define DEBUG
using System.Diagnostics;
using Tarvenor.Services.Trackers;

namespace Tarvenor.Services.Logging;

/// <summary>The game's log. Thread-safe. Never log passwords, cookies or tokens.</summary>
public static class Logger
{
    const string SWITCH = "TV_LOGGER_ENABLED";

    [Flags]
    public enum FilterGroup
    {
        None = 0,
        General = 1,
        Bootstrap = 2,
        CommunicationLayer = 4,
        City = 8,
        WorldMap = 16,
        Tutorial = 32,
        Tracking = 64,
        PaymentCore = 128,
        PaymentDetailed = 256,
        Chat = 512,
        Camera = 1024,
        All = 2047,
    }

    [Conditional(SWITCH)]
    public static void Log(object? sender, object? message, FilterGroup filter = FilterGroup.General) =>
        CoreLogger.Log(LoggerToCoreLoggerMapping.Map(filter), message, sender);

    [Conditional(SWITCH)]
    public static void Warning(object? sender, object? message, FilterGroup filter = FilterGroup.General) =>
        CoreLogger.Warning(LoggerToCoreLoggerMapping.Map(filter), message, sender);

    [Conditional(SWITCH)]
    public static void Error(object? sender, object? message, FilterGroup filter = FilterGroup.General) =>
        CoreLogger.Error(LoggerToCoreLoggerMapping.Map(filter), message, sender);

    /// <summary>Records a non-fatal exception. Works in every build, and also before the error tracker is installed.</summary>
    public static void Exception(object? sender, string prefix, Exception? e)
    {
        if (e == null) return;
        if (ErrorTracking.IsInitialized) ErrorTracking.RecordException(getExceptionName(e.Message), $"{prefix}: {FormatException(e)}", e);
        else EngineLog.Report(e, sender);
    }

    /// <summary>Includes all inner exceptions, starting with the outermost.</summary>
    public static string FormatException(Exception e) => e.InnerException is { } cause ? $"{e}, caused by {FormatException(cause)}" : e.ToString();

    /// <summary>Returns the part of the message before the first colon.</summary>
    public static string getExceptionName(string message) => message.Split(':', 2) is [var name, _] ? name.Trim() : "Exception";
}
