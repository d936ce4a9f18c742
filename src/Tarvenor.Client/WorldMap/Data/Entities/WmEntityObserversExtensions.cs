namespace Tarvenor.WorldMap.Data;

/// <summary>Reads the observer mask of an entity signal.</summary>
public static class WmEntityObserversExtensions
{
    public static bool Includes(this int observers, WmEntityObservers observer) => (observers & (int)observer) != 0;
}
