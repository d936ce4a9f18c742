/*
 * Builds a framebuffer around a texture that receives the colours, or only the depth with the
 * Shadow format. With several samples, a colour target draws into a second framebuffer made of
 * renderbuffers, and GlGpu.Finish resolves it into the texture. Otherwise DrawFrame and ReadFrame
 * are the same, and there is nothing to resolve. The target owns its texture and renderbuffers and
 * deletes them with itself.
 */
using Silk.NET.OpenGL;

namespace Tarvenor.Engine;

/// <summary>A render target. With multisampling, it has separate framebuffers for drawing and reading.</summary>
sealed class GlTarget : GlThing, IGpuTarget
{
    readonly List<uint> _stores = [];
    readonly GlTexture _texture;

    public GlTarget(GlGpu gpu, TargetSpec spec) : base(gpu)
    {
        // Spec holds the number of samples after limiting: with a maximum of 4, a request for 8
        // becomes 4, and 0 becomes 1.
        Spec = spec = spec with { Samples = Math.Clamp(spec.Samples, 1, gpu.MaxSamples) };
        _texture = new(gpu, new(spec.Width, spec.Height, spec.Color, spec.MipMaps));
        bool depthOnly = spec.Color == TextureFormat.Shadow;

        ReadFrame = DrawFrame = Gl.GenFramebuffer();
        Gl.BindFramebuffer(FramebufferTarget.Framebuffer, ReadFrame);
        Gl.FramebufferTexture2D(FramebufferTarget.Framebuffer, depthOnly ? FramebufferAttachment.DepthAttachment : FramebufferAttachment.ColorAttachment0,
            TextureTarget.Texture2D, _texture.Id, 0);
        if (depthOnly)
        {
            // Without a colour attachment, OpenGL 3.3 counts the framebuffer as complete only if
            // no colour buffer is selected.
            Gl.DrawBuffer(DrawBufferMode.None);
            Gl.ReadBuffer(ReadBufferMode.None);
        }
        else
        {
            if (spec.Samples > 1)
            {
                // The check covers the bound framebuffer, so the first one is checked before the
                // second replaces it.
                MustBeComplete();
                DrawFrame = Gl.GenFramebuffer();
                Gl.BindFramebuffer(FramebufferTarget.Framebuffer, DrawFrame);
                // The format matches the texture's, because resolving samples requires equal
                // formats.
                Store(FramebufferAttachment.ColorAttachment0, spec.Color == TextureFormat.Rgba16F ? InternalFormat.Rgba16f : InternalFormat.Rgba8);
            }
            // Depth and stencil go to the framebuffer used for drawing. With several samples, the
            // one for reading has only colours.
            Store(FramebufferAttachment.DepthStencilAttachment, InternalFormat.Depth24Stencil8);
        }
        MustBeComplete();
        // Creating a target in the middle of drawing must not redirect the drawing, so the current
        // target is bound again.
        gpu.Rebind();
    }

    public uint DrawFrame { get; private set; }
    public uint ReadFrame { get; }
    public TargetSpec Spec { get; }
    public IGpuTexture? Color => Spec.Color == TextureFormat.Shadow ? null : _texture;
    public IGpuTexture? Depth => Spec.Color == TextureFormat.Shadow ? _texture : null;

    protected override void Delete()
    {
        _texture.Dispose();
        foreach (uint store in _stores) Gl.DeleteRenderbuffer(store);
        Gl.DeleteFramebuffer(ReadFrame);
        if (DrawFrame != ReadFrame) Gl.DeleteFramebuffer(DrawFrame);
    }

    void Store(FramebufferAttachment at, InternalFormat format)
    {
        uint store = Gl.GenRenderbuffer();
        _stores.Add(store);
        Gl.BindRenderbuffer(RenderbufferTarget.Renderbuffer, store);
        // With 0 samples the store is an ordinary one, as it has to be beside the texture in the
        // same framebuffer.
        Gl.RenderbufferStorageMultisample(RenderbufferTarget.Renderbuffer, Spec.Samples > 1 ? (uint)Spec.Samples : 0,
            format, (uint)Spec.Width, (uint)Spec.Height);
        Gl.FramebufferRenderbuffer(FramebufferTarget.Framebuffer, at, RenderbufferTarget.Renderbuffer, store);
    }

    void MustBeComplete()
    {
        var status = Gl.CheckFramebufferStatus(FramebufferTarget.Framebuffer);
        if (status != GLEnum.FramebufferComplete) throw new NotSupportedException($"the graphics card refuses to draw into {Spec}: {status}");
    }
}
