using Tarvenor.CityScene.Environment;
using Tarvenor.WorldMap.Cameras;
using Tarvenor.WorldMap.Data;

namespace Tarvenor.WorldMap.Views;

/// <summary>On the map's camera: applies fog, ambient light and the reach of shadows just before it draws. The fog comes nearer as the camera does.</summary>
public sealed class WmEnvironmentSetting : Component, ICameraHooks
{
    /// <summary>The side of the shadow map, in camera distances.</summary>
    const float SHADOW_REACH = 2.4f;

    [Authored] public WmCameraController m_cameraController;
    /// <summary>The camera distances at which the fog's far end is scaled by `m_fogScaleMin` and `m_fogScaleMax`.</summary>
    [Authored] public float m_fogStart, m_fogEnd;
    [Authored] public float m_fogScaleMin, m_fogScaleMax;

    int m_qualityLevel = -1;

    public WmFogSettings FogSettings { get; set; } = WmEnvironmentSettings.Default.FogSettings;
    public WmLightSettings LightSettings { get; set; } = WmEnvironmentSettings.Default.AmbientLightSettings;

    public void OnBeforeRender(Camera camera) => UpdateRenderSettings();
    public void OnAfterRender(Camera camera) { }

    public void UpdateRenderSettings()
    {
        float distance = m_cameraController.CurrentCameraDistance;
        RenderState.Fog = true;
        RenderState.FogDensity = 1;
        RenderState.FogColor = FogSettings.Color;
        RenderState.FogStart = FogSettings.NearDistance;
        RenderState.FogEnd = FogSettings.FarDistance * Maths.LerpFree(m_fogScaleMin, m_fogScaleMax, (distance - m_fogStart) / (m_fogEnd - m_fogStart));

        // The sky's full blue would turn the ground cold, and one colour from all sides would make the banks look flat.
        RenderState.AmbientFlat = false;
        RenderState.AmbientSky = Color.Lerp(LightSettings.SkyColor, Color.White, 0.5f);
        RenderState.AmbientEquator = LightSettings.EquatorColor;
        RenderState.AmbientGround = LightSettings.GroundColor;
        RenderState.AmbientIntensity = LightSettings.Intensity;
        RenderState.ShadowDistance = WmDetail.IsPlain ? 0 : SHADOW_REACH * distance;

        if (m_qualityLevel == Quality.Level) return;
        m_qualityLevel = Quality.Level;
        WorldMaterials.MakePlain(WmDetail.IsPlain);
    }
}
