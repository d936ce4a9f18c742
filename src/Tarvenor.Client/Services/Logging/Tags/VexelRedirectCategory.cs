namespace Tarvenor.Services.Logging.Tags;

/// The log tag of the engine's messages while `CoreLoggerVexelRedirect` is enabled.
[LoggerTag]
public enum VexelRedirectCategory
{
    Vexel_Debug = 0,
}
