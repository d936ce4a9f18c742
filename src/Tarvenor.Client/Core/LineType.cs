namespace Tarvenor.Core;

/// How a line runs over the map.
public enum LineType
{
    Horizontal = 0,
    Vertial = 1,
    Sloped = 2,
    /// It ends where it starts.
    Point = 3,
}
