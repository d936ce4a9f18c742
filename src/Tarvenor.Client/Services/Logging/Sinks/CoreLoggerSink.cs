/*
 * Packs messages of all levels but exceptions into an `Entry` and passes them to one abstract
 * `Write`; exceptions go to the other. The constructor builds a table of settings by full tag
 * name, which `LabelOf` consults to tell a derived sink whether to print a message and under which
 * label. Nothing is filtered before `Write`, so each derived sink has to make that check itself.
 */
using System.Globalization;

namespace Tarvenor.Services.Logging.Sinks;

/// <summary>Base class of sinks: reduces the eleven log methods to two, and looks up the settings of tags.</summary>
public abstract class CoreLoggerSink : ICoreLoggerHandler
{
    protected enum Level { Verbose, Log, Info, Warning, Error, Exception }

    /// <param name="Args">Null if the message is not a format string.</param>
    protected readonly record struct Entry(Level Level, Enum Tag, object? Message, object?[]? Args, object? Context)
    {
        /// <summary>
        /// Formats anew on each access. "{0} of {1}" with 3 and 5 gives "3 of 5", while a pattern
        /// with no arguments keeps its braces. A pattern that needs more arguments than it gets
        /// throws in the sink that reads this property.
        /// </summary>
        public string Text => Args is { Length: > 0 } ? string.Format(CultureInfo.InvariantCulture, $"{Message}", Args) : $"{Message}";
    }

    /// <summary>
    /// Keyed by full tag name: category "Tarvenor" with tag "City" is found under "Tarvenor_City".
    /// </summary>
    Dictionary<string, TagSettings> m_tags = [];

    protected CoreLoggerSink(List<LoggerCategory>? categories, bool logTime)
    {
        LogTime = logTime;
        TakeCategories(categories);
    }

    protected CoreLoggerSink(LoggerSettingsSO? settings) : this(settings?.LoggerCategories, settings is { LogTime: true }) { }

    protected bool LogTime { get; set; }
    protected string TimeStamp => LogTime ? CoreLoggerHelpers.GetTimeStamp() : "";

    public void Verbose(Enum tag, object? message, object? context) => Write(new(Level.Verbose, tag, message, null, context));
    /// <summary>
    /// Null arguments become an empty array, because null in `Args` marks a message that is not a
    /// format string. The other format methods do the same.
    /// </summary>
    public void VerboseFormat(Enum tag, object? context, string message, object?[] args) => Write(new(Level.Verbose, tag, message, args ?? [], context));
    public void Log(Enum tag, object? message, object? context) => Write(new(Level.Log, tag, message, null, context));
    public void LogFormat(Enum tag, object? context, string message, object?[] args) => Write(new(Level.Log, tag, message, args ?? [], context));
    public void Info(Enum tag, object? message, object? context) => Write(new(Level.Info, tag, message, null, context));
    public void InfoFormat(Enum tag, object? context, string message, object?[] args) => Write(new(Level.Info, tag, message, args ?? [], context));
    public void Warning(Enum tag, object? message, object? context) => Write(new(Level.Warning, tag, message, null, context));
    public void WarningFormat(Enum tag, object? context, string message, object?[] args) => Write(new(Level.Warning, tag, message, args ?? [], context));
    public void Error(Enum tag, object? message, object? context) => Write(new(Level.Error, tag, message, null, context));
    public void ErrorFormat(Enum tag, object? context, string message, object?[] args) => Write(new(Level.Error, tag, message, args ?? [], context));

    public void Exception(Enum tag, Exception? exception, object? context)
    {
        if (exception != null) Write(tag, exception, context);
    }

    protected abstract void Write(Entry entry);
    protected abstract void Write(Enum tag, Exception exception, object? context);

    /// <summary>Null keeps the current categories. Throws if a tag occurs twice.</summary>
    protected void TakeCategories(List<LoggerCategory>? categories)
    {
        if (categories == null) return;
        // The new table is filled before it replaces the old one. If `Add` throws on a duplicate,
        // the old settings stay in use, and no reader meets a half-filled table.
        var tags = new Dictionary<string, TagSettings>();
        foreach (var category in categories)
            foreach (var tag in category.TagSettingsEntries)
                tags.Add($"{category.CategoryName}_{tag.TagName}", tag with { CategoryName = category.CategoryName });
        m_tags = tags;
    }

    /// <summary>
    /// The member's name must equal the key exactly, including case. A value without a named member
    /// yields its number, which matches no key because keys contain an underscore.
    /// </summary>
    protected TagSettings? SettingsOf(Enum tag) => m_tags.GetValueOrDefault(tag.ToString());

    /// <summary>Returns a label such as "[Tarvenor][City]", or null if the tag is unknown or the level is disabled for it.</summary>
    protected string? LabelOf(Enum tag, Level level) =>
        SettingsOf(tag) is { } settings && IsOn(settings, level) ? $"[{settings.CategoryName}][{settings.TagName}]" : null;

    /// <summary>
    /// Gives the level in capitals, such as "WARNING", whatever the user's culture.
    /// </summary>
    protected static string WordOf(Level level) => level.ToString().ToUpperInvariant();

    /// <summary>
    /// The last case serves `Level.Exception`. A new level would also land there unless it gets a
    /// case of its own.
    /// </summary>
    static bool IsOn(TagSettings tag, Level level) => level switch
    {
        Level.Verbose => tag.Verbose,
        Level.Log => tag.Log,
        Level.Info => tag.Info,
        Level.Warning => tag.Warning,
        Level.Error => tag.Error,
        _ => tag.Exception,
    };
}
