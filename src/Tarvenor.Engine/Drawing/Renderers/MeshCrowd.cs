namespace Tarvenor.Engine;

/// Draws one mesh at many places that never change: trees, stones, lamps. It costs far less than an object for each.
public sealed class MeshCrowd : Renderer
{
    InstanceData[] _instances = [];
    Bounds _bounds;

    [field: Authored] public Mesh? SharedMesh { get; set; }
    /// In the space of the object when it wakes.
    [Authored] public Matrix4x4[] Places = [];

    public override Bounds Bounds => _bounds;

    protected override void OnWake()
    {
        if (SharedMesh.OrNone() is not { } mesh || Places.Length == 0) return;
        _instances = new InstanceData[Places.Length];
        for (int i = 0; i < Places.Length; i++)
        {
            _instances[i] = new(Tint with { A = Halo }, Places[i] * Transform.World);
            var own = mesh.Bounds.Transformed(_instances[i].Place);
            _bounds = i == 0 ? own : _bounds.Including(own);
        }
    }

    internal override void AddTo(DrawList list, Vector3 eye)
    {
        if (SharedMesh.OrNone() is not { } mesh || SharedMaterial is not { } material) return;
        ulong key = DrawKey.Of(material, mesh, 0, SortingOrder, Vector3.Distance(eye, _bounds.Center));
        foreach (ref readonly var instance in _instances.AsSpan()) list.Add(mesh, 0, material, instance, key);
    }

    internal override void AddShadowTo(DrawList list)
    {
        if (SharedMesh.OrNone() is not { } mesh || SharedMaterial is not { Queue: < 2500 } material) return;
        ulong key = DrawKey.Of(mesh, 0);
        foreach (ref readonly var instance in _instances.AsSpan()) list.Add(mesh, 0, material, instance, key);
    }
}
