namespace Tarvenor.Engine;

/// Base class for shapes that can be hit by raycasts.
public abstract class Collider : Component
{
    /// All enabled colliders.
    internal static List<Collider> All { get; } = [];

    /// The bounding box in world space.
    public abstract Bounds Bounds { get; }

    /// Returns the distance at which the ray enters the shape. Rays that start inside do not hit it.
    internal abstract bool Meets(Ray ray, out float distance);

    internal override void Attach() => All.Add(this);
    internal override void Detach() => All.Remove(this);
}
