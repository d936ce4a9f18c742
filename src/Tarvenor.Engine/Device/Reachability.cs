namespace Tarvenor.Engine;

/// Over what kind of network the game host can be reached.
public enum Reachability
{
    None,
    Metered,
    Unmetered,
}
