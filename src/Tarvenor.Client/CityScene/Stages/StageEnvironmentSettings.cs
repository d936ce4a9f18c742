using Tarvenor.CityScene.Environment;

namespace Tarvenor.CityScene.Stages;

/// <summary>Base class for the fog and light of a stage. These settings are global, so the stage's camera applies them just before it renders.</summary>
public abstract class StageEnvironmentSettings : Component
{
    const float BRIGHTNESS_UNIT = 0.2f;

    static readonly int s_shaderGlobalBrightnessId = Shader.Id("_IBLBrightness");

    [Authored] public Light m_light;
    [Authored] public Camera m_camera;
    [Authored] public EnvironmentParams m_params = new();

    public void ApplySettings()
    {
        RenderState.Fog = true;
        RenderState.AmbientFlat = false;
        RenderState.AmbientIntensity = 1;
        RenderState.FogColor = m_params.m_skyBottomColor;
        m_camera.Background = RenderState.FogColor with { A = 0 };      // only marked objects have a halo
        (RenderState.FogStart, RenderState.FogEnd, RenderState.FogDensity) = (m_params.m_fogStartDistance, m_params.m_fogEndDistance, m_params.m_fogDensity);
        RenderState.AmbientEquator = m_params.m_ambientColor;
        RenderState.AmbientSky = m_params.m_ambientColorSky;
        RenderState.AmbientGround = m_params.m_ambientColorGround;
        m_light.Color = m_params.m_sunColor;
        m_light.ShadowStrength = m_params.m_shadowStrength;
        Shader.SetGlobal(s_shaderGlobalBrightnessId, m_params.m_IBLBrightness * BRIGHTNESS_UNIT);
    }
}
