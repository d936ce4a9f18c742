namespace Tarvenor.Engine;

static class RayMaths
{
    /// Transforms the ray. The direction is not normalised, so distances along the ray are the same in both spaces.
    public static Ray Turned(this Ray ray, in Matrix4x4 m) => new(Vector3.Transform(ray.Origin, m), Vector3.TransformNormal(ray.Direction, m));

    /// Returns true if the ray enters the box from outside, with the distance.
    public static bool IsEntered(this Bounds box, Ray ray, out float distance)
    {
        // a component of 0 leads to an infinite distance with the correct sign, or to NaN on the face itself
        Vector3 a = (box.Min - ray.Origin) / ray.Direction, b = (box.Max - ray.Origin) / ray.Direction;
        Vector3 near = Vector3.Min(a, b), far = Vector3.Max(a, b);
        distance = MathF.Max(near.X, MathF.Max(near.Y, near.Z));
        return distance > 0 && distance <= MathF.Min(far.X, MathF.Min(far.Y, far.Z));
    }
}
