/*
 * Deforms a private copy of a mesh and rebuilds it only when needed. `Apply` copies normals,
 * colours, UVs and triangles when the source or its version has changed, and recalculates the
 * vertices when such a copy or a new weight has set `_isStale`. It returns the same mesh object
 * until `Free` destroys it.
 */
using System.Runtime.InteropServices;

namespace Tarvenor.Engine;

/// <summary>The blend shape weights of one renderer, and the copy of its mesh that they deform.</summary>
sealed class MeshMorph
{
    readonly List<float> _weights = [];
    readonly List<Vector3> _vertices = [];
    Mesh? _source, _result;
    int _sourceVersion;
    bool _isStale;

    public float this[int shape]
    {
        get => shape < _weights.Count ? _weights[shape] : 0;
        set
        {
            // An unset shape reads as 0, so writing 0 to it neither grows the list nor causes a
            // rebuild.
            if (this[shape] == value) return;
            while (_weights.Count <= shape) _weights.Add(0);
            _weights[shape] = value;
            _isStale = true;
        }
    }

    /// <summary>The source with the current weights applied. Normals stay those of the source.</summary>
    public Mesh Apply(Mesh source)
    {
        if (_source != source || _sourceVersion != source.Version) CopyChannels(source);
        if (!_isStale) return _result!;
        _isStale = false;
        _vertices.Clear();
        // Starting from the source keeps offsets from adding up over calls. Weights 0.5 and 1 with
        // offsets (2, 0, 0) and (0, 1, 0) move a vertex by (1, 1, 0).
        _vertices.AddRange(source.Vertices);
        var vertices = CollectionsMarshal.AsSpan(_vertices);
        for (int shape = 0; shape < source.BlendShapeCount; shape++)
        {
            var offsets = source.BlendShape(shape);
            for (int i = 0; i < vertices.Length; i++) vertices[i] += offsets[i] * this[shape];
        }
        _result!.SetVertices(vertices);
        return _result;
    }

    public void Free() => Life.Destroy(_result);

    void CopyChannels(Mesh source)
    {
        _source = source;
        _sourceVersion = source.Version;
        _isStale = true;
        _result ??= new() { Name = source.Name, Dynamic = true };
        _result.Clear();
        _result.SetNormals(source.Normals);
        _result.SetTangents(source.Tangents);
        _result.SetColors(source.Colors);
        for (int channel = 0; channel < Mesh.UvChannels; channel++) _result.SetUv(channel, source.Uv(channel));
        for (int part = 0; part < source.SubMeshCount; part++) _result.SetTriangles(source.Triangles(part), part);
    }
}
