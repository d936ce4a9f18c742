namespace Tarvenor.Content.Commands;

/// Determines when a command runs as part of "all".
public enum Stage
{
    /// Builds files from sources. Runs only if one of the sources has changed.
    Make,
    /// Builds files that refer to those of other commands. Runs after each change.
    Describe,
    /// Checks the results and merges them. Runs after each change.
    Join,
    /// Runs only if it is requested by name.
    OnRequest,
}
