/*
 * Publishes camera, light, fog and time as global shader properties, which stay in force until
 * they are set again. Set does this for a whole view: it calls SetView for the camera, SetTime for
 * the clock and SetAir for ambient light and fog. Code that only switches the camera, such as the
 * drawing of a canvas, calls SetView alone and so keeps the light of the last Set.
 */
namespace Tarvenor.Engine;

/// <summary>Sets the shader properties for camera, light and fog, which Shaders/World/Light.glsl declares.</summary>
static class WorldValues
{
    static readonly int
        s_viewProjection = Shader.Id("uViewProjection"), s_back = Shader.Id("uBack"), s_eye = Shader.Id("uEye"), s_pixels = Shader.Id("uPixels"),
        s_sun = Shader.Id("uSun"), s_sunColor = Shader.Id("uSunColor"), s_lamp = Shader.Id("uLamp"), s_lampColor = Shader.Id("uLampColor"),
        s_sky = Shader.Id("uAmbientSky"), s_equator = Shader.Id("uAmbientEquator"), s_ground = Shader.Id("uAmbientGround"),
        s_fogColor = Shader.Id("uFogColor"), s_fogRange = Shader.Id("uFogRange"), s_noise = Shader.Id("uNoise"),
        s_time = Shader.Id("_TimeNow"), s_linear = Shader.Id("_Linear"), s_brightness = Shader.Id("_IBLBrightness");

    /// <summary>True if lighting is calculated in linear colour; see Shaders/World/Light.glsl.</summary>
    public static bool IsLinear => Shader.GetGlobalFloat(s_linear) > 0.5f;

    /// <summary>
    /// Wraps every hour, so 3725 seconds become 125; a float would resolve ever coarser steps if
    /// the value kept growing.
    /// </summary>
    public static void SetTime() => Shader.SetGlobal(s_time, (float)(Time.Now % 3600));

    public static void SetView(in CameraView view)
    {
        Shader.SetGlobal(s_viewProjection, view.ViewProjection);
        Shader.SetGlobal(s_eye, new Vector4(view.Position, 1));
    }

    public static void Set(in CameraView view, Vector2 pixels, Light? sun, Light? lamp)
    {
        SetView(view);
        Matrix4x4.Invert(view.ViewProjection, out var back);
        Shader.SetGlobal(s_back, back);
        Shader.SetGlobal(s_pixels, new Vector4(pixels, 0, 0));
        SetTime();
        Shader.SetGlobal(s_noise, NoiseTexture.Value);

        // Negated to point towards the sun instead of along its rays. Without a sun this stays a
        // unit vector, and the colour is zero.
        Shader.SetGlobal(s_sun, new Vector4(sun == null ? Vector3.UnitY : -sun.Transform.Forward, sun?.ShadowStrength ?? 0));
        Shader.SetGlobal(s_sunColor, sun == null ? default : InLight(sun.Color, sun.Intensity));
        Shader.SetGlobal(s_lamp, lamp == null ? new(0, 0, 0, 1) : new Vector4(lamp.Transform.Position, lamp.Range));
        Shader.SetGlobal(s_lampColor, lamp == null ? default : InLight(lamp.Color, lamp.Intensity));
        SetAir();
    }

    static void SetAir()
    {
        float ambient = RenderState.AmbientIntensity;
        // The extra brightness counts only in linear mode, and only if it has been set.
        if (IsLinear && Shader.TryGetGlobal(s_brightness, out var brightness)) ambient *= brightness.Vector.X;
        Shader.SetGlobal(s_sky, InLight(RenderState.AmbientSky, ambient));
        Shader.SetGlobal(s_equator, InLight(RenderState.AmbientFlat ? RenderState.AmbientSky : RenderState.AmbientEquator, ambient));
        Shader.SetGlobal(s_ground, InLight(RenderState.AmbientFlat ? RenderState.AmbientSky : RenderState.AmbientGround, ambient));

        var fog = InLight(RenderState.FogColor, IsLinear ? 1.15f : 1);
        // W carries the fog's strength instead of InLight's alpha: alpha 0.5 with density 2 gives
        // 0.5, because density is clamped first. Disabled fog is 0.
        Shader.SetGlobal(s_fogColor, fog with { W = RenderState.Fog ? RenderState.FogColor.A * Maths.Clamp01(RenderState.FogDensity) : 0 });
        // Keeps the end beyond the start: 10 and 10 become 10 and 10.01.
        Shader.SetGlobal(s_fogRange, new Vector4(RenderState.FogStart, Math.Max(RenderState.FogEnd, RenderState.FogStart + 0.01f), 0, 0));
    }

    /// <summary>Converts a display colour to the colour space of the lighting, and multiplies it with the power.</summary>
    static Vector4 InLight(Color color, float power)
    {
        // The power is applied after the curve in linear mode: 0.5 with power 2 gives about 0.44,
        // not 1.
        if (!IsLinear) return (color * power).ToVector4();
        return new(MathF.Pow(color.R, 2.2f) * power, MathF.Pow(color.G, 2.2f) * power, MathF.Pow(color.B, 2.2f) * power, 1);
    }
}
