namespace Tarvenor.CityScene.Cameras;

/// On a model: the point of it that a camera looks at.
public class CameraTarget : Component
{
    [Authored] public Transform m_cameraTarget;

    public Transform Target => m_cameraTarget;
}
