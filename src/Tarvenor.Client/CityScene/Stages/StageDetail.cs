using Tarvenor.CityScene.Environment;

namespace Tarvenor.CityScene.Stages;

/// <summary>Disables expensive effects of a stage's camera at the lowest quality, and smooths its edges in a cheaper way.</summary>
public sealed class StageDetail : Component, ICameraHooks
{
    const int ALL_FROM = 1;

    int m_level = -1;

    public void OnBeforeRender(Camera camera)
    {
        if (m_level == Quality.Level) return;
        m_level = Quality.Level;
        if (Get<LinearPicture>() is { } picture) picture.Glows = m_level >= ALL_FROM;
        SceneObject.GetOrAdd<SoftEdges>().Enabled = m_level < ALL_FROM;
        WorldMaterials.MakePlain(m_level < ALL_FROM);
    }

    public void OnAfterRender(Camera camera) { }
}
