namespace Tarvenor.Engine;

/// <summary>The corner of the first cell in a grid.</summary>
public enum GridCorner
{
    UpperLeft,
    UpperRight,
    LowerLeft,
    LowerRight,
}
