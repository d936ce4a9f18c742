namespace Tarvenor.Engine;

/// In which way a filled picture grows.
public enum FillMethod
{
    Horizontal,
    Vertical,
    /// Like the hand of a clock, round a corner.
    Radial90,
    /// Round the middle of an edge.
    Radial180,
    /// Round the middle.
    Radial360,
}
