/*
 * Turns the engine's drawing calls into OpenGL calls on one context, and skips many whose effect
 * is already in place. DrawInto selects the target, State and Use decide how to draw, the Set
 * methods fill the uniforms of the program in use, and Draw binds a mesh and issues its triangles;
 * so Use has to come before Set. The cached fields mirror what OpenGL has bound, so code that
 * binds these things elsewhere must go through this class or restore the binding. Resources enter
 * Things when created, and leave it through Forget when disposed.
 */
using Silk.NET.OpenGL;

namespace Tarvenor.Engine;

/// <summary>The OpenGL 3.3 implementation of the GPU. It caches the current state, so that redundant calls cost nothing.</summary>
sealed unsafe class GlGpu : IGpu
{
    /// <summary>The texture unit for uploads, so that the bindings for drawing are not changed.</summary>
    const int UPLOAD_UNIT = 15;

    readonly GlContext _context;
    readonly bool _hidden;
    /// <summary>
    /// Indexed by texture unit, from 0 to 14. The upload unit has no entry, because BindForUpload
    /// binds there without recording it.
    /// </summary>
    readonly IGpuTexture?[] _bound = new IGpuTexture?[UPLOAD_UNIT];
    readonly GlState _state;
    /// <summary>
    /// A null _target stands for framebuffer 0, the window itself. _screen stays null until the
    /// Screen property first needs it.
    /// </summary>
    GlTarget? _screen, _target;
    GlProgram? _program;
    GlMesh? _mesh;
    bool _clipped;

    /// <summary>A hidden context draws into a render target with the size of `Host.Window`.</summary>
    public GlGpu(GlContext context, bool hidden)
    {
        _context = context;
        _hidden = hidden;
        Gl = context.Gl;
        _state = new(Gl);
        // Rows are packed without padding. With OpenGL's default alignment of 4, a row of 5
        // one-byte pixels would be taken as 8 bytes, and the picture would be skewed.
        Gl.PixelStore(PixelStoreParameter.UnpackAlignment, 1);
        Gl.PixelStore(PixelStoreParameter.PackAlignment, 1);
        // Clockwise triangles are the front, the opposite of OpenGL's default. Cull.Back and
        // Cull.Front depend on this.
        Gl.FrontFace(FrontFaceDirection.CW);
        MaxSamples = Gl.GetInteger(GLEnum.MaxSamples);
        string name = Gl.GetStringS(StringName.Renderer);
        Facts = new(name, Gl.GetStringS(StringName.Version), Gl.GetInteger(GetPName.MaxTextureSize), name.Contains("llvmpipe") || name.Contains("softpipe"));
    }

    public GL Gl { get; }
    public bool Draws => true;
    /// <summary>All resources that have been created and not deleted yet.</summary>
    internal HashSet<GlThing> Things { get; } = [];
    public int MaxSamples { get; }
    public GraphicsFacts Facts { get; }

    public IGpuTexture CreateTexture(in TextureSpec spec) => new GlTexture(this, spec);
    public IGpuMesh CreateMesh(VertexLayout vertices, VertexLayout? instances = null, VertexLayout? extras = null) =>
        new GlMesh(this, vertices, instances, extras);
    public IGpuTarget CreateTarget(in TargetSpec spec) => new GlTarget(this, spec);
    public IGpuProgram CreateProgram(string name, string vertex, string fragment) => new GlProgram(this, name, vertex, fragment);

    /// <summary>
    /// Each call also resets the viewport to the whole target and turns clipping off, so a caller
    /// sets its own viewport and scissor afterwards. Null means the window, or the offscreen screen
    /// of a hidden context.
    /// </summary>
    public void DrawInto(IGpuTarget? target)
    {
        _target = (GlTarget?)target ?? Screen;
        Gl.BindFramebuffer(FramebufferTarget.Framebuffer, _target?.DrawFrame ?? 0);
        Viewport(Whole(_target));
        Scissor(null);
    }

    public void Viewport(PixelRect part) => Gl.Viewport(part.X, part.Y, (uint)part.Width, (uint)part.Height);

    public void Scissor(PixelRect? part)
    {
        // The rectangle is passed on even if clipping is already on, since only the switch is
        // cached. OpenGL rejects negative sizes, so they become 0, which clips everything away.
        if (part is { } p) Gl.Scissor(p.X, p.Y, (uint)Math.Max(p.Width, 0), (uint)Math.Max(p.Height, 0));
        if (_clipped == part.HasValue) return;
        _clipped = part.HasValue;
        if (_clipped) Gl.Enable(EnableCap.ScissorTest);
        else Gl.Disable(EnableCap.ScissorTest);
    }

    public void Clear(Color? color, bool depth = true, bool stencil = true)
    {
        // glClear obeys the write masks, so a preceding state without depth writing would leave
        // the old depth in place. The cache records the change, and the next State call restores
        // what drawing needs. An active scissor still limits the cleared area.
        _state.AllowClear();
        var what = (ClearBufferMask)0;
        if (color is { } c)
        {
            Gl.ClearColor(c.R, c.G, c.B, c.A);
            what |= ClearBufferMask.ColorBufferBit;
        }
        if (depth) what |= ClearBufferMask.DepthBufferBit;
        if (stencil) what |= ClearBufferMask.StencilBufferBit;
        Gl.Clear(what);
    }

