namespace Tarvenor.Engine;

/// <summary>Base class for shapes that can be hit by raycasts.</summary>
public abstract class Collider : Component
{
    /// <summary>All enabled colliders.</summary>
    internal static List<Collider> All { get; } = [];

    /// <summary>The bounding box in world space.</summary>
    public abstract Bounds Bounds { get; }

    /// <summary>Returns the distance at which the ray enters the shape. Rays that start inside do not hit it.</summary>
    internal abstract bool Meets(Ray ray, out float distance);

    internal override void Attach() => All.Add(this);
    internal override void Detach() => All.Remove(this);
}
