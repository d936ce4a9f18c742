namespace Tarvenor.Engine;

/// The type of network connection to the game server.
public enum Reachability
{
    None,
    Metered,
    Unmetered,
}
