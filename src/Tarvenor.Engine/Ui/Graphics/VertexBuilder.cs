using System.Runtime.InteropServices;

namespace Tarvenor.Engine;

/// <summary>The mesh of a graphic, in its own space. The lists are the builder's own storage. All vertex lists have the same length, and `SetCount` keeps
/// their contents and never frees memory.
/// The corners of a quad are bottom left, top left, top right and bottom right, with the triangles 0 1 2 and 2 3 0.</summary>
public sealed class VertexBuilder
{
    readonly bool _plain;

    public VertexBuilder() { }
    /// <summary>A plain builder supports only quads with position, colour and the first texture coordinates. It is three times as fast, and sufficient for the
    /// engine's own graphics without mesh modifiers.</summary>
    internal VertexBuilder(bool plain) => _plain = plain;

    public List<Vector3> Positions { get; } = [];
    public List<Color32> Colors { get; } = [];
    public List<Vector2> Uv0 { get; } = [];
    public List<Vector2> Uv1 { get; } = [];
    public List<Vector2> Uv2 { get; } = [];
    public List<Vector2> Uv3 { get; } = [];
    public List<Vector3> Normals { get; } = [];
    public List<Vector4> Tangents { get; } = [];
    public List<int> Indices { get; } = [];
    public int Count => Positions.Count;

    internal bool IsPlain => _plain;

    public UiVertex this[int i]
    {
        get
        {
            var vertex = new UiVertex(Positions[i], Colors[i], Uv0[i]);
            if (_plain) return vertex;
            vertex.Uv1 = Uv1[i];
            vertex.Uv2 = Uv2[i];
            vertex.Uv3 = Uv3[i];
            vertex.Normal = Normals[i];
            vertex.Tangent = Tangents[i];
            return vertex;
        }
        set
        {
            Positions[i] = value.Position;
            Colors[i] = value.Color;
            Uv0[i] = value.Uv0;
            if (_plain) return;
            Uv1[i] = value.Uv1;
            Uv2[i] = value.Uv2;
            Uv3[i] = value.Uv3;
            Normals[i] = value.Normal;
            Tangents[i] = value.Tangent;
        }
    }

    /// <summary>Additional vertices contain old values or zero.</summary>
    public void SetCount(int vertices)
    {
        CollectionsMarshal.SetCount(Positions, vertices);
        CollectionsMarshal.SetCount(Colors, vertices);
        CollectionsMarshal.SetCount(Uv0, vertices);
        if (_plain) return;
        CollectionsMarshal.SetCount(Uv1, vertices);
        CollectionsMarshal.SetCount(Uv2, vertices);
        CollectionsMarshal.SetCount(Uv3, vertices);
        CollectionsMarshal.SetCount(Normals, vertices);
        CollectionsMarshal.SetCount(Tangents, vertices);
    }

    /// <summary>Removes all vertices and triangles, but keeps the memory.</summary>
    public void FastClear()
    {
        SetCount(0);
        CollectionsMarshal.SetCount(Indices, 0);
    }

    public void AddVertex(in UiVertex vertex)
    {
        int at = Count;
        SetCount(at + 1);
        this[at] = vertex;
    }

    /// <summary>Appends copies of the vertices from `start` to `end` (exclusive), without their triangles.</summary>
    public void CreateVertexCopy(int start, int end)
    {
        int at = Count;
        SetCount(at + end - start);
        Copy(Positions);
        Copy(Colors);
        Copy(Uv0);
        if (_plain) return;
        Copy(Uv1);
        Copy(Uv2);
        Copy(Uv3);
        Copy(Normals);
        Copy(Tangents);

        void Copy<T>(List<T> stream) => CollectionsMarshal.AsSpan(stream)[start..end].CopyTo(CollectionsMarshal.AsSpan(stream)[at..]);
    }

    public void AddTriangle(int a, int b, int c)
    {
        if (_plain) throw new InvalidOperationException("a plain builder knows quads only");
        Indices.Add(a);
        Indices.Add(b);
        Indices.Add(c);
    }

    public void AddQuad(Vector2 min, Vector2 max, Vector2 uvMin, Vector2 uvMax, Color32 color)
    {
        AddQuads(1, out var positions, out var colors, out var uvs);
        positions[3] = new(max.X, min.Y, 0);        // the last one first, so that the bounds are checked only once
        positions[0] = new(min, 0);
        positions[1] = new(min.X, max.Y, 0);
        positions[2] = new(max, 0);
        colors.Fill(color);
        uvs[3] = new(uvMax.X, uvMin.Y);
        uvs[0] = uvMin;
        uvs[1] = new(uvMin.X, uvMax.Y);
        uvs[2] = uvMax;
    }

    public void AddQuad(in UiVertex bottomLeft, in UiVertex topLeft, in UiVertex topRight, in UiVertex bottomRight)
    {
        int at = Count;
        AddQuads(1, out _, out _, out _);
        this[at] = bottomLeft;
        this[at + 1] = topLeft;
        this[at + 2] = topRight;
        this[at + 3] = bottomRight;
    }

    /// <summary>Adds quads with four vertices each, which the caller has to fill.</summary>
    public void AddQuads(int count, out Span<Vector3> positions, out Span<Color32> colors, out Span<Vector2> uv0)
    {
        int at = Count;
        SetCount(at + 4 * count);
        positions = CollectionsMarshal.AsSpan(Positions)[at..];
        colors = CollectionsMarshal.AsSpan(Colors)[at..];
        uv0 = CollectionsMarshal.AsSpan(Uv0)[at..];
        if (_plain) return;
        ClearExtras(at);
        int index = Indices.Count;
        CollectionsMarshal.SetCount(Indices, index + 6 * count);
        Quads.WriteIndices(CollectionsMarshal.AsSpan(Indices)[index..], at);
    }

    /// <summary>Returns separate vertices for each triangle, which are six for a quad.</summary>
    public void TriangleStream(List<UiVertex> into)
    {
        foreach (int i in Indices) into.Add(this[i]);
    }

    /// <summary>Without indices, each group of three vertices is a triangle.</summary>
    public void AddStream(List<UiVertex> vertices, List<int>? indices = null)
    {
        int at = Count;
        foreach (var vertex in vertices) AddVertex(vertex);
        if (indices != null)
            foreach (int i in indices) Indices.Add(at + i);
        else
            for (int i = 0; i < vertices.Count; i++) Indices.Add(at + i);
    }

    void ClearExtras(int from)
    {
        CollectionsMarshal.AsSpan(Uv1)[from..].Clear();
        CollectionsMarshal.AsSpan(Uv2)[from..].Clear();
        CollectionsMarshal.AsSpan(Uv3)[from..].Clear();
        CollectionsMarshal.AsSpan(Normals)[from..].Clear();
        CollectionsMarshal.AsSpan(Tangents)[from..].Clear();
    }
}
