using Tarvenor.CityScene.Guardians;
using Tarvenor.Ui.Data.Flags;
using Tarvenor.Ui.Framework.Styles;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Widgets.Animations;
using Tarvenor.Ui.Widgets.Buttons;
using Tarvenor.Ui.Widgets.Guardians;
using Tarvenor.Ui.Widgets.Tweens;

namespace Tarvenor.Ui.Screens.GuardianStages;

/// <summary>Celebrates a guardian that was summoned, has evolved or gained levels: after the cutscene it counts up stars, power and skills.
/// The steps are animation configurations, which call the operations of this class.</summary>
public sealed partial class UiGuardianEvolutionAnimationController : UiAnimationController
{
    public enum AnimationType
    {
        Summon = 0,
        Evolve = 1,
        LevelUp = 2,
    }

    /// <summary>The number of first steps that a level-up skips, because it has no cutscene.</summary>
    const int STEPS_SKIPPED_AT_LEVEL_UP = 1;

    int m_previousLevel, m_currentLevel, m_currentEvolution;
    AnimationType m_currentAnimationType;
    bool m_isConfirmed, m_isHeld, m_showsTopBar;

    [Inject] public ITutorialDataProvider Tutorial { get; set; }

    [Authored] public UiFloatTween? m_topBarShowTween;
    [Authored] public GuardianEvolutionCutsceneDirector m_guardianEvolutionCutsceneDirector;
    [Authored] public UiGuardianEvolution m_guardianEvolution;
    [Authored] public SceneObject m_starBlock, m_levelBlock, m_skillBlock;
    [Authored] public UiSelectedGuardianStatsAnimated m_animatedStats;
    /// <summary>Only one of the two lists is set.</summary>
    [Authored] public UiGuardianModifierListAnimated? m_animatedModifierList;
    [Authored] public UiGuardianSkillListAnimated? m_deprecatedAnimatedSkillList;
    [Authored] public UiSelectedGuardianLevelAnimated m_animatedLevel;
    [Authored] public Text m_guardianName, m_messageText;
    [Authored] public UiQualityColor m_qualityColor;
    [Authored] public SceneObject m_congratsOverlay, m_tempFlyParent, m_skipButtonParent, m_continueButtonParent;
    [Authored] public Guardian3dSceneSelector? m_guardian3DSceneSelector;
    [Authored] public UiGuardianTabsList? m_guardianTabsList;
    [Authored] public GuardianItemSlider? m_guardianPurposeSlider;
    [Authored] public UiButton m_skipButton, m_continueButton;
    /// <summary>Everything except the buttons. Fades in after the cutscene.</summary>
    [Authored] public CanvasGroup m_result;
    /// <summary>The dialog's own panels, which are hidden during the celebration.</summary>
    [Authored] public CanvasGroup[] m_panels = [];

    /// <summary>True from the start of the cutscene until the player continues.</summary>
    public bool IsRunning => m_congratsOverlay.ActiveSelf;

    static Guardian3DView? Figure => SelectionModel.SelectedGuardianView;

    /// <summary>Plays the cutscene and then waits until <see cref="Confirm"/> reports that the server has agreed.</summary>
    public void PlayEvolveOrSummon(bool evolve)
    {
        long id = Data.GuardianDataProvider.GetUniqueId(SelectionModel.SelectedGuardian);
        m_currentLevel = evolve ? Data.GuardianDataProvider.GetLevel(id) : 1;
        m_currentEvolution = Data.GuardianDataProvider.GetEvolution(id) + 1;
        m_isConfirmed = false;
        Play(evolve ? AnimationType.Evolve : AnimationType.Summon);
    }

    public void PlayLevelUp(int previousLevel, int currentLevel)
    {
        (m_previousLevel, m_currentLevel, m_isConfirmed) = (previousLevel, currentLevel, true);
        Play(AnimationType.LevelUp);
    }

    /// <summary>Called once the server has changed the guardian. Its new values are not shown before.</summary>
    public void Confirm()
    {
        m_isConfirmed = true;
        if (!m_isHeld) return;
        m_isHeld = false;
        base.OnNonOverlappingAnimationsPlayed();
    }

