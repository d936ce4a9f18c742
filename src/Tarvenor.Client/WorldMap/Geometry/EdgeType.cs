namespace Tarvenor.WorldMap.Geometry;

/// The kind of grid line that a point lies on.
public enum EdgeType
{
    /// A free point, such as the start of a line.
    None = 0,
    /// A line of constant y.
    Horizontal = 1,
    /// A line of constant x.
    Vertical = 2,
    /// A grid point.
    Corner = 3,
}
