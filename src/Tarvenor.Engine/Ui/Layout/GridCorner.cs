namespace Tarvenor.Engine;

/// The corner of the first cell in a grid.
public enum GridCorner
{
    UpperLeft,
    UpperRight,
    LowerLeft,
    LowerRight,
}
