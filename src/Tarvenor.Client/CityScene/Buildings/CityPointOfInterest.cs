using Tarvenor.CityScene.Cameras;
using Tarvenor.Frame;

namespace Tarvenor.CityScene.Buildings;

/// <summary>An object of the city that has a close-up.</summary>
public class CityPointOfInterest : SceneView<CityPointOfInterest>
{
    [Authored] public BuildingCameraTransform m_buildingCameraTransform;
    /// <summary>The target that the camera follows during the close-up.</summary>
    [Authored] public CameraTarget? m_dynamicLookTarget;
}
