namespace Tarvenor.Services.Logging;

/// <summary>A group of tags with a common prefix.</summary>
public sealed class LoggerCategory
{
    public string CategoryName { get; init; } = "";
    public List<TagSettings> TagSettingsEntries { get; init; } = [];
}
