// The engine has already filtered its messages, so all levels are enabled in every build.
#define DEBUG
using Tarvenor.Services.Logging.Tags;

namespace Tarvenor.Services.Logging.Sinks;

/// <summary>Redirects the engine's log messages to `CoreLogger`, so that all sinks receive them.</summary>
public sealed class CoreLoggerVexelRedirect : ILogHandler
{
    const VexelRedirectCategory TAG = VexelRedirectCategory.Vexel_Debug;

    CoreLoggerVexelRedirect() { }

    public static bool IsEnabled => EngineLog.Handler is CoreLoggerVexelRedirect;

    public static void Enable()
    {
        if (IsEnabled) return;
        CoreLogger.AddHandler(new CoreLoggerVexelHandler(EngineLog.Handler));
        EngineLog.Handler = new CoreLoggerVexelRedirect();
    }

    public void Write(LogLevel level, object? source, string format, object?[] values)
    {
        if (level == LogLevel.Error) CoreLogger.ErrorFormat(TAG, source, format, values);
        else if (level == LogLevel.Warning) CoreLogger.WarningFormat(TAG, source, format, values);
        else if (level == LogLevel.Info) CoreLogger.LogFormat(TAG, source, format, values);
    }

    public void Report(Exception exception, object? source) => CoreLogger.Exception(TAG, exception, source);
}
