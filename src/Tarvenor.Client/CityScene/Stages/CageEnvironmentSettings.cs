namespace Tarvenor.CityScene.Stages;

/// On the camera of the cage.
public sealed class CageEnvironmentSettings : StageEnvironmentSettings, ICameraHooks
{
    public void OnBeforeRender(Camera camera) => ApplySettings();
    public void OnAfterRender(Camera camera) { }
}
