/*
 * Keeps world-space instance data and bounds for many copies of one mesh, and recalculates both
 * only when `Bounds` is read after the transform has changed. `AddTo` and `AddShadowTo` submit
 * this cached data as it is, so `Bounds` has to be read before them. A new tint, halo or set of
 * places therefore shows only after the next change of the transform.
 */
namespace Tarvenor.Engine;

/// <summary>Draws one mesh at many fixed positions, such as trees, stones or a flock of birds. This is much cheaper than one object each.</summary>
public sealed class MeshCrowd : Renderer
{
    InstanceData[] _instances = [];
    Bounds _bounds;

    [field: Authored] public Mesh? SharedMesh { get; set; }
    /// <summary>The transformations, relative to the object.</summary>
    [Authored] public Matrix4x4[] Places = [];

    public override Bounds Bounds
    {
        get
        {
            if (Transform.Changed) Place();
            return _bounds;
        }
    }

    internal override void AddTo(DrawList list, Vector3 eye)
    {
        if (SharedMesh.OrNone() is not { } mesh || SharedMaterial is not { } material) return;
        // One key for the whole crowd, by the distance to its centre, lets its instances sort
        // together and form a batch.
        ulong key = DrawKey.Of(material, mesh, 0, SortingOrder, Vector3.Distance(eye, _bounds.Center));
        foreach (ref readonly var instance in _instances.AsSpan()) list.Add(mesh, 0, material, instance, key);
    }

    internal override void AddShadowTo(DrawList list)
    {
        if (SharedMesh.OrNone() is not { } mesh || SharedMaterial is not { Queue: < 2500 } material) return;
        ulong key = DrawKey.Of(mesh, 0);
        foreach (ref readonly var instance in _instances.AsSpan()) list.Add(mesh, 0, material, instance, key);
    }

    void Place()
    {
        Transform.Changed = false;
        if (SharedMesh.OrNone() is not { } mesh) return;
        if (_instances.Length != Places.Length) _instances = new InstanceData[Places.Length];
        var world = Transform.World;
        for (int i = 0; i < Places.Length; i++)
        {
            _instances[i] = new(Tint with { A = Halo }, Places[i] * world);
            var own = mesh.Bounds.Transformed(_instances[i].Place);
            // The first instance replaces the old box, which could otherwise only grow.
            _bounds = i == 0 ? own : _bounds.Including(own);
        }
    }
}
