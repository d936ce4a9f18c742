namespace Tarvenor.Engine;

/// <summary>The type of network connection to the game server.</summary>
public enum Reachability
{
    None,
    Metered,
    Unmetered,
}
