/*
 * Lets the engine run without a graphics context. The Create methods return small doubles that
 * remember their maker and, for textures and targets, their spec, so code that checks these can
 * run as usual. Draws, uploads and state changes are dropped, and reading pixels back gives zeros.
 */
namespace Tarvenor.Engine;

/// <summary>A test double for the GPU that draws nothing.</summary>
/// <param name="draws">True if the engine should prepare its draws as for a real GPU, to measure their cost.</param>
sealed class NullGpu(bool draws = false) : IGpu
{
    public bool Draws => draws;
    public int MaxSamples => 1;

    /// <summary>
    /// Passing this as the maker matters: resources whose Maker is not Host.Gpu have to be created
    /// again, even when one NullGpu replaces another.
    /// </summary>
    public IGpuTexture CreateTexture(in TextureSpec spec) => new Texture(this, spec);
    public IGpuMesh CreateMesh(VertexLayout vertices, VertexLayout? instances = null, VertexLayout? extras = null) => new Mesh(this);
    public IGpuTarget CreateTarget(in TargetSpec spec) => new Target(this, spec);
    /// <summary>
    /// The sources are not compiled, so a broken shader raises no ShaderException here.
    /// </summary>
    public IGpuProgram CreateProgram(string name, string vertex, string fragment) => new Program(this);

    public void DrawInto(IGpuTarget? target) { }
    public void Viewport(PixelRect part) { }
    public void Scissor(PixelRect? part) { }
    public void Clear(Color? color, bool depth = true, bool stencil = true) { }
    public void MakeOpaque() { }
    public void State(in DrawState state) { }
    public void Use(IGpuProgram program) { }
    public void Set(int slot, float value) { }
    public void Set(int slot, in Vector4 value) { }
    public void Set(int slot, in Matrix4x4 value) { }
    public void Set(int slot, ReadOnlySpan<Vector4> values) { }
    public void Set(int slot, ReadOnlySpan<Matrix4x4> values) { }
    public void Set(int slot, IGpuTexture texture) { }
    public void Draw(IGpuMesh mesh, int firstIndex, int indexCount, int instances = 1) { }
    public void Finish(IGpuTarget target) { }
    public void Copy(IGpuTarget? from, IGpuTarget? to) { }
    /// <summary>
    /// Clears the whole span whatever the part is, so callers get transparent black and not the old
    /// contents of their buffer.
    /// </summary>
    public void Read(IGpuTarget? from, PixelRect part, Span<byte> into) => into.Clear();
    public void Present(int refreshes) { }
    public void Dispose() { }

    sealed class Texture(IGpu maker, TextureSpec spec) : IGpuTexture
    {
        public IGpu Maker => maker;
        public TextureSpec Spec => spec;
        public void Upload(PixelRect part, ReadOnlySpan<byte> pixels) { }
        public void RenewMipMaps() { }
        public void Dispose() { }
    }

    /// <summary>
    /// Keeps neither data nor sizes, so an update outside of what was set does not throw as it does
    /// in GlBuffer.
    /// </summary>
    sealed class Mesh(IGpu maker) : IGpuMesh
    {
        public IGpu Maker => maker;
        public void SetVertices(ReadOnlySpan<byte> data) { }
        public void SetIndices(ReadOnlySpan<int> indices) { }
        public void SetInstances(ReadOnlySpan<byte> data) { }
        public void SetExtras(ReadOnlySpan<byte> data) { }
        public void UpdateVertices(int firstByte, ReadOnlySpan<byte> data) { }
        public void UpdateExtras(int firstByte, ReadOnlySpan<byte> data) { }
        public void UpdateIndices(int first, ReadOnlySpan<int> indices) { }
        public void Dispose() { }
    }

    sealed class Target(IGpu maker, TargetSpec spec) : IGpuTarget
    {
        /// <summary>
        /// One texture serves as colour or depth: a Shadow target offers it as Depth and has no
        /// Color, and other formats do the reverse.
        /// </summary>
        readonly Texture _picture = new(maker, new(spec.Width, spec.Height, spec.Color, spec.MipMaps));
        public IGpu Maker => maker;
        public TargetSpec Spec => spec;
        public IGpuTexture? Color => spec.Color == TextureFormat.Shadow ? null : _picture;
        public IGpuTexture? Depth => spec.Color == TextureFormat.Shadow ? _picture : null;
        public void Dispose() { }
    }

    sealed class Program(IGpu maker) : IGpuProgram
    {
        public IGpu Maker => maker;
        public IReadOnlyList<string> Slots => [];
        /// <summary>
        /// Every uniform counts as unused. Set ignores slot -1, so callers need no special case.
        /// </summary>
        public int Slot(string name) => -1;
        public void Dispose() { }
    }
}
