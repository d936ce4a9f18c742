namespace Tarvenor.Services.Logging.Sinks;

/// <summary>Appends messages to a text file. The file is opened for each message, and its size is not limited.</summary>
public sealed class CoreFileLoggerHandler(string directory, string file, LoggerSettingsSO? settings) : CoreLoggerSink(settings)
{
    readonly Lock m_lock = new();

    public CoreFileLoggerHandler(string directory, string file) : this(directory, file, LoggerSettingsSO.Instance) { }

    protected override void Write(Entry entry)
    {
        if (LabelOf(entry.Tag, entry.Level) is { } label) Append(entry.Level, label, entry.Text);
    }

    /// <summary>Exceptions are filtered by the switch for warnings.</summary>
    protected override void Write(Enum tag, Exception exception, object? context)
    {
        if (LabelOf(tag, Level.Warning) is { } label) Append(Level.Exception, label, exception.Message + exception.StackTrace);
    }

    void Append(Level level, string label, string text)
    {
        lock (m_lock)
        {
            Directory.CreateDirectory(directory);
            File.AppendAllLines(Path.Combine(directory, file), [$"[{WordOf(level)}] {TimeStamp} {label} {text}"]);
        }
    }
}
