/*
 * Runs one cutscene at a time from trigger to clean-up. A trigger method stores the guardian, aims
 * both cut cameras and starts the camera clip, whose events then call TriggerGuardianAnimations
 * and OnCutsceneFinished. FinishInstant takes the shortcut to the same ending when the selection
 * changes or the view is disabled. IsPlaying guards that ending, so it takes effect once per
 * cutscene.
 */
using System.Collections;
using Tarvenor.CityScene.Cameras;
using Tarvenor.CityScene.Guardians;
using Tarvenor.Model.Guardians;
using Tarvenor.Services.Sounds;
using Tarvenor.Ui.Framework.Signals;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.WorldMap.Figures;

namespace Tarvenor.Ui.Screens.GuardianStages;

/// <summary>Plays the cutscene in which a guardian awakes or evolves: two cameras go around the figure, which comes to life and roars.
/// The clip of the cameras calls <see cref="TriggerGuardianAnimations"/> and <see cref="OnCutsceneFinished"/>.</summary>
public sealed class GuardianEvolutionCutsceneDirector : UiView
{
    static readonly int s_evolveTrigger = Animator.Hash(GuardianAnimations.EVOLVE), s_idleTrigger = Animator.Hash(GuardianAnimations.IDLE);

    Guardian3DView? m_guardian;
    /// <summary>
    /// Set for a summoning only, and cleared once used or when the cutscene ends, so that it cannot
    /// leak into a later evolution.
    /// </summary>
    bool m_includeManifestation;

    [Inject] public UiSelectedGuardianChangedSignal SelectedGuardianChangedSignal { get; set; }
    [Inject] public UiGuardianCutsceneSignal GuardianCutsceneSignal { get; set; }

    [Authored] public Animator m_cameraAnimator;
    [Authored] public CameraLookAt m_cameraLookAtFirstCut, m_cameraLookAtSecondCut;

    public Action<GuardianEvolutionCutsceneDirector>? CompletionCallback { get; set; }
    public bool IsPlaying { get; private set; }

    public void TriggerEvolveCutscene(Guardian3DView guardian)
    {
        IsPlaying = true;
        m_guardian = guardian;
        // Inactive children are searched too. If the figure has no asset or no CameraTarget, the
        // cut cameras keep the aim they had.
        if (guardian.Asset?.Asset.OrNone()?.GetInChildren<CameraTarget>(inactive: true) is { } target)
        {
            target.Apply(m_cameraLookAtFirstCut);
            target.Apply(m_cameraLookAtSecondCut);
        }
        // FinishInstant may have left an idle trigger that was not consumed. It would pull the
        // animator out of the new cutscene.
        m_cameraAnimator.ResetTrigger(s_idleTrigger);
        m_cameraAnimator.SetTrigger(s_evolveTrigger);
        GuardianCutsceneSignal.Dispatch(true);
    }

    public void TriggerSummonCutscene(Guardian3DView guardian)
    {
        m_includeManifestation = true;
        TriggerEvolveCutscene(guardian);
    }

    public void TriggerGuardianAnimations()
    {
        if (m_includeManifestation) m_guardian?.PlayManifestAnimation();
        m_guardian?.TriggerEvolveAnimation();
        GameSounds.Play(GameSound.GuardianAwakes);
        m_includeManifestation = false;
    }

    public void OnCutsceneFinished()
    {
        if (!IsPlaying) return;
        // Cleared before the callback and the signal, so that listeners who ask IsPlaying already
        // see the cutscene as over.
        IsPlaying = m_includeManifestation = false;
        m_guardian?.TriggerIdleAnimation();
        m_guardian = null;
        // A coroutine needs an active object. When the view is being disabled, the cameras are
        // therefore switched off at once.
        if (IsActiveAndEnabled) StartCoroutine(DisableCutCameras());
        else SwitchCutCamerasOff();
        CompletionCallback?.Invoke(this);
        GuardianCutsceneSignal.Dispatch(false);
    }

    /// <summary>Ends a running cutscene at once.</summary>
    public void FinishInstant()
    {
        if (!IsPlaying) return;
        m_cameraAnimator.StopPlayback();
        // Withdraws an evolve trigger not yet consumed, which could start the clip after all.
        // OnCutsceneFinished is then called by hand, because leaving the clip early skips its last
        // event.
        m_cameraAnimator.ResetTrigger(s_evolveTrigger);
        m_cameraAnimator.SetTrigger(s_idleTrigger);
        OnCutsceneFinished();
    }

    /// <summary>Makes the cameras of the cutscene render into the stage's texture.</summary>
    public void ShareTarget(RenderTexture? picture)
    {
        foreach (var cut in new[] { m_cameraLookAtFirstCut, m_cameraLookAtSecondCut }) cut.Get<Camera>()!.Target = picture;
    }

    protected override void OnEnabled()
    {
        base.OnEnabled();
        SelectedGuardianChangedSignal.AddListener(OnSelectedGuardianChanged);
    }

    protected override void OnDisabled()
    {
        SelectedGuardianChangedSignal.RemoveListener(OnSelectedGuardianChanged);
        FinishInstant();
        // Needed even if nothing was playing: a cutscene that has just ended may still have a
        // camera on, waiting for DisableCutCameras.
        SwitchCutCamerasOff();
        base.OnDisabled();
    }

    void OnSelectedGuardianChanged(UniqueGuardianStruct guardian) => FinishInstant();

    /// <summary>Waits one frame, until the stage's own camera has rendered a new picture.</summary>
    IEnumerator DisableCutCameras()
    {
        yield return null;
        // If a new cutscene began during the waiting frame, the cameras belong to it and must stay
        // on.
        if (!IsPlaying) SwitchCutCamerasOff();
    }

    void SwitchCutCamerasOff()
    {
        foreach (var cut in new[] { m_cameraLookAtFirstCut, m_cameraLookAtSecondCut })
            if (cut.Exists()) cut.SceneObject.SetActive(false);
    }
}
