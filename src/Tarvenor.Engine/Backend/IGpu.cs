namespace Tarvenor.Engine;

/// The GPU. Use it only on the main thread. Rows of pixels are ordered from bottom to top, positions are relative to the bottom left corner,
/// and front faces are clockwise. Setting an unchanged state costs nothing.
interface IGpu : IDisposable
{
    /// False for a test double that draws nothing, so that draws need not be prepared.
    bool Draws { get; }
    int MaxSamples { get; }

    IGpuTexture CreateTexture(in TextureSpec spec);
    /// Creates a mesh. The vertex data can be in two buffers: frequently changed attributes, and extras with one entry per vertex.
    IGpuMesh CreateMesh(VertexLayout vertices, VertexLayout? instances = null, VertexLayout? extras = null);
    IGpuTarget CreateTarget(in TargetSpec spec);
    /// Takes complete GLSL sources, including the line "#version 330 core". Throws a `ShaderException` if they do not compile.
    IGpuProgram CreateProgram(string name, string vertex, string fragment);

    /// Sets the render target; null is the window. Resets the viewport to the whole target and disables the scissor test.
    void DrawInto(IGpuTarget? target);
    /// Limits drawing to a part of the target. Does not affect clearing.
    void Viewport(PixelRect part);
    /// Limits drawing and clearing to a part of the target; null removes the limit.
    void Scissor(PixelRect? part);
    void Clear(Color? color, bool depth = true, bool stencil = true);

    void State(in DrawState state);
    void Use(IGpuProgram program);
    // Sets a uniform of the current program by its slot. Slot -1 is ignored.
    void Set(int slot, float value);
    void Set(int slot, in Vector4 value);
    void Set(int slot, in Matrix4x4 value);
    void Set(int slot, ReadOnlySpan<Vector4> values);
    void Set(int slot, ReadOnlySpan<Matrix4x4> values);
    void Set(int slot, IGpuTexture texture);
    /// Draws triangles from a range of the mesh's indices, once per instance.
    void Draw(IGpuMesh mesh, int firstIndex, int indexCount, int instances = 1);

    /// Makes a target readable: resolves multisampling and updates the mipmaps. Call this once after drawing into it.
    void Finish(IGpuTarget target);
    /// Copies and scales a picture. Null is the window.
    void Copy(IGpuTarget? from, IGpuTarget? to);
    /// Reads pixels as RGBA with four bytes each, from the bottom row to the top. Null is the window.
    void Read(IGpuTarget? from, PixelRect part, Span<byte> into);
    /// Shows the finished frame in the window, after the given number of vertical syncs.
    void Present(int refreshes);
}

/// A resource that belongs to one GPU context and cannot be used with another.
interface IGpuThing : IDisposable
{
    /// Null once the resource has been deleted.
    IGpu? Maker { get; }
}

interface IGpuTexture : IGpuThing
{
    TextureSpec Spec { get; }
    /// Replaces the pixels of a part. They must have the texture's format, ordered from the bottom row to the top without padding.
    void Upload(PixelRect part, ReadOnlySpan<byte> pixels);
    /// Call this after the last upload if the texture has mipmaps.
    void RenewMipMaps();
}

interface IGpuMesh : IGpuThing
{
    /// Replaces all vertices. The buffers grow as needed and are reused.
    void SetVertices(ReadOnlySpan<byte> data);
    void SetIndices(ReadOnlySpan<int> indices);
    void SetInstances(ReadOnlySpan<byte> data);
    void SetExtras(ReadOnlySpan<byte> data);
    /// Replaces a part of the vertices.
    void UpdateVertices(int firstByte, ReadOnlySpan<byte> data);
    void UpdateExtras(int firstByte, ReadOnlySpan<byte> data);
    void UpdateIndices(int first, ReadOnlySpan<int> indices);
}

interface IGpuTarget : IGpuThing
{
    TargetSpec Spec { get; }
    /// Readable after `Finish`. Null if the target has only a depth buffer.
    IGpuTexture? Color { get; }
    /// Null unless the target was created with a readable depth buffer.
    IGpuTexture? Depth { get; }
}

interface IGpuProgram : IGpuThing
{
    /// The names of the uniforms that the compiled program uses. The index is the slot.
    IReadOnlyList<string> Slots { get; }
    /// Returns -1 if the program does not use the uniform.
    int Slot(string name);
}
