namespace Tarvenor.Engine;

/// <summary>Draws a mesh that is deformed by bones. Each vertex has a single bone, whose index is the x of its first UV. The shader must include "World/Skin".
/// The pose is only calculated for visible figures, so others cost next to nothing.</summary>
public sealed class SkinnedRenderer : Renderer
{
    /// <summary>The largest distance of an animated vertex from the pivot, relative to the mesh at rest.</summary>
    const float Reach = 1.25f;

    static readonly Vector4[] s_rest = [.. Enumerable.Repeat(Matrix4x4.Identity, PoseClip.MaxBones).SelectMany(PoseClip.RowsOf)];

    readonly Vector4[] _pose = [.. s_rest];
    PoseClip? _clip, _previous;
    float _seconds, _previousSeconds;
    double _changedAt;
    bool _isStale;
    MeshMorph? _morph;

    [field: Authored] public Mesh? SharedMesh { get; set; }
    /// <summary>The duration of the transition between two clips.</summary>
    [field: Authored] public float BlendSeconds { get; set; } = 0.15f;

    /// <summary>Large enough for every pose, so that it is not recalculated during an animation.</summary>
    public override Bounds Bounds
    {
        get
        {
            if (ShownMesh is not { } mesh) return new(Transform.Position, default);
            float radius = Vector3.Max(Vector3.Abs(mesh.Bounds.Min), Vector3.Abs(mesh.Bounds.Max)).Length() * Reach;
            return new Bounds(default, new(radius * 2)).Transformed(Transform.World);
        }
    }

    /// <summary>The mesh with its blend shapes applied.</summary>
    Mesh? ShownMesh => SharedMesh.OrNone() is { } mesh ? _morph?.Apply(mesh) ?? mesh : null;

    /// <summary>0 is the mesh at rest, 1 the full blend shape.</summary>
    public void SetBlendWeight(int shape, float weight) => (_morph ??= new())[shape] = weight;

    /// <summary>Shows a clip at the given time. When the clip changes, blends from the last pose.</summary>
    public void Pose(PoseClip clip, float seconds)
    {
        if (clip != _clip)
        {
            _previous = _clip;
            _previousSeconds = _seconds;
            _changedAt = Time.Now;
            _clip = clip;
        }
        _seconds = seconds;
        _isStale = true;
    }

    /// <summary>Writes the mesh in its current pose to another mesh, in the object's space.</summary>
    public void Bake(Mesh into)
    {
        into.Clear();
        if (ShownMesh is not { } mesh) return;
        var pose = CurrentPose();
        Vector3[] points = [.. mesh.Vertices], normals = [.. mesh.Normals];
        for (int i = 0; i < points.Length; i++)
        {
            var bone = pose.AsSpan((int)mesh.Uv(0)[i].X * PoseClip.RowsPerBone);
            points[i] = Move(bone, new(points[i], 1));
            if (i < normals.Length) normals[i] = Maths.Normalize(Move(bone, new(normals[i], 0)));
        }
        into.SetVertices(points);
        into.SetNormals(normals);
        into.SetColors(mesh.Colors);
        for (int part = 0; part < mesh.SubMeshCount; part++) into.SetTriangles(mesh.Triangles(part), part);
    }

    internal override void AddTo(DrawList list, Vector3 eye)
    {
        if (ShownMesh is not { SubMeshCount: > 0 } mesh) return;
        var instance = new InstanceData(Tint with { A = Halo }, Transform.World);
        float distance = Vector3.Distance(eye, Transform.Position);
        for (int i = 0; i < MaterialCount; i++)
        {
            int part = Math.Min(i, mesh.SubMeshCount - 1);
            list.Add(mesh, part, MaterialAt(i), instance, DrawKey.Of(MaterialAt(i), mesh, part, SortingOrder, distance), CurrentPose());
        }
    }

    internal override void AddShadowTo(DrawList list)
    {
        if (ShownMesh is not { } mesh || SharedMaterial is not { Queue: < 2500 } material) return;
        var instance = new InstanceData(default, Transform.World);
        for (int part = 0; part < mesh.SubMeshCount; part++) list.Add(mesh, part, material, instance, DrawKey.Of(mesh, part), CurrentPose());
    }

    /// <summary>Resets the pose, so that a pooled figure does not blend from its previous use.</summary>
    internal override void Detach()
    {
        base.Detach();
        _clip = null;
    }

    internal override void Freed()
    {
        base.Freed();
        _morph?.Free();
    }

    Vector4[] CurrentPose()
    {
        if (!_isStale || _clip == null) return _pose;
        _isStale = false;
        float weight = _previous == null || BlendSeconds <= 0 ? 1 : Maths.Clamp01((float)(Time.Now - _changedAt) / BlendSeconds);
        if (weight < 1) _previous!.Sample(_previousSeconds, 1, _pose);
        _clip.Sample(_seconds, weight, _pose);
        return _pose;
    }

    static Vector3 Move(ReadOnlySpan<Vector4> bone, Vector4 v) => new(Vector4.Dot(bone[0], v), Vector4.Dot(bone[1], v), Vector4.Dot(bone[2], v));
}
