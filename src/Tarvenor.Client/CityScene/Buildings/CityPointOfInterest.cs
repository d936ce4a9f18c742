using Tarvenor.CityScene.Cameras;
using Tarvenor.Frame;

namespace Tarvenor.CityScene.Buildings;

/// Something of the city that the camera can go near to.
public class CityPointOfInterest : SceneView<CityPointOfInterest>
{
    [Authored] public BuildingCameraTransform m_buildingCameraTransform;
    /// What the camera keeps looking at.
    [Authored] public CameraTarget? m_dynamicLookTarget;
}
