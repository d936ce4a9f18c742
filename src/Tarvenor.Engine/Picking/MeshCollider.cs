namespace Tarvenor.Engine;

/// A collider with the triangles of a mesh, which are hit from both sides.
public sealed class MeshCollider : Collider
{
    [field: Authored] public Mesh? Mesh { get => field.OrNone(); set; }

    public override Bounds Bounds => Mesh == null ? new(Transform.Position, default) : Mesh.Bounds.Transformed(Transform.World);

    internal override bool Meets(Ray ray, out float distance)
    {
        distance = float.PositiveInfinity;
        if (Mesh == null || !Matrix4x4.Invert(Transform.World, out var toLocal)) return false;
        var local = ray.Turned(toLocal);
        var points = Mesh.Vertices;
        for (int part = 0; part < Mesh.SubMeshCount; part++)
        {
            var corners = Mesh.Triangles(part);
            for (int i = 0; i < corners.Length; i += 3)
                if (Meets(local, points[corners[i]], points[corners[i + 1]], points[corners[i + 2]], out float d)) distance = MathF.Min(distance, d);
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
