/*
 * Remembers the last DrawState and compares each new one with it part by part. GlGpu.State sets
 * the states for drawing, and AllowClear changes just the parts that block clearing. Code that
 * changes these OpenGL settings directly has to put them back, because the cache would not notice.
 */
using Silk.NET.OpenGL;

namespace Tarvenor.Engine;

/// <summary>Caches the state of blending, depth, culling and stencil, and passes only changes on to OpenGL.</summary>
sealed class GlState
{
    readonly GL _gl;
    DrawState _now;

    public GlState(GL gl)
    {
        _gl = gl;
        // Fragments at the same depth pass, so a surface can be drawn again over itself. This is
        // not part of DrawState and is set once.
        _gl.DepthFunc(DepthFunction.Lequal);
        // differs from any real state, so that everything is set once
        _now = new(Blend.Multiply, DepthUse.None, Cull.Front, StencilUse.Raise, -1, 1);
        Set(new());
    }

    public void Set(in DrawState s)
    {
        if (s == _now) return;
        var old = _now;
        _now = s;
        if (s.Blend != old.Blend) SetBlend(s.Blend);
        if (s.Depth != old.Depth) SetDepth(s.Depth);
        if (s.Cull != old.Cull) SetCull(s.Cull);
        if (s.DepthBias != old.DepthBias) SetBias(s.DepthBias);
        // The level is part of the stencil test, so a new level alone also needs a call.
        if (s.Stencil != old.Stencil || s.StencilLevel != old.StencilLevel) SetStencil(s.Stencil, s.StencilLevel);
    }

    /// <summary>Enables the write masks, because they also apply to clearing.</summary>
    public void AllowClear() => Set(_now with { Depth = DepthUse.TestAndWrite, Stencil = StencilUse.None });

    void SetBlend(Blend blend)
    {
        Switch(EnableCap.Blend, blend != Blend.None);
        switch (blend)
        {
            // the target's own alpha is accumulated in the same way in all of these modes
            case Blend.Alpha:
                // Alpha has its own factors, so that it is not multiplied by itself: 0.5 drawn
                // over 0.5 gives 0.5 + 0.5 × 0.5 = 0.75.
                _gl.BlendFuncSeparate(BlendingFactor.SrcAlpha, BlendingFactor.OneMinusSrcAlpha,
                BlendingFactor.One, BlendingFactor.OneMinusSrcAlpha); break;
            case Blend.Premultiplied: _gl.BlendFunc(BlendingFactor.One, BlendingFactor.OneMinusSrcAlpha); break;
            // Blends colours like Premultiplied, but the factors 0 and 1 leave the target's alpha
            // unchanged, as in the two modes below.
            case Blend.Veil: _gl.BlendFuncSeparate(BlendingFactor.One, BlendingFactor.OneMinusSrcAlpha, BlendingFactor.Zero, BlendingFactor.One); break;
            case Blend.Add: _gl.BlendFuncSeparate(BlendingFactor.One, BlendingFactor.One, BlendingFactor.Zero, BlendingFactor.One); break;
            case Blend.Multiply: _gl.BlendFuncSeparate(BlendingFactor.DstColor, BlendingFactor.Zero, BlendingFactor.Zero, BlendingFactor.One); break;
        }
    }

    void SetDepth(DepthUse depth)
    {
        Switch(EnableCap.DepthTest, depth != DepthUse.None);
        _gl.DepthMask(depth == DepthUse.TestAndWrite);
    }

    void SetCull(Cull cull)
    {
        Switch(EnableCap.CullFace, cull != Cull.None);
        if (cull != Cull.None) _gl.CullFace(cull == Cull.Back ? TriangleFace.Back : TriangleFace.Front);
    }

    void SetBias(float bias)
    {
        Switch(EnableCap.PolygonOffsetFill, bias != 0);
        // The value serves both as the factor for the slope and as the constant offset. A positive
        // bias increases the depth.
        _gl.PolygonOffset(bias, bias);
    }

    void SetStencil(StencilUse use, int level)
    {
        // Raise and Lower change the stencil buffer only, so their shapes stay invisible.
        bool colors = use is StencilUse.None or StencilUse.Inside;
        _gl.ColorMask(colors, colors, colors, colors);
        Switch(EnableCap.StencilTest, use != StencilUse.None);
        if (use == StencilUse.None) return;
        // Only pixels whose stencil value equals the level pass. Raise at level 0 turns 0 into 1,
        // Inside at level 1 then draws just there, and Lower at level 1 turns it back into 0.
        // Pixels that fail the depth test keep their value.
        _gl.StencilFunc(StencilFunction.Equal, level, 255);
        _gl.StencilOp(StencilOp.Keep, StencilOp.Keep,
            use switch { StencilUse.Raise => StencilOp.Incr, StencilUse.Lower => StencilOp.Decr, _ => StencilOp.Keep });
    }

    void Switch(EnableCap what, bool on)
    {
        if (on) _gl.Enable(what);
        else _gl.Disable(what);
    }
}
