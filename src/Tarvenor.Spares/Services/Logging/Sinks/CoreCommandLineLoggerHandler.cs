/*
 * Prints each entry on one console line, once `LabelOf` has returned a label for its tag and
 * level; a null label drops the entry. Exceptions are turned into entries and take the same path.
 */
namespace Tarvenor.Services.Logging.Sinks;

/// <summary>Writes messages to the standard output, with settings of its own.</summary>
public sealed class CoreCommandLineLoggerHandler(List<LoggerCategory>? loggerCategories, bool showTimeStamp) : CoreLoggerSink(loggerCategories, showTimeStamp)
{
    public void SetShowTimestamp(bool show) => LogTime = show;
    public void SetLoggerCategories(List<LoggerCategory>? categories) => TakeCategories(categories);

    protected override void Write(Entry entry)
    {
        if (LabelOf(entry.Tag, entry.Level) is { } label) Console.WriteLine($"{TimeStamp}[{WordOf(entry.Level)}]{label} {entry.Text}");
    }

    /// <summary>
    /// The stack trace is null for an exception that was never thrown, so then the message stands
    /// alone.
    /// </summary>
    protected override void Write(Enum tag, Exception exception, object? context) =>
        Write(new(Level.Exception, tag, exception.StackTrace is { } stack ? exception.Message + Environment.NewLine + stack : exception.Message,
            null, context));
}
