using Tarvenor.CityScene.Stages;

namespace Tarvenor.WorldMap.Previews;

/// <summary>On the camera that takes the picture of a building.</summary>
public sealed class PreviewEnvironmentSettings : StageEnvironmentSettings, ICameraHooks
{
    public void OnBeforeRender(Camera camera) => ApplySettings();
    public void OnAfterRender(Camera camera) { }
}
