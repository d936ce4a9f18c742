namespace Tarvenor.WorldMap.Cameras;

/// Reports movements of the world map's camera.
public interface ICameraEvents
{
    event Action? OnCameraPositionChange;
}
