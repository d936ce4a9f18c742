namespace Tarvenor.Engine;

/// Where a filled picture begins: the edge of a bar, the corner or edge round which a part of a clock turns, or the side from which a whole one starts.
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
