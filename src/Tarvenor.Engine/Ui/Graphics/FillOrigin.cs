namespace Tarvenor.Engine;

/// <summary>The start of a filled image: the edge of a bar, the pivot of a quarter or half circle, or the starting side of a full circle.</summary>
public enum FillOrigin
{
    Left,
    Bottom,
    Right,
    Top,
    LowerLeft,
    UpperLeft,
    UpperRight,
    LowerRight,
}
