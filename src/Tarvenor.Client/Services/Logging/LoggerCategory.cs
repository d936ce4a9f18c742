namespace Tarvenor.Services.Logging;

/// The tags whose names begin with one word.
public sealed class LoggerCategory
{
    public string CategoryName { get; init; } = "";
    public List<TagSettings> TagSettingsEntries { get; init; } = [];
}
