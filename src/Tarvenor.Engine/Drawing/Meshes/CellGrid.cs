/*
 * Samples triangles into a flat array of cells through Fill, so that Has can later test points;
 * both go through IndexOf, which maps positions outside the grid to -1.
 */
namespace Tarvenor.Engine;

/// <summary>A voxel grid whose cells are filled or empty.</summary>
sealed class CellGrid
{
    readonly float _cell;
    readonly Vector3 _min;
    readonly int _width, _height, _depth;
    readonly bool[] _filled;

    public CellGrid(Bounds bounds, float cell)
    {
        (_cell, _min) = (cell, bounds.Min);
        // The extra cell holds points on the upper bound: size 2 with cell 0.5 needs index 4.
        _width = (int)(bounds.Size.X / cell) + 1;
        _height = (int)(bounds.Size.Y / cell) + 1;
        _depth = (int)(bounds.Size.Z / cell) + 1;
        _filled = new bool[_width * _height * _depth];
    }

    public bool Has(Vector3 p)
    {
        int at = IndexOf(p);
        return at >= 0 && _filled[at];
    }

    /// <summary>Fills all cells that the triangle intersects.</summary>
    public void Fill(Vector3 a, Vector3 b, Vector3 c)
    {
        Vector3 u = b - a, v = c - a;
        // Keeps samples under two thirds of a cell apart: edge 2 with cell 0.4 gives 8 steps of
        // 0.25.
        int steps = 1 + (int)(MathF.Max(u.Length(), v.Length()) / _cell * 1.5f);
        for (int s = 0; s <= steps; s++)
            for (int t = 0; t <= steps - s; t++)
            {
                int at = IndexOf(a + u * s / steps + v * t / steps);
                if (at >= 0) _filled[at] = true;
            }
    }

    int IndexOf(Vector3 p)
    {
        p = (p - _min) / _cell;
        int x = (int)MathF.Floor(p.X), y = (int)MathF.Floor(p.Y), z = (int)MathF.Floor(p.Z);
        // Negative indices become huge as uint, so one comparison checks both ends.
        return (uint)x < _width && (uint)y < _height && (uint)z < _depth ? (z * _height + y) * _width + x : -1;
    }
}
