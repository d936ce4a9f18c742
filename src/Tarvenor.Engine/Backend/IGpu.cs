namespace Tarvenor.Engine;

/// <summary>The GPU. Use it only on the main thread. Rows of pixels are ordered from bottom to top, positions are relative to the bottom left corner,
/// and front faces are clockwise. Setting an unchanged state costs nothing.</summary>
interface IGpu : IDisposable
{
    /// <summary>False for a test double that draws nothing, so that draws need not be prepared.</summary>
    bool Draws { get; }
    int MaxSamples { get; }

    IGpuTexture CreateTexture(in TextureSpec spec);
    /// <summary>Creates a mesh. The vertex data can be in two buffers: frequently changed attributes, and extras with one entry per vertex.</summary>
    IGpuMesh CreateMesh(VertexLayout vertices, VertexLayout? instances = null, VertexLayout? extras = null);
    IGpuTarget CreateTarget(in TargetSpec spec);
    /// <summary>Takes complete GLSL sources, including the line "#version 330 core". Throws a `ShaderException` if they do not compile.</summary>
    IGpuProgram CreateProgram(string name, string vertex, string fragment);

    /// <summary>Sets the render target; null is the window. Resets the viewport to the whole target and disables the scissor test.</summary>
    void DrawInto(IGpuTarget? target);
    /// <summary>Limits drawing to a part of the target. Does not affect clearing.</summary>
    void Viewport(PixelRect part);
    /// <summary>Limits drawing and clearing to a part of the target; null removes the limit.</summary>
    void Scissor(PixelRect? part);
    void Clear(Color? color, bool depth = true, bool stencil = true);
    /// <summary>Sets the opacity of all pixels to 1 and keeps their colours.</summary>
    void MakeOpaque();

    void State(in DrawState state);
    void Use(IGpuProgram program);
    // Sets a uniform of the current program by its slot. Slot -1 is ignored.
    void Set(int slot, float value);
    void Set(int slot, in Vector4 value);
    void Set(int slot, in Matrix4x4 value);
    void Set(int slot, ReadOnlySpan<Vector4> values);
    void Set(int slot, ReadOnlySpan<Matrix4x4> values);
    void Set(int slot, IGpuTexture texture);
    /// <summary>Draws triangles from a range of the mesh's indices, once per instance.</summary>
    void Draw(IGpuMesh mesh, int firstIndex, int indexCount, int instances = 1);

    /// <summary>Makes a target readable: resolves multisampling and updates the mipmaps. Call this once after drawing into it.</summary>
    void Finish(IGpuTarget target);
    /// <summary>Copies and scales a picture. Null is the window.</summary>
    void Copy(IGpuTarget? from, IGpuTarget? to);
    /// <summary>Reads pixels as RGBA with four bytes each, from the bottom row to the top. Null is the window.</summary>
    void Read(IGpuTarget? from, PixelRect part, Span<byte> into);
    /// <summary>Shows the finished frame in the window, after the given number of vertical syncs.</summary>
    void Present(int refreshes);
}

/// <summary>A resource that belongs to one GPU context and cannot be used with another.</summary>
interface IGpuThing : IDisposable
{
    /// <summary>Null once the resource has been deleted.</summary>
    IGpu? Maker { get; }
}

interface IGpuTexture : IGpuThing
{
    TextureSpec Spec { get; }
    /// <summary>Replaces the pixels of a part. They must have the texture's format, ordered from the bottom row to the top without padding.</summary>
    void Upload(PixelRect part, ReadOnlySpan<byte> pixels);
    /// <summary>Call this after the last upload if the texture has mipmaps.</summary>
    void RenewMipMaps();
}

interface IGpuMesh : IGpuThing
{
    /// <summary>Replaces all vertices. The buffers grow as needed and are reused.</summary>
    void SetVertices(ReadOnlySpan<byte> data);
    void SetIndices(ReadOnlySpan<int> indices);
    void SetInstances(ReadOnlySpan<byte> data);
    void SetExtras(ReadOnlySpan<byte> data);
    /// <summary>Replaces a part of the vertices.</summary>
    void UpdateVertices(int firstByte, ReadOnlySpan<byte> data);
    void UpdateExtras(int firstByte, ReadOnlySpan<byte> data);
    void UpdateIndices(int first, ReadOnlySpan<int> indices);
}

interface IGpuTarget : IGpuThing
{
    TargetSpec Spec { get; }
    /// <summary>Readable after `Finish`. Null if the target has only a depth buffer.</summary>
    IGpuTexture? Color { get; }
    /// <summary>Null unless the target was created with a readable depth buffer.</summary>
    IGpuTexture? Depth { get; }
}

interface IGpuProgram : IGpuThing
{
    /// <summary>The names of the uniforms that the compiled program uses. The index is the slot.</summary>
    IReadOnlyList<string> Slots { get; }
    /// <summary>Returns -1 if the program does not use the uniform.</summary>
    int Slot(string name);
}
