namespace Tarvenor.CityScene.Cameras;

/// <summary>The point of a model at which cameras look.</summary>
public class CameraTarget : Component
{
    [Authored] public Transform m_cameraTarget;

    public Transform Target => m_cameraTarget;

    public void Apply(CameraLookAt lookAt) => lookAt.m_lookAtTarget = m_cameraTarget;
}