    public void MakeOpaque()
    {
        _state.AllowClear();
        // Only alpha is writable here, so the clear sets it to 1 and keeps the colours. All four
        // channels are enabled again afterwards, which is what the cached state expects after
        // AllowClear.
        Gl.ColorMask(false, false, false, true);
        Gl.ClearColor(0, 0, 0, 1);
        Gl.Clear(ClearBufferMask.ColorBufferBit);
        Gl.ColorMask(true, true, true, true);
    }

    public void State(in DrawState state) => _state.Set(state);

    public void Use(IGpuProgram program)
    {
        if (_program == program) return;
        _program = (GlProgram)program;
        Gl.UseProgram(_program.Id);
    }

    /// <summary>
    /// A slot is an index into the program's Places. GlProgram.Slot returns -1 for a name it does
    /// not know, and the Set methods ignore such a slot, so a shader may lack a uniform.
    /// </summary>
    public void Set(int slot, float value)
    {
        if (slot >= 0) Gl.Uniform1(_program!.Places[slot], value);
    }
    public void Set(int slot, in Vector4 value)
    {
        if (slot >= 0) Gl.Uniform4(_program!.Places[slot], value.X, value.Y, value.Z, value.W);
    }
    public void Set(int slot, in Matrix4x4 value)
    {
        // row vectors in memory are column vectors in GLSL, so matrices are not transposed
        if (slot < 0) return;
        fixed (float* first = &value.M11) Gl.UniformMatrix4(_program!.Places[slot], 1, false, first);
    }
    public void Set(int slot, ReadOnlySpan<Vector4> values)
    {
        if (slot < 0) return;
        // An array has one slot, whose location is that of its first element. The length counts
        // vectors, not floats: 3 values fill 3 elements.
        fixed (Vector4* first = values) Gl.Uniform4(_program!.Places[slot], (uint)values.Length, (float*)first);
    }
    public void Set(int slot, ReadOnlySpan<Matrix4x4> values)
    {
        if (slot < 0) return;
        fixed (Matrix4x4* first = values) Gl.UniformMatrix4(_program!.Places[slot], (uint)values.Length, false, (float*)first);
    }
    public void Set(int slot, IGpuTexture texture)
    {
        if (slot < 0) return;
        // The unit belongs to the program, but bindings outlast a change of program. So a texture
        // that two programs read from the same unit is bound once.
        int unit = _program!.Units[slot];
        if (_bound[unit] == texture) return;
        _bound[unit] = texture;
        // BindTexture acts on the active unit, and an upload leaves another unit active, so the
        // unit is selected before each binding.
        Gl.ActiveTexture(TextureUnit.Texture0 + unit);
        Gl.BindTexture(TextureTarget.Texture2D, ((GlTexture)texture).Id);
    }

    public void Draw(IGpuMesh mesh, int firstIndex, int indexCount, int instances = 1)
    {
        if (indexCount == 0 || instances == 0) return;
        Bind((GlMesh)mesh);
        // OpenGL wants the offset in bytes: firstIndex 6 becomes 24. The offset refers to the
        // index buffer stored in the mesh's vertex array, so the mesh is bound first.
        void* first = (void*)(firstIndex * sizeof(int));
        if (((GlMesh)mesh).HasInstances)
            Gl.DrawElementsInstanced(PrimitiveType.Triangles, (uint)indexCount, DrawElementsType.UnsignedInt, first, (uint)instances);
        else Gl.DrawElements(PrimitiveType.Triangles, (uint)indexCount, DrawElementsType.UnsignedInt, first);
    }

    /// <summary>
    /// Call this after drawing into a target and before its texture is read. Multisampled colours
    /// are first resolved into the texture, and then the mipmaps are made from the result; in the
    /// other order they would show the previous picture.
    /// </summary>
    public void Finish(IGpuTarget target)
    {
        var t = (GlTarget)target;
        if (t.DrawFrame != t.ReadFrame) Blit(t.DrawFrame, t.ReadFrame, Whole(t), Whole(t));
        t.Color?.RenewMipMaps();
    }

    public void Copy(IGpuTarget? from, IGpuTarget? to)
    {
        var source = (GlTarget?)from ?? Screen;
        var into = (GlTarget?)to ?? Screen;
        // Both sides use the framebuffer for reading, so a multisampled source has to go through
        // Finish first. If the sizes differ, the picture is stretched.
        Blit(source?.ReadFrame ?? 0, into?.ReadFrame ?? 0, Whole(source), Whole(into));
    }

