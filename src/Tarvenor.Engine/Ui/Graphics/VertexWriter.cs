/*
 * Turns a mesh builder's contents into vertices of which every four consecutive ones form a quad.
 * The flag from Count has to be passed on to Write and WriteExtras, so that the span lengths and
 * the vertex order agree. Meshes that already consist of quads are copied vertex by vertex, others
 * are expanded through their indices. In WriteExtras, entry i belongs to vertex i of Write.
 */
using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;

namespace Tarvenor.Engine;

/// <summary>Converts the contents of a `VertexBuilder` to the GPU's format.</summary>
static class VertexWriter
{
    /// <summary>Returns the number of vertices: four for each quad, or for each triangle of other meshes.</summary>
    public static int Count(VertexBuilder v, out bool quads)
    {
        quads = v.IsPlain || Quads.Are(v.Indices, v.Count);
        // Six indices are two triangles and need 8 vertices. The division comes first, so one or
        // two leftover indices add nothing, just as the triangle loops skip them.
        return quads ? v.Count : v.Indices.Count / 3 * 4;
    }

    /// <summary>Also calculates the bounding box.</summary>
    public static void Write(Span<CanvasVertex> into, VertexBuilder v, bool quads, in Matrix4x4 placement, float alpha, out Vector3 min, out Vector3 max)
    {
        // The bounds start inverted, so that the first vertex replaces both. A mesh without
        // vertices leaves min above max.
        min = new(float.MaxValue);
        max = new(float.MinValue);
        if (quads) WriteQuads(into, v, placement, alpha, ref min, ref max);
        else WriteTriangles(into, v, placement, alpha, ref min, ref max);
    }

    public static void WriteExtras(Span<CanvasVertexExtra> into, VertexBuilder v, bool quads)
    {
        // Plain builders return right after this, so their extras are zero instead of what the
        // span held before.
        into.Clear();
        if (v.IsPlain) return;
        if (quads)
            for (int i = 0; i < v.Count; i++) into[i] = Extra(v, i);
        else
            for (int i = 0; i + 2 < v.Indices.Count; i += 3)
                for (int corner = 0; corner < 4; corner++) into[i / 3 * 4 + corner] = Extra(v, v.Indices[i + Math.Min(corner, 2)]);
    }

    [MethodImpl(MethodImplOptions.AggressiveOptimization)]      // otherwise the first large screen would have to wait for tiered compilation
    static void WriteQuads(Span<CanvasVertex> into, VertexBuilder v, Matrix4x4 placement, float alpha, ref Vector3 least, ref Vector3 most)
    {
        var positions = CollectionsMarshal.AsSpan(v.Positions);
        // Slicing throws if a list is shorter than the positions. The loop below depends on this,
        // because its element access has no bounds checks.
        var colors = CollectionsMarshal.AsSpan(v.Colors)[..positions.Length];
        var uvs = CollectionsMarshal.AsSpan(v.Uv0)[..positions.Length];
        into = into[..positions.Length];
        var step = placement.Translation;
        // The translation is added in the loop, so a placement that only moves the mesh skips the
        // matrix step. Any other placement is written back into the builder's own positions, which
        // no longer hold the source values afterwards.
        placement.Translation = default;
        if (!placement.IsIdentity)
            foreach (ref var position in positions) position = Vector3.Transform(position, placement);

        // All spans have the same length. This is the most time-critical loop of the user interface.
        ref var vertex = ref MemoryMarshal.GetReference(into);
        ref var from = ref MemoryMarshal.GetReference(positions);
        ref var color = ref MemoryMarshal.GetReference(colors);
        ref var uv = ref MemoryMarshal.GetReference(uvs);
        Vector3 min = least, max = most;
        for (int i = 0; i < positions.Length; i++)
        {
            ref var to = ref Unsafe.Add(ref vertex, i);
            var at = Unsafe.Add(ref from, i) + step;
            min = Vector3.Min(min, at);
            max = Vector3.Max(max, at);
            to.Position = at;
            to.Color = Unsafe.Add(ref color, i);
            to.Uv0 = Unsafe.Add(ref uv, i);
            to.Alpha = alpha;
        }
        (least, most) = (min, max);
    }

    /// <summary>A triangle is written as a quad whose last corner is repeated.</summary>
    static void WriteTriangles(Span<CanvasVertex> into, VertexBuilder v, in Matrix4x4 placement, float alpha, ref Vector3 min, ref Vector3 max)
    {
        for (int i = 0; i + 2 < v.Indices.Count; i += 3)
            for (int corner = 0; corner < 4; corner++)
            {
                // For i = 3, vertices 4 to 7 are written, and corners 2 and 3 both use the index
                // at position 5.
                int from = v.Indices[i + Math.Min(corner, 2)];
                var at = Vector3.Transform(v.Positions[from], placement);
                (min, max) = (Vector3.Min(min, at), Vector3.Max(max, at));
                into[i / 3 * 4 + corner] = new() { Position = at, Color = v.Colors[from], Uv0 = v.Uv0[from], Alpha = alpha };
            }
    }

    static CanvasVertexExtra Extra(VertexBuilder v, int i) =>
        new() { Uv1 = v.Uv1[i], Uv2 = v.Uv2[i], Uv3 = v.Uv3[i], Normal = v.Normals[i], Tangent = v.Tangents[i] };
}
