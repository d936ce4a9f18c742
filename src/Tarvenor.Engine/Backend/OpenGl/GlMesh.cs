/*
 * Holds a vertex array object with separate buffers for vertices, indices, instances and extra
 * vertex data. The constructor describes each layout right after creating its buffer, because
 * OpenGL ties an attribute to the array buffer bound at that moment. Later calls pass new data to
 * the buffers without describing the attributes again, and GlGpu.Draw only has to bind the vertex
 * array.
 */
using System.Runtime.InteropServices;
using Silk.NET.OpenGL;

namespace Tarvenor.Engine;

sealed unsafe class GlMesh : GlThing, IGpuMesh
{
    readonly GlBuffer _vertices, _indices, _instances, _extras;

    public GlMesh(GlGpu gpu, VertexLayout vertices, VertexLayout? instances, VertexLayout? extras) : base(gpu)
    {
        HasInstances = instances != null;
        Id = Gl.GenVertexArray();
        // Attributes and the index buffer are recorded in the bound vertex array, so it is bound
        // before any buffer is created. Going through the GPU keeps its cached mesh correct.
        gpu.Bind(this);
        _vertices = new(Gl, BufferTargetARB.ArrayBuffer);
        Describe(vertices, 0);
        _indices = new(Gl, BufferTargetARB.ElementArrayBuffer);
        _instances = new(Gl, BufferTargetARB.ArrayBuffer);
        if (instances != null) Describe(instances, 1);
        _extras = new(Gl, BufferTargetARB.ArrayBuffer);
        if (extras != null) Describe(extras, 0);
    }

    public uint Id { get; }
    public bool HasInstances { get; }

    public void SetVertices(ReadOnlySpan<byte> data) => _vertices.Replace(data);
    public void SetInstances(ReadOnlySpan<byte> data) => _instances.Replace(data);
    public void SetExtras(ReadOnlySpan<byte> data) => _extras.Replace(data);
    public void UpdateVertices(int firstByte, ReadOnlySpan<byte> data) => _vertices.Update(firstByte, data);
    public void UpdateExtras(int firstByte, ReadOnlySpan<byte> data) => _extras.Update(firstByte, data);
    public void SetIndices(ReadOnlySpan<int> indices)
    {
        Gpu.Bind(this);                                            // the vertex array object stores the index buffer binding
        _indices.Replace(MemoryMarshal.AsBytes(indices));
    }
    public void UpdateIndices(int first, ReadOnlySpan<int> indices)
    {
        Gpu.Bind(this);
        // The position counts indices, the buffer counts bytes: index 3 starts at byte 12.
        _indices.Update(first * sizeof(int), MemoryMarshal.AsBytes(indices));
    }

    protected override void Delete()
    {
        // Unbinds another mesh if one is bound. If this mesh was bound, Forget has already cleared
        // the cache, and OpenGL returns to 0 when the vertex array is deleted.
        Gpu.Bind(null);
        _vertices.Dispose();
        _indices.Dispose();
        _instances.Dispose();
        _extras.Dispose();
        Gl.DeleteVertexArray(Id);
    }

    void Describe(VertexLayout layout, uint perInstance)
    {
        int at = 0;
        foreach (var (place, kind) in layout.Parts)
        {
            uint columns = kind == VertexKind.Matrix ? 4u : 1;
            // A matrix takes four consecutive places of 16 bytes each: at place 4 it fills places
            // 4 to 7, at offsets 0, 16, 32 and 48 from its start.
            for (uint i = 0; i < columns; i++) Describe((uint)place + i, kind, layout.Bytes, at + (int)i * 16, perInstance);
            at += VertexLayout.Size(kind);
        }
    }

    void Describe(uint place, VertexKind kind, int stride, int at, uint perInstance)
    {
        var (count, type) = kind switch
        {
            VertexKind.Float1 => (1, VertexAttribPointerType.Float),
            VertexKind.Float2 => (2, VertexAttribPointerType.Float),
            VertexKind.Float3 => (3, VertexAttribPointerType.Float),
            VertexKind.Color or VertexKind.Bytes4 => (4, VertexAttribPointerType.UnsignedByte),
            _ => (4, VertexAttribPointerType.Float),
        };
        Gl.EnableVertexAttribArray(place);
        // Only Color is normalized: a byte of 255 reaches the shader as 1.0, but as 255.0 with
        // Bytes4.
        Gl.VertexAttribPointer(place, count, type, kind == VertexKind.Color, (uint)stride, (void*)at);
        // With 0 the attribute advances for each vertex, with 1 for each instance.
        Gl.VertexAttribDivisor(place, perInstance);
    }
}
