/*
 * Stores a box as centre and full size, and derives the corners from them on each access.
 * Combining boxes goes through the corners and back with FromMinMax.
 */
namespace Tarvenor.Engine;

/// <summary>An axis-aligned bounding box.</summary>
public readonly record struct Bounds(Vector3 Center, Vector3 Size)
{
    public Vector3 Extents => Size / 2;
    public Vector3 Min => Center - Extents;
    public Vector3 Max => Center + Extents;

    public static Bounds FromMinMax(Vector3 min, Vector3 max) => new((min + max) / 2, max - min);

    public static Bounds Of(ReadOnlySpan<Vector3> points)
    {
        // No points result in a box of size zero at the origin, so a later Including also encloses
        // the origin.
        if (points.IsEmpty) return default;
        Vector3 min = points[0], max = points[0];
        foreach (var p in points)
        {
            min = Vector3.Min(min, p);
            max = Vector3.Max(max, p);
        }
        return FromMinMax(min, max);
    }

    public bool Contains(Vector3 p) => Vector3.Clamp(p, Min, Max) == p;
    /// <summary>
    /// Boxes that only touch count as intersecting, just as Contains accepts points on the border.
    /// </summary>
    public bool Intersects(Bounds b) =>
        Min.X <= b.Max.X && Max.X >= b.Min.X && Min.Y <= b.Max.Y && Max.Y >= b.Min.Y && Min.Z <= b.Max.Z && Max.Z >= b.Min.Z;
    public Bounds Including(Vector3 p) => FromMinMax(Vector3.Min(Min, p), Vector3.Max(Max, p));
    public Bounds Including(Bounds b) => FromMinMax(Vector3.Min(Min, b.Min), Vector3.Max(Max, b.Max));

    /// <summary>Returns the axis-aligned box around the transformed one.</summary>
    public Bounds Transformed(in Matrix4x4 m)
    {
        // Absolute values add up each axis's reach whatever its sign. A quarter turn about z makes
        // extents (2, 1, 3) of (1, 2, 3). Translation only moves the centre.
        var e = Extents;
        var extents = new Vector3(
            MathF.Abs(m.M11) * e.X + MathF.Abs(m.M21) * e.Y + MathF.Abs(m.M31) * e.Z,
            MathF.Abs(m.M12) * e.X + MathF.Abs(m.M22) * e.Y + MathF.Abs(m.M32) * e.Z,
            MathF.Abs(m.M13) * e.X + MathF.Abs(m.M23) * e.Y + MathF.Abs(m.M33) * e.Z);
        return new(Vector3.Transform(Center, m), extents * 2);
    }
}
