namespace Tarvenor.Content.Commands;

/// <summary>Determines when a command runs as part of "all".</summary>
public enum Stage
{
    /// <summary>Builds files from sources. Runs only if one of the sources has changed.</summary>
    Make,
    /// <summary>Builds files that refer to those of other commands. Runs after each change.</summary>
    Describe,
    /// <summary>Checks the results and merges them. Runs after each change.</summary>
    Join,
    /// <summary>Runs only if it is requested by name.</summary>
    OnRequest,
}
