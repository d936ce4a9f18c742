namespace Tarvenor.Engine;

/// Where something lies in a larger room.
public enum Align
{
    UpperLeft,
    UpperCenter,
    UpperRight,
    MiddleLeft,
    MiddleCenter,
    MiddleRight,
    LowerLeft,
    LowerCenter,
    LowerRight,
}

public static class Aligns
{
    /// What of the free room lies on the left: 0, ½ or 1.
    public static float Left(this Align align) => (int)align % 3 / 2f;
    /// What of the free room lies above: 0, ½ or 1.
    public static float Above(this Align align) => (int)align / 3 / 2f;
}
