/*
 * Writes fog, ambient light and shadow distance to the shared RenderState before the camera
 * renders.
 */
namespace Tarvenor.Gallery.Shore;

/// <summary>On the map's camera: air and light of the green region.</summary>
sealed class GreenLight : Component, ICameraHooks
{
    public void OnBeforeRender(Camera camera)
    {
        RenderState.Fog = true;
        RenderState.FogColor = Color.Hex("#DDF0E2") with { A = 0.75f };
        RenderState.FogStart = 16;
        RenderState.FogEnd = 34;
        RenderState.FogDensity = 1;
        RenderState.AmbientSky = Color.Lerp(Color.Hex("#C3E8F7"), Color.White, 0.5f);
        RenderState.AmbientEquator = Color.Hex("#D9E6B8");
        RenderState.AmbientGround = Color.Hex("#7E8F4E");
        RenderState.AmbientIntensity = 0.6f;
        RenderState.ShadowDistance = 26;
    }

    /// <summary>
    /// Nothing is put back here, so the values stay in RenderState until something else sets them.
    /// </summary>
    public void OnAfterRender(Camera camera) { }
}
