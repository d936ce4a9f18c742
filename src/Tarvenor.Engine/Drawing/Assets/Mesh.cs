using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;

namespace Tarvenor.Engine;

/// <summary>A triangle mesh. Front faces are clockwise.</summary>
public sealed class Mesh : EngineObject
{
    public const int UvChannels = 4;

    readonly ArraySegment<Vector2>[] _uvs = new ArraySegment<Vector2>[UvChannels];
    readonly List<ArraySegment<int>> _triangles = [];
    readonly List<Vector3[]> _blendShapes = [];
    ArraySegment<Vector3> _vertices, _normals;
    ArraySegment<Vector4> _tangents;
    ArraySegment<Color32> _colors;

    IGpuMesh? _card;
    VertexLayout? _layout;
    int _sent = -1;

    /// <summary>Incremented by each change, so that the GPU's copy can be updated.</summary>
    internal int Version { get; private set; }

    /// <summary>True for meshes that change often. They reserve more memory when they grow, and keep it when they shrink.</summary>
    public bool Dynamic { get; set; }
    public Bounds Bounds { get; set; }
    public int VertexCount { get; private set; }
    public int SubMeshCount => _triangles.Count;
    public int BlendShapeCount => _blendShapes.Count;

    public ReadOnlySpan<Vector3> Vertices => _vertices;
    public ReadOnlySpan<Vector3> Normals => _normals;
    public ReadOnlySpan<Vector4> Tangents => _tangents;
    public ReadOnlySpan<Color32> Colors => _colors;
    public ReadOnlySpan<Vector2> Uv(int channel) => _uvs[channel];
    public ReadOnlySpan<int> Triangles(int subMesh) => _triangles[subMesh];
    /// <summary>Returns the offset of each vertex for the blend shape's full weight.</summary>
    public ReadOnlySpan<Vector3> BlendShape(int shape) => _blendShapes[shape];

    /// <summary>Also recalculates the bounds.</summary>
    public void SetVertices(ReadOnlySpan<Vector3> vertices)
    {
        Put(ref _vertices, vertices);
        VertexCount = vertices.Length;
        RecalculateBounds();
    }
    public void SetNormals(ReadOnlySpan<Vector3> normals) => Put(ref _normals, normals);
    public void SetTangents(ReadOnlySpan<Vector4> tangents) => Put(ref _tangents, tangents);
    public void SetColors(ReadOnlySpan<Color32> colors) => Put(ref _colors, colors);
    public void SetUv(int channel, ReadOnlySpan<Vector2> uv) => Put(ref _uvs[channel], uv);
    public void SetTriangles(ReadOnlySpan<int> corners, int subMesh = 0)
    {
        while (_triangles.Count <= subMesh) _triangles.Add(default);
        Put(ref CollectionsMarshal.AsSpan(_triangles)[subMesh], corners);
    }

    [OverloadResolutionPriority(-1)]
    public void SetVertices(List<Vector3> vertices) => SetVertices(CollectionsMarshal.AsSpan(vertices));
    [OverloadResolutionPriority(-1)]
    public void SetNormals(List<Vector3> normals) => SetNormals(CollectionsMarshal.AsSpan(normals));
    [OverloadResolutionPriority(-1)]
    public void SetTangents(List<Vector4> tangents) => SetTangents(CollectionsMarshal.AsSpan(tangents));
    [OverloadResolutionPriority(-1)]
    public void SetColors(List<Color32> colors) => SetColors(CollectionsMarshal.AsSpan(colors));
    [OverloadResolutionPriority(-1)]
    public void SetUv(int channel, List<Vector2> uv) => SetUv(channel, CollectionsMarshal.AsSpan(uv));
    [OverloadResolutionPriority(-1)]
    public void SetTriangles(List<int> corners, int subMesh = 0) => SetTriangles(CollectionsMarshal.AsSpan(corners), subMesh);

    /// <summary>Call it after `SetVertices`, with one offset for each vertex.</summary>
    public void AddBlendShape(ReadOnlySpan<Vector3> offsets)
    {
        ArgumentOutOfRangeException.ThrowIfNotEqual(offsets.Length, VertexCount);
        _blendShapes.Add([.. offsets]);
        Version++;
    }

    public void Clear()
    {
        _blendShapes.Clear();
        SetVertices([]);
        SetNormals([]);
        SetTangents([]);
        SetColors([]);
        for (int channel = 0; channel < UvChannels; channel++) SetUv(channel, []);
        ClearTriangles();
    }

    public void ClearTriangles()
    {
        _triangles.Clear();
        Version++;
    }

    public void RecalculateBounds() => Bounds = Bounds.Of(_vertices);

    /// <summary>Uploads the mesh to the GPU now instead of at its first use. Its data stays readable.</summary>
    public void Upload() => OnCard();

    /// <summary>Returns the GPU's copy, and creates or updates it if necessary.</summary>
    internal IGpuMesh OnCard()
    {
        if (_card?.Maker == Host.Gpu && _sent == Version) return _card;
        var layout = MeshPacking.LayoutOf(this);
        if (_card?.Maker != Host.Gpu || _layout != layout)
        {
            CardThing.Free(ref _card);
            _card = MeshPacking.Create(layout);
        }
        (_sent, _layout) = (Version, layout);
        MeshPacking.Send(this, layout, _card);
        return _card;
    }

    /// <summary>Returns the index of a submesh's first corner in the GPU buffer.</summary>
    internal int FirstCorner(int subMesh)
    {
        int first = 0;
        for (int i = 0; i < subMesh; i++) first += _triangles[i].Count;
        return first;
    }

    internal override void Freed() => CardThing.Free(ref _card);

    void Put<T>(ref ArraySegment<T> own, ReadOnlySpan<T> given)
    {
        MustExist();
        var room = own.Array ?? [];
        if (Dynamic ? room.Length < given.Length : room.Length != given.Length) room = new T[Dynamic ? given.Length * 2 : given.Length];
        own = new(room, 0, given.Length);
        given.CopyTo(own);
        Version++;
    }
}
