namespace Tarvenor.Engine;

/// <summary>A collider with the triangles of a mesh, which are hit from both sides.</summary>
public sealed class MeshCollider : Collider
{
    [field: Authored] public Mesh? Mesh { get => field.OrNone(); set; }

    public override Bounds Bounds => Mesh == null ? new(Transform.Position, default) : Mesh.Bounds.Transformed(Transform.World);

    internal override bool Meets(Ray ray, out float distance)
    {
        distance = float.PositiveInfinity;
        return Mesh != null && Matrix4x4.Invert(Transform.World, out var toLocal) && Mesh.IsMet(ray.Turned(toLocal), out distance);
    }
}
