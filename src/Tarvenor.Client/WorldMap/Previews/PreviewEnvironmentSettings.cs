using Tarvenor.CityScene.Stages;

namespace Tarvenor.WorldMap.Previews;

/// On the camera that takes the picture of a building.
public sealed class PreviewEnvironmentSettings : StageEnvironmentSettings, ICameraHooks
{
    public void OnBeforeRender(Camera camera) => ApplySettings();
    public void OnAfterRender(Camera camera) { }
}
