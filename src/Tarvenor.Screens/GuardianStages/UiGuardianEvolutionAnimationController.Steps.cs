/*
 * Carries out the single steps of the celebration, using values that the other part of the class
 * stores before it starts the steps: the type of animation and the old and new level or evolution.
 * Most methods branch on that type, since a level-up compares two levels while a summon or an
 * evolution compares the guardian's data before and after the server's change. Play hides the
 * skills, stats and panels first, and the methods here bring them back one after the other until
 * FlyToSimilar hands the results over to the dialog.
 */
using Tarvenor.Services.Sounds;
using Tarvenor.Ui.Framework.Wording;

namespace Tarvenor.Ui.Screens.GuardianStages;

/// <summary>The methods that the steps of the celebration call.</summary>
public sealed partial class UiGuardianEvolutionAnimationController
{
    static string GuardianId => SelectionModel.SelectedGuardian.m_guardianId ?? "";

    public void SetGuardianName()
    {
        m_guardianName.Value = UiTextTools.GetGuardianName(GuardianId) ?? "";
        // The quality index is one lower than the number of the rarity, so a rarity with the value
        // 1 gets quality 0.
        m_qualityColor.SetQuality((int)Data.GuardianDataProvider.GetGuardianRarity(GuardianId) - 1, forceUpdate: false);
    }

    /// <summary>A level-up uses the top bar's own transition.</summary>
    public void HideTopBar() => TopBar?.Show(visible: false, animated: true, m_currentAnimationType == AnimationType.LevelUp ? null : m_topBarShowTween);
    public void ShowTopBar(bool animated) => TopBar?.Show(visible: true, animated, m_currentAnimationType == AnimationType.LevelUp ? null : m_topBarShowTween);

    public void PlayGuardianAnimation()
    {
        // Without a figure on the stage no cutscene is triggered.
        if (Figure is not { } figure) return;
        if (m_currentAnimationType == AnimationType.Summon) m_guardianEvolutionCutsceneDirector.TriggerSummonCutscene(figure);
        else m_guardianEvolutionCutsceneDirector.TriggerEvolveCutscene(figure);
    }

    public void PlayGuardianStatsAnimation()
    {
        if (m_currentAnimationType == AnimationType.LevelUp) m_animatedStats.SetAnimationValues(m_previousLevel, m_currentLevel);
        else m_animatedStats.SetAnimationValuesByEvolution(m_currentLevel, m_currentEvolution);
    }

    /// <summary>Shows the gained levels, or adds the new star.</summary>
    public void UpgradeGuardian()
    {
        if (m_currentAnimationType == AnimationType.LevelUp)
        {
            m_animatedLevel.SetAnimationValues(m_previousLevel, m_currentLevel);
            return;
        }
        // The maximum is set first, then the old number of stars, and Upgrade adds the new one.
        // With m_currentEvolution at 3, the row starts at 2 stars and grows to 3.
        m_guardianEvolution.MaxEvolution = Data.GuardianDataProvider.GetMaxEvolution(GuardianId);
        m_guardianEvolution.EvolutionLevel = m_currentEvolution - 1;
        m_guardianEvolution.CenterX();
        m_guardianEvolution.Upgrade();
        GameSounds.Play(GameSound.LevelUp);         // for new levels, the panel of the level does that
    }

    public void PlayGuardianSkillAnimation()
    {
        // Play deactivated the block, so it has to be active again before its rows are filled and
        // fade in.
        m_skillBlock.SetActive(true);
        if (m_currentAnimationType == AnimationType.LevelUp)
        {
            m_animatedModifierList?.SetAnimationValues(m_previousLevel, m_currentLevel);
            if (m_animatedModifierList == null) m_deprecatedAnimatedSkillList?.SetAnimationValues(m_previousLevel, m_currentLevel);
            return;
        }
        // This completes the call with false in Play, which noted the skills before the change. It
        // has to come after the server's answer, or there would be no difference to show.
        m_animatedModifierList?.SetAnimationValues(afterDataChange: true);
        if (m_animatedModifierList == null) m_deprecatedAnimatedSkillList?.SetAnimationValues(afterDataChange: true);
    }

    public void ResetGuardianSkillAnimation()
    {
        m_animatedModifierList?.Clear();
        m_deprecatedAnimatedSkillList?.Clear();
    }

    /// <summary>Flies the skills and the power to their counterparts in the dialog.</summary>
    public void FlyToSimilar()
    {
        m_continueButtonParent.SetActive(false);
        // The panels have been transparent since Play, so they are shown before the flights start
        // towards the entries in the dialog.
        ShowPanels(true);
        m_animatedModifierList?.FlyToSimilar();
        m_deprecatedAnimatedSkillList?.FlyToSimilar();
        m_animatedStats.FlyTo();
    }

    /// <summary>Hides the button during the tutorial, which continues by itself.</summary>
    public void SetButtonToContinue()
    {
        if (Tutorial.InOnboardingTutorial)
        {
            // With no button to press, the waiting steps are resumed here directly.
            ContinueWaitingAnimations();
            m_guardian3DSceneSelector?.EndGuardianCutscene();
            return;
        }
        m_skipButtonParent.SetActive(false);
        m_continueButtonParent.SetActive(true);
    }
}
