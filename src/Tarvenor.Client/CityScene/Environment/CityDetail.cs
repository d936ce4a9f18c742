namespace Tarvenor.CityScene.Environment;

/// Leaves out what a slow graphics card cannot draw: first the shadows, then the mirror in the water, the people and what shines.
public sealed class CityDetail : Component, ICameraHooks
{
    const int MIRROR_FROM = 1, SHADOWS_FROM = 2;

    [Authored] public SceneObject m_citizens;
    int m_level = -1;

    public void OnBeforeRender(Camera camera)
    {
        if (m_level != Quality.Level) Change();
        if (m_level < SHADOWS_FROM) RenderState.ShadowDistance = 0;
    }

    public void OnAfterRender(Camera camera) { }

    void Change()
    {
        m_level = Quality.Level;
        m_citizens.SetActive(m_level >= MIRROR_FROM);
        if (Get<WaterMirror>() is { } mirror) mirror.Enabled = m_level >= MIRROR_FROM;
        if (Get<LinearPicture>() is { } picture) picture.Glows = m_level >= MIRROR_FROM;
        WorldMaterials.Lit.Keyword("PLAIN", m_level < MIRROR_FROM);
        WorldMaterials.River.Keyword("PLAIN", m_level < MIRROR_FROM);
    }
}
