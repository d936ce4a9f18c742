namespace Tarvenor.Services.Logging;

/// What the sinks write. It is built in, from content/facts/LoggerSettings.json.
public abstract class LoggerSettingsSO : DataAsset
{
    public const string SettingsPath = "QuillCore/Settings/Logger/";
    public const string FileName = "LoggerSettings";

    /// None if it is missing: then nothing is written.
    public static LoggerSettingsSO? Instance => BuiltIn.Load<LoggerSettingsSO>(SettingsPath + FileName);

    public List<LoggerCategory> LoggerCategories { get; init; } = [];
    /// Each line begins with the time of day.
    public bool LogTime { get; init; }
}

public sealed class CoreLoggerSettings : LoggerSettingsSO;
