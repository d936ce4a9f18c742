/*
 * Allocates a texture without content, which Upload or drawing into a GlTarget fills later.
 * OpenGL's texture calls act on the bound texture, so each group of them starts with
 * GlGpu.BindForUpload. Format supplies the OpenGL types for allocating and for uploading, so the
 * two agree.
 */
using Silk.NET.OpenGL;

namespace Tarvenor.Engine;

sealed unsafe class GlTexture : GlThing, IGpuTexture
{
    public GlTexture(GlGpu gpu, in TextureSpec spec) : base(gpu)
    {
        Spec = spec;
        Id = Gl.GenTexture();
        gpu.BindForUpload(this);
        var (store, pixels, type) = Format(spec.Format);
        Gl.TexImage2D(TextureTarget.Texture2D, 0, store, (uint)spec.Width, (uint)spec.Height, 0, pixels, type, null);
        var filter = spec.Hard ? GLEnum.Nearest : GLEnum.Linear;
        // MipMaps takes precedence over Hard when the texture is shrunk. Only the largest level
        // exists at first, so RenewMipMaps has to run before such a texture is drawn, and again
        // after its content changes.
        Set(TextureParameterName.TextureMinFilter, spec.MipMaps ? GLEnum.LinearMipmapLinear : filter);
        Set(TextureParameterName.TextureMagFilter, filter);
        Set(TextureParameterName.TextureWrapS, spec.Repeat ? GLEnum.Repeat : GLEnum.ClampToEdge);
        Set(TextureParameterName.TextureWrapT, spec.Repeat ? GLEnum.Repeat : GLEnum.ClampToEdge);
        // A shadow sampler then returns the result of comparing with the stored depth, not the
        // depth itself.
        if (spec.Format == TextureFormat.Shadow) Set(TextureParameterName.TextureCompareMode, GLEnum.CompareRefToTexture);
        if (spec.Format != TextureFormat.Coverage8) return;
        // The only stored channel is red. Repeating it in the others makes a coverage of 255 read
        // as 1 in all four.
        Set(TextureParameterName.TextureSwizzleG, GLEnum.Red);
        Set(TextureParameterName.TextureSwizzleB, GLEnum.Red);
        Set(TextureParameterName.TextureSwizzleA, GLEnum.Red);
    }

    public uint Id { get; }
    public TextureSpec Spec { get; }

    public void Upload(PixelRect part, ReadOnlySpan<byte> pixels)
    {
        // An empty part is ignored before the length is checked, so it needs no pixels.
        if (part.Width <= 0 || part.Height <= 0) return;
        var (_, format, type) = Format(Spec.Format);
        // Bytes per pixel, in agreement with Format. A part of 16 × 16 needs 256 bytes as
        // Coverage8, 2048 as Rgba16F and 1024 otherwise.
        int bytes = Spec.Format switch { TextureFormat.Coverage8 => 1, TextureFormat.Rgba16F => 8, _ => 4 };
        if (pixels.Length < part.Width * part.Height * bytes) throw new ArgumentException("fewer pixels than the part holds", nameof(pixels));
        Gpu.BindForUpload(this);
        fixed (byte* first = pixels) Gl.TexSubImage2D(TextureTarget.Texture2D, 0, part.X, part.Y, (uint)part.Width, (uint)part.Height, format, type, first);
    }

    public void RenewMipMaps()
    {
        if (!Spec.MipMaps) return;
        Gpu.BindForUpload(this);
        Gl.GenerateMipmap(TextureTarget.Texture2D);
    }

    protected override void Delete() => Gl.DeleteTexture(Id);

    void Set(TextureParameterName name, GLEnum value) => Gl.TexParameter(TextureTarget.Texture2D, name, (int)value);

    static (InternalFormat, PixelFormat, PixelType) Format(TextureFormat format) => format switch
    {
        TextureFormat.Coverage8 => (InternalFormat.R8, PixelFormat.Red, PixelType.UnsignedByte),
        TextureFormat.Rgba16F => (InternalFormat.Rgba16f, PixelFormat.Rgba, PixelType.HalfFloat),
        TextureFormat.Shadow => (InternalFormat.DepthComponent24, PixelFormat.DepthComponent, PixelType.UnsignedInt),
        _ => (InternalFormat.Rgba8, PixelFormat.Rgba, PixelType.UnsignedByte),
    };
}
