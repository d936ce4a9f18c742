namespace Tarvenor.Engine;

static class RayMaths
{
    /// Into another space. The direction keeps its changed length, so distances along the ray mean the same in both.
    public static Ray Turned(this Ray ray, in Matrix4x4 m) => new(Vector3.Transform(ray.Origin, m), Vector3.TransformNormal(ray.Direction, m));

    /// Whether the ray enters the box from outside, and where.
    public static bool IsEntered(this Bounds box, Ray ray, out float distance)
    {
        // a direction of 0 gives an infinite distance of the fitting sign, or none at all on the face itself
        Vector3 a = (box.Min - ray.Origin) / ray.Direction, b = (box.Max - ray.Origin) / ray.Direction;
        Vector3 near = Vector3.Min(a, b), far = Vector3.Max(a, b);
        distance = MathF.Max(near.X, MathF.Max(near.Y, near.Z));
        return distance > 0 && distance <= MathF.Min(far.X, MathF.Min(far.Y, far.Z));
    }
}
