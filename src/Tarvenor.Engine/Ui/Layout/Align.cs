namespace Tarvenor.Engine;

/// <summary>The alignment of an element in a larger area.</summary>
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
    /// <summary>Returns the fraction of the free space on the left: 0, 0.5 or 1.</summary>
    public static float Left(this Align align) => (int)align % 3 / 2f;
    /// <summary>Returns the fraction of the free space above: 0, 0.5 or 1.</summary>
    public static float Above(this Align align) => (int)align / 3 / 2f;
}
