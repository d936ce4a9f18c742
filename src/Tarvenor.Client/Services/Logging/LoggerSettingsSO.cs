namespace Tarvenor.Services.Logging;

/// The settings of the log sinks, built from content/facts/LoggerSettings.json.
public abstract class LoggerSettingsSO : DataAsset
{
    public const string SettingsPath = "QuillCore/Settings/Logger/";
    public const string FileName = "LoggerSettings";

    /// Null if the settings are missing; then nothing is logged.
    public static LoggerSettingsSO? Instance => BuiltIn.Load<LoggerSettingsSO>(SettingsPath + FileName);

    public List<LoggerCategory> LoggerCategories { get; init; } = [];
    /// Whether each line starts with the time.
    public bool LogTime { get; init; }
}

public sealed class CoreLoggerSettings : LoggerSettingsSO;
