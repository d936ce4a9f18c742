namespace Tarvenor.Content.Commands;

/// When "all" runs a command.
public enum Stage
{
    /// Makes files out of sources. Runs again only when one of them has changed.
    Make,
    /// Makes files that tell where others lie. Runs after every change.
    Describe,
    /// Looks at what was made and joins it. Runs after every change.
    Join,
    /// Only when somebody asks for it by name.
    OnRequest,
}
