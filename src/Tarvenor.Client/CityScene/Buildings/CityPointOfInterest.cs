using Tarvenor.CityScene.Cameras;
using Tarvenor.Frame;

namespace Tarvenor.CityScene.Buildings;

/// An object of the city that has a close-up.
public class CityPointOfInterest : SceneView<CityPointOfInterest>
{
    [Authored] public BuildingCameraTransform m_buildingCameraTransform;
    /// The target that the camera follows during the close-up.
    [Authored] public CameraTarget? m_dynamicLookTarget;
}
