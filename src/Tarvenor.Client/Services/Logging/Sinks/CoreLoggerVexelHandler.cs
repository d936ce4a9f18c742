namespace Tarvenor.Services.Logging.Sinks;

/// <summary>Writes messages to the engine's log in the colour of their tag. Catches its own exceptions.</summary>
/// <param name="engineLog">The handler before any redirect, to avoid a loop.</param>
public sealed class CoreLoggerVexelHandler(ILogHandler engineLog, LoggerSettingsSO? settings) : CoreLoggerSink(settings)
{
    public CoreLoggerVexelHandler(ILogHandler engineLog) : this(engineLog, LoggerSettingsSO.Instance) { }

    protected override void Write(Entry entry)
    {
        if (LabelOf(entry.Tag, entry.Level) is not { } label) return;
        var level = entry.Level switch { Level.Error => LogLevel.Error, Level.Warning => LogLevel.Warning, _ => LogLevel.Info };
        string message = "";
        try
        {
            message = CoreLoggerHelpers.GetString(entry.Message);
            string format = entry.Args == null ? message.Replace("{", "{{").Replace("}", "}}") : message;
            string color = CoreLoggerHelpers.ToHex(SettingsOf(entry.Tag)!.Color);
            engineLog.Write(level, entry.Context as EngineObject, $"<color={color}>{TimeStamp}{label} {format}</color>", entry.Args ?? []);
        }
        catch (Exception e)
        {
            string call = entry.Args == null ? $"[{entry.Level}] message with" : $"[{entry.Level}Format] message my";
            ReportFailure($"{call} Tag [{entry.Tag}] and Message {message}.", e);
        }
    }

    /// <summary>Exceptions are filtered by the switch for errors.</summary>
    protected override void Write(Enum tag, Exception exception, object? context)
    {
        if (LabelOf(tag, Level.Error) == null) return;
        try
        {
            engineLog.Report(exception, context as EngineObject);
        }
        catch (Exception e)
        {
            ReportFailure($"[Exception] message with Tag [{tag}]", e);
        }
    }

    /// <summary>Reports nothing while the redirect is enabled, because the report would return to this sink.</summary>
    static void ReportFailure(string what, Exception failure)
    {
        if (!CoreLoggerVexelRedirect.IsEnabled) EngineLog.Write(LogLevel.Error, null, "Error logging {0}\n{1}", what, failure.Message);
    }
}
