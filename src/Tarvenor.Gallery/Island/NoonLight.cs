/*
 * Sets fog, ambient light, shadow distance and three sky values for shaders each time before its
 * camera renders. These are global settings and OnAfterRender puts nothing back, so they hold
 * until other code changes them.
 */
namespace Tarvenor.Gallery.Island;

/// <summary>On the island's camera: air and light of a clear noon.</summary>
sealed class NoonLight : Component, ICameraHooks
{
    static readonly int s_horizon = Shader.Id("_Horizon"), s_zenith = Shader.Id("_Zenith"), s_brightness = Shader.Id("_IBLBrightness");

    public void OnBeforeRender(Camera camera)
    {
        RenderState.Fog = true;
        RenderState.FogColor = Color.Hex("#9FD4F8") with { A = 0.95f };
        // Land's ground reaches a radius of 1100, so these two distances decide how far its banks
        // fade.
        RenderState.FogStart = 90;
        RenderState.FogEnd = 1250;
        RenderState.FogDensity = 1;
        RenderState.AmbientSky = Color.Hex("#86B4FF");
        RenderState.AmbientEquator = Color.Hex("#B3ADD8");
        RenderState.AmbientGround = Color.Hex("#DDA36C");
        RenderState.AmbientIntensity = 1;
        RenderState.ShadowDistance = 150;
        Shader.SetGlobal(s_brightness, 0.56f);
        Shader.SetGlobal(s_horizon, Color.Hex("#A4E0FC"));
        Shader.SetGlobal(s_zenith, Color.Hex("#1C74E0"));
    }

    public void OnAfterRender(Camera camera) { }
}
