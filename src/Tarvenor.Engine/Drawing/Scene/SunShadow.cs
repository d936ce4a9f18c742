namespace Tarvenor.Engine;

/// <summary>The shadow map of the sun, within `RenderState.ShadowDistance` of the camera. It is only updated when something has moved.</summary>
static class SunShadow
{
    const int LARGE = 4096, SMALL = 2048;
    /// <summary>Areas wider than this use the larger map.</summary>
    const float WIDE = 60;
    /// <summary>As fractions of the map's size: the width of soft and of hard edges, and the bias that prevents shadow acne.</summary>
    const float SOFT = 0.0016f, HARD = 0.0008f, KEEP_OFF = 0.0015f;

    static readonly int s_map = Shader.Id("uShadowMap"), s_place = Shader.Id("uShadowPlace"), s_edge = Shader.Id("uShadowEdge");
    static readonly DrawList s_list = new();
    static readonly Lazy<Material> s_depth = new(() => new(Shader.Find("World/Depth")));
    static readonly Lazy<Material> s_skinnedDepth = new(SkinnedDepth);
    static IGpuTarget? s_target;
    static int s_drawn;

    public static void Draw(in CameraView eye, int layers, Light? sun)
    {
        float side = RenderState.ShadowDistance;
        bool casts = sun is { CastShadows: true, ShadowStrength: > 0 } && side > 0;
        if (!casts) side = WIDE;
        int size = side > WIDE ? LARGE : SMALL;
        if (s_target?.Maker != Host.Gpu || s_target.Spec.Width < size)
        {
            CardThing.Free(ref s_target);
            s_target = Host.Gpu.CreateTarget(new(size, size, TextureFormat.Shadow));
            s_drawn = 0;
        }
        Shader.SetGlobal(s_map, s_target.Depth!);
        // everything outside the map is lit
        Shader.SetGlobal(s_place, casts ? Fill(eye, layers, sun!, side, s_target.Spec.Width) : Matrix4x4.CreateTranslation(9, 9, 9));
        Shader.SetGlobal(s_edge, new Vector4(sun?.SoftShadows == true ? SOFT : HARD, KEEP_OFF / 3, side * KEEP_OFF, sun?.SoftShadows == true ? 1 : 0));
    }

    static Material SkinnedDepth()
    {
        var material = new Material(s_depth.Value);
        material.Keyword("SKINNED", on: true);
        return material;
    }

    /// <summary>Returns the matrix from world space to the shadow map.</summary>
    static Matrix4x4 Fill(in CameraView eye, int layers, Light sun, float side, int size)
    {
        var view = ViewOf(eye, sun, side, size);
        s_list.Clear();
        foreach (var renderer in Renderer.All)
            if (renderer.CastShadows && (Layers.Bit(renderer.SceneObject.Layer) & layers) != 0 && view.Sees(renderer.Bounds)) renderer.AddShadowTo(s_list);

        int now = HashCode.Combine(view.ViewProjection, s_list.Fingerprint());
        if (now == s_drawn) return view.ViewProjection;
        s_drawn = now;
        Host.Gpu.DrawInto(s_target);
        Host.Gpu.Clear(null);
        WorldValues.SetView(view);
        s_list.Draw(s_depth.Value, s_skinnedDepth.Value);
        Host.Gpu.Finish(s_target!);
        return view.ViewProjection;
    }

    /// <summary>The view of the sun onto a square in front of the camera.
    /// It moves in steps of whole pixels, because the shadows' edges would flicker otherwise.</summary>
    static CameraView ViewOf(in CameraView eye, Light sun, float side, int size)
    {
        var turn = Quaternion.Inverse(sun.Transform.Rotation);
        var middle = Vector3.Transform(eye.Position + eye.Forward * side / 2, turn);
        float pixel = side / size;
        middle = new(MathF.Round(middle.X / pixel) * pixel, MathF.Round(middle.Y / pixel) * pixel, middle.Z);
        var view = Matrix4x4.CreateFromQuaternion(turn);
        view.Translation = -middle;
        return new(view, Lens.Orthographic(new(side / 2), -side, side));
    }
}
