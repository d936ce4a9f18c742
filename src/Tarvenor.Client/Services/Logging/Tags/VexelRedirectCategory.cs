namespace Tarvenor.Services.Logging.Tags;

/// The engine's own entries, while they are redirected.
[LoggerTag]
public enum VexelRedirectCategory
{
    Vexel_Debug = 0,
}
