namespace Tarvenor.Engine;

static class RayMaths
{
    /// <summary>Transforms the ray. The direction is not normalised, so distances along the ray are the same in both spaces.</summary>
    public static Ray Turned(this Ray ray, in Matrix4x4 m) => new(Vector3.Transform(ray.Origin, m), Vector3.TransformNormal(ray.Direction, m));

    /// <summary>Returns true if the ray enters the box from outside, with the distance.</summary>
    public static bool IsEntered(this Bounds box, Ray ray, out float distance)
    {
        // a component of 0 leads to an infinite distance with the correct sign, or to NaN on the face itself
        Vector3 a = (box.Min - ray.Origin) / ray.Direction, b = (box.Max - ray.Origin) / ray.Direction;
        Vector3 near = Vector3.Min(a, b), far = Vector3.Max(a, b);
        distance = MathF.Max(near.X, MathF.Max(near.Y, near.Z));
        return distance > 0 && distance <= MathF.Min(far.X, MathF.Min(far.Y, far.Z));
    }

    /// <summary>Returns true if the ray meets a triangle of the mesh, with the distance of the nearest one.</summary>
    public static bool IsMet(this Mesh mesh, Ray ray, out float distance)
    {
        distance = float.PositiveInfinity;
        var points = mesh.Vertices;
        for (int part = 0; part < mesh.SubMeshCount; part++)
        {
            var corners = mesh.Triangles(part);
            for (int i = 0; i < corners.Length; i += 3)
                if (Meets(ray, points[corners[i]], points[corners[i + 1]], points[corners[i + 2]], out float d)) distance = MathF.Min(distance, d);
        }
        return float.IsFinite(distance);
    }

    static bool Meets(Ray ray, Vector3 a, Vector3 b, Vector3 c, out float distance)
    {
        distance = 0;
        Vector3 ab = b - a, ac = c - a, across = Vector3.Cross(ray.Direction, ac);
        float area = Vector3.Dot(ab, across);
        if (area == 0) return false;
        var way = ray.Origin - a;
        float u = Vector3.Dot(way, across) / area;
        var turned = Vector3.Cross(way, ab);
        float v = Vector3.Dot(ray.Direction, turned) / area;
        distance = Vector3.Dot(ac, turned) / area;
        return u >= 0 && v >= 0 && u + v <= 1 && distance > 0;
    }
}
