/*
 * Hands a look-at component the target and, chosen by index, one set of damping, offset, field of
 * view and camera position.
 */
namespace Tarvenor.CityScene.Cameras;

/// <summary>A camera target with several camera settings.</summary>
public class CameraTargetExtended : CameraTarget
{
    public const int NO_SETTINGS = -1;

    public sealed record ExtendedSettings(float m_fieldOfView = 0, Vector3 m_targetOffset = default, Vector3 m_cameraPosition = default, float m_dampen = 3);

    [Authored] public ExtendedSettings[] m_extendedSettings = [];

    /// <param name="camera">Without a camera, only the look-at component is changed.</param>
    public void Apply(CameraLookAt lookAt, int settingsIndex, Camera? camera)
    {
        Apply(lookAt);
        // The look-at component then keeps the damping and offset it had.
        if (settingsIndex == NO_SETTINGS) return;
        var settings = m_extendedSettings[settingsIndex];
        (lookAt.m_dampen, lookAt.TargetOffset) = (settings.m_dampen, settings.m_targetOffset);
        if (camera == null) return;
        // SetCamera takes the camera's present values as targets, so it must come before the two
        // setters that replace them.
        lookAt.SetCamera(camera);
        lookAt.SetFieldOfView(settings.m_fieldOfView);
        lookAt.SetCameraPosition(settings.m_cameraPosition);
    }
}
