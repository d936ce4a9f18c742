namespace Tarvenor.Services.Logging;

/// A group of tags with a common prefix.
public sealed class LoggerCategory
{
    public string CategoryName { get; init; } = "";
    public List<TagSettings> TagSettingsEntries { get; init; } = [];
}
