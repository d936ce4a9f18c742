using Tarvenor.Frame.Options;

namespace Tarvenor.CityScene.Environment;

/// <summary>Disables reflections, citizens, glow and shadows at the lowest quality, which is meant for computers without graphics card.</summary>
public sealed class CityDetail : Component, ICameraHooks
{
    const int ALL_FROM = 1;

    [Authored] public SceneObject m_citizens;
    int m_level = -1;

    public void OnBeforeRender(Camera camera)
    {
        if (m_level != Quality.Level) Change();
        if (m_level < ALL_FROM) RenderState.ShadowDistance = 0;
    }

    public void OnAfterRender(Camera camera) { }

    void Change()
    {
        m_level = Quality.Level;
        m_citizens.SetActive(TvQualitySettings.CurrentSetting.m_showCitizens);
        if (Get<WaterMirror>() is { } mirror) mirror.Enabled = m_level >= ALL_FROM;
        if (Get<LinearPicture>() is { } picture) picture.Glows = m_level >= ALL_FROM;
        WorldMaterials.MakePlain(m_level < ALL_FROM);
    }
}
