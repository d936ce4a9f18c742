namespace Tarvenor.Engine;

/// A shape that rays meet.
public abstract class Collider : Component
{
    /// All that are on.
    internal static List<Collider> All { get; } = [];

    /// The box around it in the world.
    public abstract Bounds Bounds { get; }

    /// The distance to where the ray enters. A ray that begins inside passes.
    internal abstract bool Meets(Ray ray, out float distance);

    internal override void Attach() => All.Add(this);
    internal override void Detach() => All.Remove(this);
}
