using Tarvenor.CityScene.Cameras;
using Tarvenor.Ui.Framework.Views;

namespace Tarvenor.Ui.Screens.GuardianStages;

/// <summary>Disables the stage's usual camera while another camera, on this object, is enabled.</summary>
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
