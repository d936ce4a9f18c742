/*
 * Lends the audio listener to the stage's camera. Enabling notes the listener's present parent,
 * the end of the dialog's fade-in moves the listener to the camera, and disabling hands it back to
 * the noted parent.
 */
using Tarvenor.Services.Sounds;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Views;

namespace Tarvenor.Ui.Screens.GuardianStages;

/// <summary>Moves the audio listener to the stage while the dialog is open. The scene behind it stays silent.</summary>
public sealed class Guardian3dSceneAudioHandler : UiView
{
    [Authored] public Camera m_camera;
    [Authored] public UiDialog m_dialog;
    SceneObject? m_originalAudioListenerParent;

    protected override void OnEnabled()
    {
        base.OnEnabled();
        m_originalAudioListenerParent = TvAudioListener.Instance?.Transform.Parent?.SceneObject;
        m_dialog.FadeInFinishedListeners += TurnSfxOn;
    }

    protected override void OnDisabled()
    {
        m_dialog.FadeInFinishedListeners -= TurnSfxOn;
        // Hands the listener back only if it still hangs on this camera. If the fade-in never
        // finished, or something else has taken the listener since, it stays where it is.
        if (TvAudioListener.Instance is { } ears && ears.Transform.Parent == m_camera.Transform) ears.SetAsChildOf(m_originalAudioListenerParent.OrNone());
        base.OnDisabled();
    }

    void TurnSfxOn(UiOpenCloseAnimator dialog) => TvAudioListener.Instance?.SetAsChildOf(m_camera.SceneObject);
}
