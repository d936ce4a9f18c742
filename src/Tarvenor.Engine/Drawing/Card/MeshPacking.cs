/*
 * Turns a mesh's separate channel arrays into one vertex buffer and one index buffer. LayoutOf
 * chooses the layout, Create makes a GPU mesh with it, and Send fills that mesh. LayoutOf and Send
 * must go through the channels in the same order, because Send writes by position and does not
 * consult the layout's parts. The static lists and the byte buffer are reused between calls, so
 * calls must not overlap.
 */
using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;

namespace Tarvenor.Engine;

/// <summary>Interleaves the channels of a mesh for the GPU. Empty channels are left out.</summary>
static class MeshPacking
{
    /// <summary>
    /// Must match the field order of InstanceData: colour, then matrix.
    /// </summary>
    static readonly VertexLayout s_instances = new(new(VertexPlace.InstanceColor, VertexKind.Color), new(VertexPlace.InstanceMatrix, VertexKind.Matrix));
    static readonly Dictionary<int, VertexLayout> s_layouts = [];
    static readonly List<VertexPart> s_parts = [];
    static readonly List<int> s_corners = [];
    static byte[] s_room = [];

    public static IGpuMesh Create(VertexLayout layout) => Host.Gpu.CreateMesh(layout, s_instances);

    /// <summary>Returns a shared layout for all meshes with the same channels.</summary>
    public static VertexLayout LayoutOf(Mesh mesh)
    {
        s_parts.Clear();
        Add(VertexPlace.Position, VertexKind.Float3, mesh.Vertices.Length);
        Add(VertexPlace.Normal, VertexKind.Float3, mesh.Normals.Length);
        Add(VertexPlace.Tangent, VertexKind.Float4, mesh.Tangents.Length);
        Add(VertexPlace.Color, VertexKind.Color, mesh.Colors.Length);
        for (int channel = 0; channel < Mesh.UvChannels; channel++) Add(VertexPlace.Uv0 + channel, VertexKind.Float2, mesh.Uv(channel).Length);
        // One bit for each place. A place has the same kind in all layouts, so the places alone
        // identify one.
        int key = 0;
        foreach (var part in s_parts) key |= 1 << (int)part.Place;
        if (!s_layouts.TryGetValue(key, out var layout)) s_layouts[key] = layout = new([.. s_parts]);
        return layout;

        void Add(VertexPlace place, VertexKind kind, int count)
        {
            if (count == 0) return;
            // Send steps through the channels with one common stride, so a channel of another
            // length would leave gaps or run past the buffer.
            if (count != mesh.VertexCount) throw new InvalidOperationException($"{mesh}: {mesh.VertexCount} vertices, but {count} values for {place}");
            s_parts.Add(new(place, kind));
        }
    }

    public static void Send(Mesh mesh, VertexLayout layout, IGpuMesh to)
    {
        int size = layout.Bytes * mesh.VertexCount, at = 0;
        if (s_room.Length < size) s_room = new byte[size];
        Put(mesh.Vertices, layout.Bytes, ref at);
        Put(mesh.Normals, layout.Bytes, ref at);
        Put(mesh.Tangents, layout.Bytes, ref at);
        Put(mesh.Colors, layout.Bytes, ref at);
        for (int channel = 0; channel < Mesh.UvChannels; channel++) Put(mesh.Uv(channel), layout.Bytes, ref at);
        // The buffer only grows and may hold bytes of a larger mesh at its end, so just the used
        // part is sent.
        to.SetVertices(s_room.AsSpan(0, size));

        if (mesh.SubMeshCount == 1)
        {
            to.SetIndices(mesh.Triangles(0));
            return;
        }
        // The submeshes' indices are joined in order, so a submesh starts at the sum of the
        // lengths before it.
        s_corners.Clear();
        for (int part = 0; part < mesh.SubMeshCount; part++) s_corners.AddRange(mesh.Triangles(part));
        to.SetIndices(CollectionsMarshal.AsSpan(s_corners));
    }

    static void Put<T>(ReadOnlySpan<T> values, int stride, ref int at) where T : unmanaged
    {
        if (values.IsEmpty) return;
        // With positions and normals only, the stride is 24: positions go to bytes 0, 24, 48 and
        // normals to 12, 36, 60.
        for (int i = 0, place = at; i < values.Length; i++, place += stride) MemoryMarshal.Write(s_room.AsSpan(place), values[i]);
        // Moves to the next channel's offset within a vertex. An empty channel returns earlier and
        // takes no room, just as in the layout.
        at += Unsafe.SizeOf<T>();
    }
}
