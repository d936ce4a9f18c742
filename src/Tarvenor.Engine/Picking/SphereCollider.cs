/*
 * Intersects rays with a sphere in world space, because its radius stays uniform even if the scale
 * is not.
 */
namespace Tarvenor.Engine;

/// <summary>A sphere. With a non-uniform scale, the largest component determines its radius.</summary>
public sealed class SphereCollider : Collider
{
    [field: Authored] public Vector3 Center { get; set; }
    [field: Authored] public float Radius { get; set; } = 0.5f;

    public override Bounds Bounds => new(Transform.ToWorld(Center), new(WorldRadius * 2));

    float WorldRadius
    {
        get
        {
            var scale = Vector3.Abs(Transform.WorldScale);
            return Radius * MathF.Max(scale.X, MathF.Max(scale.Y, scale.Z));
        }
    }

    internal override bool Meets(Ray ray, out float distance)
    {
        var way = Transform.ToWorld(Center) - ray.Origin;
        float along = Vector3.Dot(way, ray.Direction), radius = WorldRadius;
        // The squared half length of the chord, negative on a miss. For a centre 5 ahead and
        // radius 1 it is 1 - 25 + 25 = 1, so the ray enters at 4.
        float half = radius * radius - way.LengthSquared() + along * along;
        distance = along - MathF.Sqrt(MathF.Max(half, 0));
        return half >= 0 && distance > 0;
    }
}
