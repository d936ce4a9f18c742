namespace Tarvenor.Services.Logging.Tags;

/// <summary>The log tag of the engine's messages while `CoreLoggerVexelRedirect` is enabled.</summary>
[LoggerTag]
public enum VexelRedirectCategory
{
    Vexel_Debug = 0,
}
