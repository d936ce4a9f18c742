namespace Tarvenor.CityScene.Stages;

/// <summary>Sets the colours of the sky and of its reflections while the stage's camera renders.</summary>
public sealed class StageSky : Component, ICameraHooks
{
    static readonly int s_horizon = Shader.Id("_Horizon"), s_zenith = Shader.Id("_Zenith");

    [Authored] public Color m_horizon, m_zenith;
    Vector4 m_horizonBefore, m_zenithBefore;

    public void OnBeforeRender(Camera camera)
    {
        (m_horizonBefore, m_zenithBefore) = (Shader.GetGlobalVector(s_horizon), Shader.GetGlobalVector(s_zenith));
        Shader.SetGlobal(s_horizon, m_horizon);
        Shader.SetGlobal(s_zenith, m_zenith);
    }

    public void OnAfterRender(Camera camera)
    {
        if (m_horizonBefore == default) return;         // no scene has set them yet
        Shader.SetGlobal(s_horizon, m_horizonBefore);
        Shader.SetGlobal(s_zenith, m_zenithBefore);
    }
}
