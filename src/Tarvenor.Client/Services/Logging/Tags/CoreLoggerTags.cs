namespace Tarvenor.Services.Logging.Tags;

/// What code outside the runtime logs.
[LoggerTag]
public enum CoreLoggerTags
{
    CoreLogger_Native = 0,
}
