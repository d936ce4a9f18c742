/*
 * Sets fog, ambient light, sun colour and camera background before a camera renders. OnWake
 * prepares the gaps between the sections, and the orbital camera's event stores the fog starts.
 * OnBeforeRender then reads how long the fire still lasts: ApplyOrbitalParamters writes the values
 * for the camera's direction, and ApplyBurningParameters mixes the fire's values into what
 * RenderState, the sun and the camera hold by then. That shared state makes the order of the two
 * matter.
 */
using Tarvenor.CityScene.Cameras;
using Tarvenor.Ui.Data.Cities;
using Tarvenor.Ui.Data.Times;

namespace Tarvenor.CityScene.Environment;

/// <summary>Applies the fog and light of the side from which the city is seen, and those of a fire while the city burns.</summary>
public sealed class OrbitalEnvironment : View, ICameraHooks
{
    static readonly int s_brightness = Shader.Id("_IBLBrightness");

    /// <summary>
    /// The brightness of the sections without the fire. The other settings can be read back from
    /// RenderState, the sun or the camera, but the shader value is only written, so the fire's
    /// blend starts from this copy.
    /// </summary>
    float m_globalBrighntess;
    [Authored] public Camera m_sceneCamera;
    [Authored] public OrbitModel m_orbitModel;
    [Authored] public EnvironmentParams m_burningCityParams = new();
    [Authored] public Light m_sun;
    /// <summary>Seconds.</summary>
    [Authored] public float m_burningTransitionDuration;

    [Inject] public ICityDataProvider? CityDataProvider { get; set; }
    [Inject] public IServerTimeDataProvider? ServerTimeDataProvider { get; set; }

    /// <summary>In seconds; 0 if the scene is opened alone.</summary>
    public float GetBurningTimeLeft() =>
        CityDataProvider == null || ServerTimeDataProvider == null ? 0 : CityDataProvider.PlayerCityBurningUntil - ServerTimeDataProvider.CurrentTime;

    public void OnBeforeRender(Camera camera)
    {
        RenderState.Fog = true;
        RenderState.AmbientIntensity = 1;
        RenderState.AmbientFlat = false;
        float left = GetBurningTimeLeft();
        // The sections come first because the fire is blended over them; otherwise the blend would
        // build on its own last result. With a duration of 10, 4 seconds left give a share of 0.4.
        // More than 10 give 1, which replaces all these values, so the sections are skipped. A
        // duration of 0 causes no division, because any time left then exceeds it.
        if (left <= m_burningTransitionDuration) ApplyOrbitalParamters();
        if (left > 0) ApplyBurningParameters(left > m_burningTransitionDuration ? 1 : left / m_burningTransitionDuration);
    }

    public void OnAfterRender(Camera camera) { }

    protected override void OnWake()
    {
        base.OnWake();
        // Needs the sections to be assigned already. Without this call, a direction inside a gap
        // finds no pair to blend.
        m_orbitModel.InitTransitions();
        CameraOrbital.CameraOribtalInitialized += InitFog;
    }

    protected override void OnDestroyed()
    {
        // The event is static, so it would otherwise keep a reference to this component and call
        // it after its end.
        CameraOrbital.CameraOribtalInitialized -= InitFog;
        base.OnDestroyed();
    }

    void InitFog(CameraOrbital camera) => m_orbitModel.InitFog(m_sceneCamera);

    void ApplyOrbitalParamters()
    {
        // Height is dropped before normalising, because sections are compared by their angle on
        // the ground, and that calculation needs vectors of length 1.
        var direction = Maths.Normalize(m_sceneCamera.Transform.Position with { Y = 0 });
        if (!m_orbitModel.GetBlend(direction, out int from, out int to, out float share)) return;
        OrbitalPiePiece old = m_orbitModel.GetPiePiece(from), next = m_orbitModel.GetPiePiece(to);
        if (old.m_params is not { } a || next.m_params is not { } b) return;

        // The fog start follows the zoom: if 225 was stored at distance 400, a camera at 350 gives
        // 175. The end is derived from the start, so the depth of the fog stays the same.
        float oldStart = old.GetFogStart(m_sceneCamera, a), nextStart = next.GetFogStart(m_sceneCamera, b);
        RenderState.FogStart = Maths.Lerp(oldStart, nextStart, share);
        RenderState.FogEnd = Maths.Lerp(OrbitalPiePiece.GetFogEnd(oldStart, a), OrbitalPiePiece.GetFogEnd(nextStart, b), share);
        RenderState.FogDensity = Maths.Lerp(a.m_fogDensity, b.m_fogDensity, share);
        // Both get one colour, so that distant things fade into the background.
        m_sceneCamera.Background = RenderState.FogColor = Color.Lerp(a.m_skyBottomColor, b.m_skyBottomColor, share);
        RenderState.AmbientEquator = Color.Lerp(a.m_ambientColor, b.m_ambientColor, share);
        RenderState.AmbientSky = Color.Lerp(a.m_ambientColorSky, b.m_ambientColorSky, share);
        RenderState.AmbientGround = Color.Lerp(a.m_ambientColorGround, b.m_ambientColorGround, share);
        m_sun.Color = Color.Lerp(a.m_sunColor, b.m_sunColor, share);
        m_sun.ShadowStrength = Maths.Lerp(a.m_shadowStrength, b.m_shadowStrength, share);
        m_globalBrighntess = Maths.Lerp(a.m_IBLBrightness, b.m_IBLBrightness, share);
        Shader.SetGlobal(s_brightness, m_globalBrighntess);
    }

    /// <summary>Blends the present settings with those of the fire.</summary>
    void ApplyBurningParameters(float share)
    {
        var fire = m_burningCityParams;
        m_sceneCamera.Background = RenderState.FogColor = Color.Lerp(m_sceneCamera.Background, fire.m_skyBottomColor, share);
        RenderState.FogStart = Maths.Lerp(RenderState.FogStart, fire.m_fogStartDistance, share);
        RenderState.FogEnd = Maths.Lerp(RenderState.FogEnd, fire.m_fogEndDistance, share);
        RenderState.FogDensity = Maths.Lerp(RenderState.FogDensity, fire.m_fogDensity, share);
        RenderState.AmbientEquator = Color.Lerp(RenderState.AmbientEquator, fire.m_ambientColor, share);
        RenderState.AmbientSky = Color.Lerp(RenderState.AmbientSky, fire.m_ambientColorSky, share);
        RenderState.AmbientGround = Color.Lerp(RenderState.AmbientGround, fire.m_ambientColorGround, share);
        m_sun.Color = Color.Lerp(m_sun.Color, fire.m_sunColor, share);
        m_sun.ShadowStrength = Maths.Lerp(m_sun.ShadowStrength, fire.m_shadowStrength, share);
        Shader.SetGlobal(s_brightness, Maths.Lerp(m_globalBrighntess, fire.m_IBLBrightness, share));
    }
}
