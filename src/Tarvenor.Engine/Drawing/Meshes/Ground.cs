namespace Tarvenor.Engine;

/// <summary>Generates terrain and water in rings around the origin, with a high resolution near the centre and a low one far away.</summary>
public static class Ground
{
    /// <summary>Returns radii with increasing distances, each `growth` times as large as the previous one.</summary>
    public static List<float> Radii(float from, float to, float step, float growth = 1)
    {
        var radii = new List<float> { from };
        while (radii[^1] < to - step / 2)
        {
            radii.Add(radii[^1] + step);
            step *= growth;
        }
        radii[^1] = to;
        return radii;
    }

    /// <summary>`paint` is called with the centre and the normal of each triangle. Triangles without a paint are skipped.</summary>
    public static void Land(this MeshBuilder b, IReadOnlyList<float> radii, int parts, Func<float, float, float> height, Func<Vector3, Vector3, Paint?> paint)
    {
        for (int ring = 0; ring + 1 < radii.Count; ring++)
            for (int part = 0; part < parts; part++)
            {
                Vector3 a = At(ring, part), c = At(ring, part + 1), d = At(ring + 1, part), e = At(ring + 1, part + 1);
                // every second ring is rotated by half a segment, so that the triangles are nearly equilateral
                if (ring % 2 == 0) Add(a, c, d, c, e, d);
                else Add(a, e, d, a, c, e);
            }

        void Add(Vector3 a, Vector3 c, Vector3 d, Vector3 p, Vector3 q, Vector3 r)
        {
            Triangle(a, c, d);
            Triangle(p, q, r);
        }

        void Triangle(Vector3 p, Vector3 q, Vector3 r)
        {
            var normal = Maths.Normalize(Vector3.Cross(q - p, r - p));
            if (normal.Y < 0) normal = -normal;
            var middle = (p + q + r) / 3;
            if (paint(middle, normal) is { } own) b.Face(own, middle - normal, p, q, r);
        }

        Vector3 At(int ring, int part)
        {
            var at = Polar((part + ring % 2 * 0.5f) * 360 / parts, radii[ring]);
            return at with { Y = height(at.X, at.Z) };
        }
    }

    /// <summary>A flat surface for the shader World/River. The red channel contains the depth of the water, from 0 at the shore to 1 at `deep`.</summary>
    public static Mesh Water(string name, IReadOnlyList<float> radii, int parts, float level, float deep, Func<float, float, float> ground)
    {
        var (points, colors, corners) = (new List<Vector3>(), new List<Color32>(), new List<int>());
        foreach (float radius in radii)
            for (int part = 0; part < parts; part++)
            {
                var at = Polar(part * 360f / parts, radius);
                points.Add(at with { Y = level });
                colors.Add(new Color(Maths.Clamp01((level - ground(at.X, at.Z)) / deep), 0, 0, 0));
            }
        for (int ring = 0; ring + 1 < radii.Count; ring++)
            for (int part = 0; part < parts; part++)
            {
                int a = ring * parts + part, c = ring * parts + (part + 1) % parts, d = a + parts, e = c + parts;
                if ((colors[a].R | colors[c].R | colors[d].R | colors[e].R) != 0) corners.AddRange([a, d, c, c, d, e]);
            }
        var mesh = new Mesh { Name = name };
        mesh.SetVertices(points);
        mesh.SetColors(colors);
        mesh.SetTriangles(corners);
        return mesh;
    }

    /// <summary>The angle is in degrees, clockwise from +z as seen from above.</summary>
    public static Vector3 Polar(float angle, float radius, float height = 0)
    {
        var (sin, cos) = MathF.SinCos(angle * Maths.DegreesToRadians);
        return new(sin * radius, height, cos * radius);
    }
}
