using Tarvenor.CityScene.Cameras;

namespace Tarvenor.WorldMap.Cameras;

/// The camera as its states and movers see it.
public interface IWmCameraControllerExtended : IWmCameraController
{
    Camera Camera { get; }
    ICameraInput? Input { get; }
    Vector3 ForwardVector { get; }
    /// Setting it keeps the distance within its limits and the look-at point on the map.
    Vector3 CamPos { get; set; }
    int MaxLevel { get; }
    WmCameraController.State CameraState { get; }
    Action? OnMinimumDistanceSet { set; }
    Action? OnMaximumDistanceSet { set; }

    /// Added to a position that centres an entity, it shows the entity at the anchor height instead.
    Vector3 GetCameraOffsetForSelectedEntity(int level);
    /// The position at the maximum distance that shows the point at the anchor height.
    Vector3 CalculateCameraPositionWithOffset(Vector3 lookAt);
    float GetClampedCameraDistance(float distance, int level);
    float GetMaximumCameraDistance();
    float GetRemainingMaximumCameraDistance(int level);
    /// The way along the view direction from a level's plane down to height 0.
    float GetGroundToLevelDistance(int level);

    /// One step of a drag or glide: the ground moves by the delta, the camera against it.
    void MoveCamera(Vector3 delta);
    /// A factor below 1 moves closer.
    void Zoom(float factor);
    void ZoomToMinDistance();
    void ZoomToMaxDistance();
    /// Starts the over-zoom that ends in the strategic map.
    void SnapToMinimap();
    /// Returns the level of the tile that the camera looks at.
    byte UpdateUsedLookAt();
    void TriggerParameterRecalculation();
}
