namespace Tarvenor.Core;

/// <summary>How a line runs over the map.</summary>
public enum LineType
{
    Horizontal = 0,
    Vertial = 1,
    Sloped = 2,
    /// <summary>It ends where it starts.</summary>
    Point = 3,
}