    public void Read(IGpuTarget? from, PixelRect part, Span<byte> into)
    {
        // Each pixel takes 4 bytes, so a part of 10 × 10 needs 400. Rows arrive from bottom to
        // top.
        if (into.Length < part.Width * part.Height * 4) throw new ArgumentException("too little room for the pixels", nameof(into));
        Gl.BindFramebuffer(FramebufferTarget.ReadFramebuffer, ((GlTarget?)from ?? Screen)?.ReadFrame ?? 0);
        fixed (byte* first = into) Gl.ReadPixels(part.X, part.Y, (uint)part.Width, (uint)part.Height, PixelFormat.Rgba, PixelType.UnsignedByte, first);
        // Other code expects reading and drawing to be bound to the current target together, so
        // the read binding is put back.
        Gl.BindFramebuffer(FramebufferTarget.ReadFramebuffer, _target?.DrawFrame ?? 0);
    }

    public void Present(int refreshes)
    {
        // A hidden context has nothing to swap. It waits until OpenGL has completed the drawing,
        // and ignores the number of refreshes.
        if (_hidden) Gl.Finish();
        else _context.Swap(refreshes);
    }

    /// <summary>Call this before drawing, because other contexts may have been made current.</summary>
    public void MakeCurrent() => _context.MakeCurrent();

    public void Dispose()
    {
        // Deleting OpenGL objects needs the context, so this comes before the context is
        // destroyed.
        _screen?.Dispose();
        _context.Dispose();
    }

    /// <summary>
    /// Null unbinds the vertex array. Meshes also call this before they change their index buffer.
    /// </summary>
    internal void Bind(GlMesh? mesh)
    {
        if (_mesh == mesh) return;
        _mesh = mesh;
        Gl.BindVertexArray(mesh?.Id ?? 0);
    }

    internal void BindForUpload(GlTexture texture)
    {
        // Leaves this unit active with the texture bound, which the texture calls that follow in
        // GlTexture rely on.
        Gl.ActiveTexture(TextureUnit.Texture0 + UPLOAD_UNIT);
        Gl.BindTexture(TextureTarget.Texture2D, texture.Id);
    }

    /// <summary>Binds the framebuffer of the current render target again.</summary>
    internal void Rebind() => Gl.BindFramebuffer(FramebufferTarget.Framebuffer, _target?.DrawFrame ?? 0);

    /// <summary>Deletes all resources except compiled shaders. Assets in use create theirs again.</summary>
    public void Clear()
    {
        MakeCurrent();
        // The loop below disposes the screen too, as it is in Things. The Screen property creates
        // a new one when needed.
        _screen = null;
        // Dispose removes the resource from Things, so the loop runs over a copy. A target
        // disposes its texture as well; when the copy reaches that texture again, its Dispose
        // returns at once.
        foreach (var thing in Things.Where(thing => thing is not GlProgram).ToArray()) thing.Dispose();
    }

    /// <summary>Removes the resource from the cached state, because OpenGL may reuse its id.</summary>
    internal void Forget(GlThing thing)
    {
        Things.Remove(thing);
        if (_program == thing) _program = null;
        if (_mesh == thing) _mesh = null;
        if (_target == thing) _target = null;
        int unit = Array.IndexOf(_bound, thing);
        // One texture can be bound to several units, so the search repeats until none is left.
        for (; unit >= 0; unit = Array.IndexOf(_bound, thing)) _bound[unit] = null;
    }

    /// <summary>The offscreen render target; null if a window shows the picture.</summary>
    GlTarget? Screen
    {
        get
        {
            if (!_hidden) return null;
            var (width, height) = (Host.Window.Width, Host.Window.Height);
            // The target is kept while the window size stays the same. A change from 800 × 600 to
            // 1024 × 768 disposes it and creates another, so its content is lost.
            if (_screen?.Spec.Width == width && _screen.Spec.Height == height) return _screen;
            _screen?.Dispose();
            return _screen = new(this, new(width, height));
        }
    }

    void Blit(uint from, uint to, PixelRect source, PixelRect into)
    {
        bool clipped = _clipped;
        // The scissor would also cut off a blit, so it is off meanwhile. OpenGL keeps the
        // rectangle, so turning the test on again at the end is enough.
        Scissor(null);
        Gl.BindFramebuffer(FramebufferTarget.ReadFramebuffer, from);
        Gl.BindFramebuffer(FramebufferTarget.DrawFramebuffer, to);
        // Equal sizes are copied pixel by pixel, which also suits resolving samples. Different
        // sizes are interpolated.
        var filter = source == into ? BlitFramebufferFilter.Nearest : BlitFramebufferFilter.Linear;
        Gl.BlitFramebuffer(0, 0, source.Width, source.Height, 0, 0, into.Width, into.Height, ClearBufferMask.ColorBufferBit, filter);
        Rebind();
        if (!clipped) return;
        _clipped = true;
        Gl.Enable(EnableCap.ScissorTest);
    }

    static PixelRect Whole(GlTarget? target) =>
        target == null ? new(0, 0, Host.Window.Width, Host.Window.Height) : new(0, 0, target.Spec.Width, target.Spec.Height);
}
