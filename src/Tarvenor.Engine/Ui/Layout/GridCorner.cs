namespace Tarvenor.Engine;

/// Where the first cell of a grid lies.
public enum GridCorner
{
    UpperLeft,
    UpperRight,
    LowerLeft,
    LowerRight,
}
