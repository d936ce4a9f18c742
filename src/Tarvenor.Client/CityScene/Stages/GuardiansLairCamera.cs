namespace Tarvenor.CityScene.Stages;

/// On a camera that shows the temple hall.
public sealed class GuardiansLairCamera : Component, ICameraHooks
{
    [Authored] public GuardiansLairEnvironmentSettings m_settings;

    public void OnBeforeRender(Camera camera) => m_settings.ApplySettings();
    public void OnAfterRender(Camera camera) { }
}
