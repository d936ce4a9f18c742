namespace Tarvenor.Services.Logging.Sinks;

/// Writes into the engine's log, each line in the colour of its tag. A line that fails never fails whoever logs it.
/// <param name="engineLog">As it is now: a later redirect does not come between.</param>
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

    /// Exceptions are heard where errors are.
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

    /// A redirect would bring the report back here.
    static void ReportFailure(string what, Exception failure)
    {
        if (!CoreLoggerVexelRedirect.IsEnabled) EngineLog.Write(LogLevel.Error, null, "Error logging {0}\n{1}", what, failure.Message);
    }
}
