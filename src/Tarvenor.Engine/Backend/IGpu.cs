namespace Tarvenor.Engine;

/// The graphics card. Main thread only. Rows of pixels run upwards, places count from the bottom left, and a front face turns
/// clockwise to the viewer. Setting what is already set costs nothing.
interface IGpu : IDisposable
{
    /// False: there are no pixels, so nobody needs to prepare any.
    bool Draws { get; }
    int MaxSamples { get; }

    IGpuTexture CreateTexture(in TextureSpec spec);
    /// Vertices may be split in two: what changes often, and extras, one for each vertex.
    IGpuMesh CreateMesh(VertexLayout vertices, VertexLayout? instances = null, VertexLayout? extras = null);
    IGpuTarget CreateTarget(in TargetSpec spec);
    /// Takes whole GLSL texts, the line "#version 330 core" included. A text that does not compile throws a ShaderException.
    IGpuProgram CreateProgram(string name, string vertex, string fragment);

    /// Where the next calls draw; none means the window. The whole of it is drawn to, and the scissor is off.
    void DrawInto(IGpuTarget? target);
    /// Narrows drawing to a part of the target; clears are not narrowed by it.
    void Viewport(PixelRect part);
    /// Lets only this part change, clears too.
    void Scissor(PixelRect? part);
    void Clear(Color? color, bool depth = true, bool stencil = true);

    void State(in DrawState state);
    void Use(IGpuProgram program);
    // Values of the program in use, by the number that its table gives them; −1 is passed over.
    void Set(int slot, float value);
    void Set(int slot, in Vector4 value);
    void Set(int slot, in Matrix4x4 value);
    void Set(int slot, ReadOnlySpan<Vector4> values);
    void Set(int slot, ReadOnlySpan<Matrix4x4> values);
    void Set(int slot, IGpuTexture texture);
    /// Draws triangles: a part of the mesh's indices, once for each instance.
    void Draw(IGpuMesh mesh, int firstIndex, int indexCount, int instances = 1);

    /// Makes what was drawn readable: puts samples together and renews mip-maps. Call it once after drawing into a target.
    void Finish(IGpuTarget target);
    /// Copies the picture as it is, scaled to the other's size. None means the window.
    void Copy(IGpuTarget? from, IGpuTarget? to);
    /// RGBA, four bytes a pixel, rows upwards. None means the window.
    void Read(IGpuTarget? from, PixelRect part, Span<byte> into);
    /// Shows what was drawn into the window, after so many refreshes of the screen.
    void Present(int refreshes);
}

/// Something that lives on a graphics card, and is of no use on another.
interface IGpuThing : IDisposable
{
    /// Null once it has been deleted.
    IGpu? Maker { get; }
}

interface IGpuTexture : IGpuThing
{
    TextureSpec Spec { get; }
    /// New pixels for a part, in the texture's own format, rows upwards without gaps.
    void Upload(PixelRect part, ReadOnlySpan<byte> pixels);
    /// After the last upload, if the texture has mip-maps.
    void RenewMipMaps();
}

interface IGpuMesh : IGpuThing
{
    /// Replace everything. The buffers grow and are reused.
    void SetVertices(ReadOnlySpan<byte> data);
    void SetIndices(ReadOnlySpan<int> indices);
    void SetInstances(ReadOnlySpan<byte> data);
    void SetExtras(ReadOnlySpan<byte> data);
    /// Replace a part of what is there.
    void UpdateVertices(int firstByte, ReadOnlySpan<byte> data);
    void UpdateExtras(int firstByte, ReadOnlySpan<byte> data);
    void UpdateIndices(int first, ReadOnlySpan<int> indices);
}

interface IGpuTarget : IGpuThing
{
    TargetSpec Spec { get; }
    /// Readable after Finish. None in a target that holds depth only.
    IGpuTexture? Color { get; }
    /// Only if the target was asked for a readable depth.
    IGpuTexture? Depth { get; }
}

interface IGpuProgram : IGpuThing
{
    /// Names of the values that the compiled text really uses; the place in the list is the slot.
    IReadOnlyList<string> Slots { get; }
    /// −1 if the text does not use it.
    int Slot(string name);
}
