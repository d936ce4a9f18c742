namespace Tarvenor.CityScene.Stages;

/// <summary>Applies the environment of the cage before its camera renders.</summary>
public sealed class CageEnvironmentSettings : StageEnvironmentSettings, ICameraHooks
{
    public void OnBeforeRender(Camera camera) => ApplySettings();
    public void OnAfterRender(Camera camera) { }
}
