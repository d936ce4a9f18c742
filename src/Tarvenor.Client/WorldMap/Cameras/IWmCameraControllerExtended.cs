using Tarvenor.CityScene.Cameras;

namespace Tarvenor.WorldMap.Cameras;

/// <summary>The camera as its states and movers see it.</summary>
public interface IWmCameraControllerExtended : IWmCameraController
{
    Camera Camera { get; }
    ICameraInput? Input { get; }
    Vector3 ForwardVector { get; }
    /// <summary>Setting it keeps the distance within its limits and the look-at point on the map.</summary>
    Vector3 CamPos { get; set; }
    int MaxLevel { get; }
    WmCameraController.State CameraState { get; }
    Action? OnMinimumDistanceSet { set; }
    Action? OnMaximumDistanceSet { set; }

    /// <summary>Added to a position that centres an entity, it shows the entity at the anchor height instead.</summary>
    Vector3 GetCameraOffsetForSelectedEntity(int level);
    /// <summary>The position at the maximum distance that shows the point at the anchor height.</summary>
    Vector3 CalculateCameraPositionWithOffset(Vector3 lookAt);
    float GetClampedCameraDistance(float distance, int level);
    float GetMaximumCameraDistance();
    float GetRemainingMaximumCameraDistance(int level);
    /// <summary>The way along the view direction from a level's plane down to height 0.</summary>
    float GetGroundToLevelDistance(int level);

    /// <summary>One step of a drag or glide: the ground moves by the delta, the camera against it.</summary>
    void MoveCamera(Vector3 delta);
    /// <summary>A factor below 1 moves closer.</summary>
    void Zoom(float factor);
    void ZoomToMinDistance();
    void ZoomToMaxDistance();
    /// <summary>Starts the over-zoom that ends in the strategic map.</summary>
    void SnapToMinimap();
    /// <summary>Returns the level of the tile that the camera looks at.</summary>
    byte UpdateUsedLookAt();
    void TriggerParameterRecalculation();
}
