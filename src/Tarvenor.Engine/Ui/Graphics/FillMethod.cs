namespace Tarvenor.Engine;

/// The way in which a filled image grows.
public enum FillMethod
{
    Horizontal,
    Vertical,
    /// Rotates around a corner.
    Radial90,
    /// Rotates around the middle of an edge.
    Radial180,
    /// Rotates around the centre.
    Radial360,
}
