namespace Tarvenor.CityScene.Stages;

/// <summary>Applies the environment of the temple hall before its camera renders.</summary>
public sealed class GuardiansLairCamera : Component, ICameraHooks
{
    [Authored] public GuardiansLairEnvironmentSettings m_settings;

    public void OnBeforeRender(Camera camera) => m_settings.ApplySettings();
    public void OnAfterRender(Camera camera) { }
}
