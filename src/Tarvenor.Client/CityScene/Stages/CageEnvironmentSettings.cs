namespace Tarvenor.CityScene.Stages;

/// Applies the environment of the cage before its camera renders.
public sealed class CageEnvironmentSettings : StageEnvironmentSettings, ICameraHooks
{
    public void OnBeforeRender(Camera camera) => ApplySettings();
    public void OnAfterRender(Camera camera) { }
}
