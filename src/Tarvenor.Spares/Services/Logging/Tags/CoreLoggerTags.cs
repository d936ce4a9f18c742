namespace Tarvenor.Services.Logging.Tags;

/// The log tag of native code.
[LoggerTag]
public enum CoreLoggerTags
{
    CoreLogger_Native = 0,
}
