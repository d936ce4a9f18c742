namespace Tarvenor.Services.Logging.Tags;

/// <summary>The log tag of native code.</summary>
[LoggerTag]
public enum CoreLoggerTags
{
    CoreLogger_Native = 0,
}
