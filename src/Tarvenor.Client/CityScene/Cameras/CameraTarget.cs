namespace Tarvenor.CityScene.Cameras;

/// On a model: the point of it that a camera looks at.
public class CameraTarget : Component
{
    [Authored] public Transform m_cameraTarget;

    public Transform Target => m_cameraTarget;

    public void Apply(CameraLookAt lookAt) => lookAt.m_lookAtTarget = m_cameraTarget;
}
