using Tarvenor.Services.Sounds;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Views;

namespace Tarvenor.Ui.Screens.GuardianStages;

/// <summary>Moves the audio listener to the stage while the dialog is open.</summary>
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

    /// <summary>The volume is that of the scene behind the dialog, which may be hidden by the next one already.</summary>
    protected override void OnDisabled()
    {
        m_dialog.FadeInFinishedListeners -= TurnSfxOn;
        if (TvAudioListener.Instance is { } ears && ears.Transform.Parent == m_camera.Transform) ears.SetAsChildOf(m_originalAudioListenerParent.OrNone());
        GameSounds.SetVolume(GameSounds.Environment, TvAudioListener.FloatToDecibel(UiManager.SceneRenderingEnabled ? 1 : 0));
        base.OnDisabled();
    }

    void TurnSfxOn(UiOpenCloseAnimator dialog)
    {
        TvAudioListener.Instance?.SetAsChildOf(m_camera.SceneObject);
        GameSounds.SetVolume(GameSounds.Environment, TvAudioListener.FloatToDecibel(1));
    }
}
