namespace Tarvenor.Engine;

/// <summary>Draws the mesh of the `MeshFilter` on the same object.</summary>
public sealed class MeshRenderer : Renderer
{
    MeshFilter? _filter;

    public override Bounds Bounds => Mesh is { } mesh ? mesh.Bounds.Transformed(Transform.World) : new(Transform.Position, default);

    /// <summary>Called several times per frame for each renderer, so it must not search or cast.</summary>
    Mesh? Mesh
    {
        get
        {
            if (_filter?.Is(ObjectState.Destroyed) != false) _filter = Get<MeshFilter>();
            return _filter?.SharedMesh is { } mesh && !mesh.Is(ObjectState.Destroyed) ? mesh : null;
        }
    }

    /// <summary>Returns true if the ray meets the mesh from outside its bounds, with the distance.</summary>
    public bool IsMet(Ray ray, out float distance)
    {
        distance = float.PositiveInfinity;
        if (Mesh is not { } mesh || !Matrix4x4.Invert(Transform.World, out var toLocal)) return false;
        var local = ray.Turned(toLocal);
        return mesh.Bounds.IsEntered(local, out _) && mesh.IsMet(local, out distance);
    }

    internal override void AddTo(DrawList list, Vector3 eye)
    {
        if (Mesh is not { SubMeshCount: > 0 } mesh) return;
        var instance = new InstanceData(Tint with { A = Halo }, Transform.World);
        float distance = Vector3.Distance(eye, Vector3.Transform(mesh.Bounds.Center, instance.Place));
        for (int i = 0; i < MaterialCount; i++)
        {
            int part = Math.Min(i, mesh.SubMeshCount - 1);
            list.Add(mesh, part, MaterialAt(i), instance, DrawKey.Of(MaterialAt(i), mesh, part, SortingOrder, distance));
        }
    }

    internal override void AddShadowTo(DrawList list)
    {
        if (Mesh is not { } mesh || SharedMaterial is not { Queue: < 2500 } material) return;
        var instance = new InstanceData(default, Transform.World);
        for (int part = 0; part < mesh.SubMeshCount; part++) list.Add(mesh, part, material, instance, DrawKey.Of(mesh, part));
    }
}
