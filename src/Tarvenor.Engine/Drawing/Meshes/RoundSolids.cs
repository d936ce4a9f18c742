/*
 * Builds solids from rings of points around an axis or a line, or from a grid of points around a
 * centre. Lathe and Tube join each ring to the previous one with Skin and close ends with Face,
 * while Ball adds its triangles directly. Face turns each polygon away from the inside point it is
 * given, so the corner order does not matter here.
 */
namespace Tarvenor.Engine;

/// <summary>Adds round and irregular solids to a mesh.</summary>
public static class RoundSolids
{
    /// <summary>Rotates a profile of (radius, height) pairs around the vertical axis, for columns, domes, jars or towers.</summary>
    public static void Lathe(this MeshBuilder b, Paint paint, float x, float y, float z, int sides, params ReadOnlySpan<(float Radius, float Height)> profile)
    {
        Vector3[]? last = null;
        foreach (var (radius, height) in profile)
        {
            var ring = new Vector3[sides];
            for (int i = 0; i < sides; i++)
            {
                // The half step makes flat sides face the axes: with 4 sides, the corners lie at
                // 45°, 135° and so on.
                var (sin, cos) = MathF.SinCos((i + 0.5f) * MathF.Tau / sides);
                ring[i] = new(x + sin * radius, y + height, z + cos * radius);
            }
            if (last != null) b.Skin(paint, last, ring);
            last = ring;
        }
        // Only the last ring is capped, facing away from the base point; the first stays open. A
        // final radius of 0 already ends in a tip.
        if (last != null && profile[^1].Radius > 0) b.Face(paint, new(x, y, z), last);
    }

    /// <summary>Adds a tube along a line of points with different radii, for trunks, limbs or whole animals.</summary>
    public static void Tube(this MeshBuilder b, Paint paint, int sides, params ReadOnlySpan<(Vector3 At, float Radius)> knots)
    {
        Vector3[]? last = null;
        for (int k = 0; k < knots.Length; k++)
        {
            var (at, radius) = knots[k];
            // Inner knots use the direction between their two neighbours, so that rings follow
            // bends; end knots use their only segment.
            var along = Maths.Normalize(knots[Math.Min(k + 1, knots.Length - 1)].At - knots[Math.Max(k - 1, 0)].At);
            // Near the vertical, a cross product with UnitY would be almost zero, so UnitZ
            // replaces it.
            var u = Maths.Normalize(Vector3.Cross(along, MathF.Abs(along.Y) > 0.9f ? Vector3.UnitZ : Vector3.UnitY));
            var v = Vector3.Cross(u, along);
            var ring = new Vector3[sides];
            for (int i = 0; i < sides; i++)
            {
                var (sin, cos) = MathF.SinCos((i + 0.5f) * MathF.Tau / sides);
                ring[i] = at + (u * cos + v * sin) * radius;
            }
            if (last != null) b.Skin(paint, last, ring);
            else b.Face(paint, at + along, ring);
            last = ring;
        }
        // The previous knot serves as the inside point, so a tube needs at least two knots.
        if (last != null) b.Face(paint, knots[^2].At, last);
    }

    /// <summary>Adds an irregular sphere that is brighter at the top, for treetops, rocks or heads.</summary>
    public static void Ball(this MeshBuilder b, Paint paint, Vector3 center, Vector3 radius, int sides = 6, int rings = 3, float rough = 0.12f)
    {
        var points = new Vector3[rings + 1, sides];
        for (int ring = 0; ring <= rings; ring++)
            for (int side = 0; side < sides; side++)
            {
                // Each ring is turned by half a side against the one above, which staggers the
                // triangles.
                var (sinTurn, cosTurn) = MathF.SinCos((side + ring * 0.5f) * MathF.Tau / sides);
                var (sinUp, cosUp) = MathF.SinCos(ring * MathF.PI / rings);
                // Pole points stay undented, because all sides must meet there in one point.
                float dent = ring == 0 || ring == rings ? 1 : 1 + b.Random.Range(-rough, rough);
                points[ring, side] = center + new Vector3(sinTurn * sinUp, cosUp, cosTurn * sinUp) * radius * dent;
            }
        for (int ring = 0; ring < rings; ring++)
        {
            // With 3 rings the brightness is 1.1, 0.96 and 0.82; Max prevents a division by zero
            // with one ring.
            var shaded = paint.Shaded(1.1f - 0.28f * ring / Math.Max(1, rings - 1));
            for (int side = 0; side < sides; side++)
            {
                int next = (side + 1) % sides, before = (side + sides - 1) % sides;
                // At the poles, one triangle of each pair collapses, and Face drops it for lack of
                // a normal.
                b.Face(shaded, center, points[ring, side], points[ring + 1, before], points[ring + 1, side]);
                b.Face(shaded, center, points[ring, side], points[ring + 1, side], points[ring, next]);
            }
        }
    }
}
