namespace Tarvenor.WorldMap.Data;

/// Reads the observer mask of an entity signal.
public static class WmEntityObserversExtensions
{
    public static bool Includes(this int observers, WmEntityObservers observer) => (observers & (int)observer) != 0;
}
