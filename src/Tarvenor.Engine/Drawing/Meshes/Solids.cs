namespace Tarvenor.Engine;

/// <summary>Adds solids with flat sides to a mesh. The position (x, y, z) is the centre of the base.</summary>
public static class Solids
{
    /// <summary>Boxes above this height get an additional ring of vertices near the ground, which limits the height of the baked ambient occlusion.</summary>
    const float BELT_FROM = 4, BELT = 1.2f;

    /// <summary>`taper` is the relative width of the top; 0 results in a pyramid. Bevelled edges catch the light and make the box look solid.</summary>
    public static void Box(this MeshBuilder b, Paint paint, float x, float y, float z, float width,
        float height, float depth, float taper = 1, float cut = 0, Paint? top = null)
    {
        var at = new Vector3(x, y, z);
        var size = new Vector2(width, depth) / 2;
        var last = Ring(at, size, cut);
        if (height > BELT_FROM)
        {
            var belt = Ring(at + new Vector3(0, BELT, 0), size * (1 + (taper - 1) * BELT / height), cut);
            b.Skin(paint, last, belt);
            last = belt;
        }
        var shoulder = Ring(at + new Vector3(0, height - cut, 0), size * taper, cut);
        b.Skin(paint, last, shoulder);
        if (cut > 0)
        {
            var cap = Ring(at + new Vector3(0, height, 0), size * taper - new Vector2(cut), cut);
            b.Skin(paint.Shaded(1.08f), shoulder, cap);
            shoulder = cap;
        }
        if (taper > 0) b.Face(top ?? paint, at, shoulder);
    }

    /// <summary>Adds a straight beam with four sides between two points.</summary>
    public static void Beam(this MeshBuilder b, Paint paint, Vector3 from, Vector3 to, float thickness)
    {
        var along = Maths.Normalize(to - from);
        var side = Maths.Normalize(Vector3.Cross(along, MathF.Abs(along.Y) > 0.9f ? Vector3.UnitX : Vector3.UnitY)) * thickness / 2;
        var up = Vector3.Cross(along, side);
        b.Skin(paint, Around(from), Around(to));
        b.Face(paint, to, Around(from));
        b.Face(paint, from, Around(to));
        Vector3[] Around(Vector3 p) => [p - side - up, p + side - up, p + side + up, p - side + up];
    }

    /// <summary>Connects two rings with the same number of points.</summary>
    public static void Skin(this MeshBuilder b, Paint paint, ReadOnlySpan<Vector3> low, ReadOnlySpan<Vector3> high)
    {
        var inside = (Middle(low) + Middle(high)) / 2;
        for (int i = 0; i < low.Length; i++)
        {
            int next = (i + 1) % low.Length;
            b.Face(paint, inside, low[i], low[next], high[next], high[i]);
        }
    }

    /// <summary>Adds flat ground around the origin. It consists of cells, so that it can have baked shading and a pattern. `paint` is called with the centre of
    /// each cell.</summary>
    public static void Floor(this MeshBuilder b, Func<float, float, Paint> paint, float y, float width, float depth, int cells)
    {
        for (int i = 0; i < cells; i++)
            for (int j = 0; j < cells; j++)
            {
                float x0 = width * (i / (float)cells - 0.5f), x1 = x0 + width / cells;
                float z0 = depth * (j / (float)cells - 0.5f), z1 = z0 + depth / cells;
                b.Face(paint((x0 + x1) / 2, (z0 + z1) / 2), new(0, y - 1, 0), new(x0, y, z0), new(x1, y, z0), new(x1, y, z1), new(x0, y, z1));
            }
    }

    static Vector3[] Ring(Vector3 at, Vector2 half, float cut)
    {
        float x = half.X, z = half.Y;
        if (cut == 0) return [at + new Vector3(-x, 0, -z), at + new Vector3(x, 0, -z), at + new Vector3(x, 0, z), at + new Vector3(-x, 0, z)];
        return
        [
            at + new Vector3(-x + cut, 0, -z), at + new Vector3(x - cut, 0, -z), at + new Vector3(x, 0, -z + cut), at + new Vector3(x, 0, z - cut),
            at + new Vector3(x - cut, 0, z), at + new Vector3(-x + cut, 0, z), at + new Vector3(-x, 0, z - cut), at + new Vector3(-x, 0, -z + cut),
        ];
    }

    static Vector3 Middle(ReadOnlySpan<Vector3> points)
    {
        var sum = Vector3.Zero;
        foreach (var p in points) sum += p;
        return sum / points.Length;
    }
}
