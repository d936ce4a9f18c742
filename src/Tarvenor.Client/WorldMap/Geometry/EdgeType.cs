namespace Tarvenor.WorldMap.Geometry;

/// <summary>The kind of grid line that a point lies on.</summary>
public enum EdgeType
{
    /// <summary>A free point, such as the start of a line.</summary>
    None = 0,
    /// <summary>A line of constant y.</summary>
    Horizontal = 1,
    /// <summary>A line of constant x.</summary>
    Vertical = 2,
    /// <summary>A grid point.</summary>
    Corner = 3,
}
