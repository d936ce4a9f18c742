/*
 * Tests rays in the box's own space, where its faces are parallel to the axes.
 */
namespace Tarvenor.Engine;

/// <summary>A box that is rotated and scaled with its object.</summary>
public sealed class BoxCollider : Collider
{
    [field: Authored] public Vector3 Center { get; set; }
    [field: Authored] public Vector3 Size { get; set; } = Vector3.One;

    public override Bounds Bounds => new Bounds(Center, Size).Transformed(Transform.World);

    internal override bool Meets(Ray ray, out float distance)
    {
        // At scale 2, a ray from z = -5 starts at -2.5 with direction 0.5, so it still enters at
        // 4.
        distance = 0;
        return Matrix4x4.Invert(Transform.World, out var toLocal) && new Bounds(Center, Size).IsEntered(ray.Turned(toLocal), out distance);
    }
}
