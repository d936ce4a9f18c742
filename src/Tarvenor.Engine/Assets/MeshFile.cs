/*
 * Converts meshes to bytes and back through a sequence of arrays, each stored as an element count
 * and its raw values. `Write` appends them with `Put`, and `Read` consumes them with `Take`. No
 * channel is labelled, so both must keep the same order and element types.
 */
using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;

namespace Tarvenor.Engine;

/// <summary>The file format of meshes: a signature, followed by each channel's length and values in their memory layout, little-endian.</summary>
public static class MeshFile
{
    const uint MARK = 0x314D5654;       // "TVM1"

    public static byte[] Write(Mesh mesh)
    {
        var bytes = new List<byte>();
        // The header is itself an array of two values, so the file starts with the count 2, then
        // the signature and the number of submeshes.
        Put(bytes, mesh.SubMeshCount, MARK);
        Put(bytes, mesh.Vertices);
        Put(bytes, mesh.Normals);
        Put(bytes, mesh.Tangents);
        Put(bytes, mesh.Colors);
        for (int channel = 0; channel < Mesh.UvChannels; channel++) Put(bytes, mesh.Uv(channel));
        for (int part = 0; part < mesh.SubMeshCount; part++) Put(bytes, mesh.Triangles(part));
        return [.. bytes];
    }

    public static Mesh Read(ReadOnlySpan<byte> bytes)
    {
        var head = Take<uint>(ref bytes);
        // The length is tested first, because an empty header has no element 0.
        if (head.Length != 2 || head[0] != MARK) throw new InvalidDataException("this is no mesh");
        var mesh = new Mesh();
        mesh.SetVertices(Take<Vector3>(ref bytes));
        mesh.SetNormals(Take<Vector3>(ref bytes));
        mesh.SetTangents(Take<Vector4>(ref bytes));
        mesh.SetColors(Take<Color32>(ref bytes));
        for (int channel = 0; channel < Mesh.UvChannels; channel++) mesh.SetUv(channel, Take<Vector2>(ref bytes));
        for (int part = 0; part < head[1]; part++) mesh.SetTriangles(Take<int>(ref bytes), part);
        return mesh;
    }

    static void Put(List<byte> to, int parts, uint mark) => Put(to, (ReadOnlySpan<uint>)[mark, (uint)parts]);

    /// <summary>
    /// The stored length counts elements, not bytes. An empty channel still writes its 0, which
    /// keeps the later ones in place.
    /// </summary>
    static void Put<T>(List<byte> to, ReadOnlySpan<T> values) where T : unmanaged
    {
        to.AddRange(MemoryMarshal.AsBytes([values.Length]));
        to.AddRange(MemoryMarshal.AsBytes(values));
    }

    /// <summary>
    /// Returns a view into the input, not a copy, and moves `from` behind it. Six triangle indices
    /// give a size of 24, so `from` advances by 28 bytes.
    /// </summary>
    static ReadOnlySpan<T> Take<T>(ref ReadOnlySpan<byte> from) where T : unmanaged
    {
        // `checked` makes a huge count throw instead of wrapping to a small size. A negative count
        // or one beyond the input fails in `Slice`.
        int count = MemoryMarshal.Read<int>(from), size = checked(count * Unsafe.SizeOf<T>());
        var values = MemoryMarshal.Cast<byte, T>(from.Slice(sizeof(int), size));
        from = from[(sizeof(int) + size)..];
        return values;
    }
}
