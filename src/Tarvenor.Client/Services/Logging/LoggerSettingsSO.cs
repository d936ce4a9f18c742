namespace Tarvenor.Services.Logging;

/// <summary>The settings of the log sinks, built from content/facts/LoggerSettings.json.</summary>
public abstract class LoggerSettingsSO : DataAsset
{
    public const string SettingsPath = "QuillCore/Settings/Logger/";
    public const string FileName = "LoggerSettings";

    /// <summary>Null if the settings are missing; then nothing is logged.</summary>
    public static LoggerSettingsSO? Instance => BuiltIn.Load<LoggerSettingsSO>(SettingsPath + FileName);

    public List<LoggerCategory> LoggerCategories { get; init; } = [];
    /// <summary>Whether each line starts with the time.</summary>
    public bool LogTime { get; init; }
}

public sealed class CoreLoggerSettings : LoggerSettingsSO;
