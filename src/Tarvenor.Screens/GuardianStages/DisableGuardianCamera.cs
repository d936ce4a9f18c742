using Tarvenor.CityScene.Cameras;
using Tarvenor.Ui.Framework.Views;

namespace Tarvenor.Ui.Screens.GuardianStages;

/// On another camera of the stage: switches the usual one off as long as this one is on.
public sealed class DisableGuardianCamera : UiView
{
    [Authored] public Camera m_guardianCamera;
    [Authored] public CameraLookAt m_guardianCameraLookAt;

    protected override void OnLateFrame() => Switch(on: false);

    protected override void OnDisabled()
    {
        if (m_guardianCamera.Exists()) Switch(on: true);
        base.OnDisabled();
    }

    void Switch(bool on) => m_guardianCamera.Enabled = m_guardianCameraLookAt.Enabled = on;
}