    public override void Play(int fastForwardSteps = 0)
    {
        m_isHeld = false;
        m_guardianPurposeSlider?.SlideOut();
        m_skipButtonParent.SetActive(!Tutorial.InOnboardingTutorial);
        m_continueButtonParent.SetActive(false);
        m_congratsOverlay.SetActive(true);
        m_result.Alpha = 0;
        m_skillBlock.SetActive(false);
        m_animatedStats.SceneObject.SetActive(false);       // it still has the numbers of the last celebration
        ShowPanels(false);
        m_animatedModifierList?.SetAnimationValues(afterDataChange: false);
        if (m_animatedModifierList == null) m_deprecatedAnimatedSkillList?.SetAnimationValues(afterDataChange: false);
        base.Play(fastForwardSteps);
        HideTopBar();
    }

    public override void Stop(bool restore)
    {
        if (!IsRunning) return;
        m_congratsOverlay.SetActive(false);
        m_isHeld = false;
        m_animatedStats.StopAnimation();
        base.Stop(restore);
        if (m_currentAnimationType == AnimationType.Summon) Figure?.FinishManifestAnimationInstant();
        m_guardianEvolutionCutsceneDirector.FinishInstant();
        m_guardianTabsList?.SetTab(UiGuardianTabType.Skills);
        Leave();
    }

    public override void ContinueWaitingAnimations()
    {
        m_guardianTabsList?.SetTab(UiGuardianTabType.Skills);
        base.ContinueWaitingAnimations();
    }

    protected override void OnFirstFrame()
    {
        m_congratsOverlay.SetActive(false);
        m_skipButton.SetClickCallback(_ =>
        {
            Stop(restore: true);
            return true;
        });
        m_continueButton.SetClickCallback(_ =>
        {
            ContinueWaitingAnimations();
            return true;
        });
        m_animationFinishedDelegate = _ =>
        {
            m_congratsOverlay.SetActive(false);
            Leave();
        };
        base.OnFirstFrame();
    }

    protected override void OnFrame()
    {
        if (IsRunning && Input.KeyDown(Key.Escape) && !Tutorial.InOnboardingTutorial) Stop(restore: true);
        base.OnFrame();
    }

    /// <summary>Waits for the end of the frame, because the top bar would otherwise handle the same key press and close the dialog.</summary>
    protected override void OnLateFrame()
    {
        if (m_showsTopBar) ShowTopBar(animated: true);
        m_showsTopBar = false;
    }

    /// <summary>The dialog can also be closed by other events, such as a logout.</summary>
    protected override void OnDisabled()
    {
        Stop(restore: true);
        if (m_showsTopBar) ShowTopBar(animated: false);
        m_showsTopBar = false;
        base.OnDisabled();
    }

    protected override void OnNonOverlappingAnimationsPlayed()
    {
        if (m_isConfirmed) base.OnNonOverlappingAnimationsPlayed();
        else m_isHeld = true;
    }

    void Play(AnimationType type)
    {
        m_currentAnimationType = type;
        bool isLevelUp = type == AnimationType.LevelUp;
        m_levelBlock.SetActive(isLevelUp);
        m_starBlock.SetActive(!isLevelUp);
        m_messageText.Value = UiTextTools.Localize(type switch
        {
            AnimationType.LevelUp => "base.guardians.has_new_level",
            AnimationType.Evolve => "base.guardians.has_evolved",
            _ => "base.guardians.has_summoned",
        });
        Play(isLevelUp ? STEPS_SKIPPED_AT_LEVEL_UP : 0);
    }

    /// <summary>Rows that are still flying would stay where they are, because what moves them is hidden now.
    /// A slow frame can end the celebration before them.</summary>
    void Leave()
    {
        for (int i = m_tempFlyParent.Transform.ChildCount - 1; i >= 0; i--) Life.Destroy(m_tempFlyParent.Transform.Child(i).SceneObject);
        ShowPanels(true);
        m_guardian3DSceneSelector?.EndGuardianCutscene();
        m_showsTopBar = true;
    }

    void ShowPanels(bool show)
    {
        foreach (var panel in m_panels) (panel.Alpha, panel.BlocksPointer, panel.Interactable) = (show ? 1 : 0, show, show);
    }
}
