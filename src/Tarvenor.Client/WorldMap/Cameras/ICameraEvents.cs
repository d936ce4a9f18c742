namespace Tarvenor.WorldMap.Cameras;

/// <summary>Reports movements of the world map's camera.</summary>
public interface ICameraEvents
{
    event Action? OnCameraPositionChange;
}
