/*
 * Shows level, experience and evolution of the selected guardian, and a button that leads to the
 * experience items in the inventory. UpdateContent compares the level with the one remembered from
 * the previous update. A rise for the same guardian plays a sound and, where one is authored, an
 * animation, whose end then calls UpdateProgress. In the other cases UpdateProgress writes level
 * and bar at once.
 */
using Tarvenor.Model.Guardians;
using Tarvenor.Rules;
using Tarvenor.Services.Sounds;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Signals;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Screens.GuardianStages;
using Tarvenor.Ui.Widgets.Animations;
using Tarvenor.Ui.Widgets.Buttons;
using Tarvenor.Ui.Widgets.Guardians;
using Tarvenor.Ui.Widgets.Loops;

namespace Tarvenor.Ui.Screens.Guardians;

/// <summary>The guardian's level and experience, with a button to the items that increase them.</summary>
public sealed class UiSelectedGuardianProgress : UiSelectedGuardianInfo
{
    [Inject] public UiOpenInventorySignal OpenInventorySignal { get; set; }

    /// <summary>The caption shows the experience that is missing.</summary>
    [Authored] public BarPart m_xpProgress;
    [Authored] public Text m_xpLevel, m_nextLevel;
    [Authored] public Image? m_levelImage;
    [Authored] public UiGuardianEvolution? m_guardianEvolution;
    [Authored] public UiButton? m_boostXpButton;
    /// <summary>Draws attention to the button while the player has such items.</summary>
    [Authored] public UiScaleAnim? m_boostButtonAnimation;
    /// <summary>Played at a new level. The new values appear at its end.</summary>
    [Authored] public UiAnimationController? m_nextLevelAnimation;
    /// <summary>Shows the panel for guardians that are not summoned, too.</summary>
    [Authored] public bool m_showAlways;

    /// <summary>
    /// Guardian and level as of the last update. The two belong together: a higher level means
    /// progress only if it is the same guardian.
    /// </summary>
    UniqueGuardianStruct m_rememberedGuardian = UniqueGuardianStruct.Null;
    int m_rememberedGuardianLevel;

    /// <summary>
    /// Without m_showAlways, the one case that hides the panel is the player's own guardian that is
    /// not summoned. Another player's guardian is shown in every state.
    /// </summary>
    public override bool ShouldShow() => m_showAlways || !IsOwn || State != UiGuardianState.NotSummoned;

    public override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        int level = Guardians.GetLevel(UniqueId);
        m_guardianEvolution?.Show(Guardians.GetMaxEvolution(GuardianId), Guardians.GetEvolution(UniqueId));
        m_levelImage?.ShowLevelBadge(Guardians.GetGuardianRarity(GuardianId));
        // Switching from a guardian at level 4 to another at level 9 is no new level, because the
        // guardians differ. The same guardian going from 4 to 5 is one. The comparison has to come
        // before the remembered pair is overwritten.
        bool hasNewLevel = m_rememberedGuardian == m_selectedGuardian && m_rememberedGuardianLevel < level;
        (m_rememberedGuardian, m_rememberedGuardianLevel) = (m_selectedGuardian, level);
        if (hasNewLevel) GameSounds.Play(GameSound.LevelUp);
        if (hasNewLevel && m_nextLevelAnimation is { } animation) animation.Play();
        else UpdateProgress();
        ShowBoost();
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        m_boostXpButton?.SetClickCallback(OnBoostClicked);
        m_nextLevelAnimation?.m_animationFinishedDelegate = _ => UpdateProgress();
    }

    void UpdateProgress()
    {
        // Reads everything again instead of taking values from UpdateContent, since the end of the
        // animation can call this later.
        int level = Guardians.GetLevel(UniqueId), remaining = Guardians.GetRemainingXp(UniqueId);
        float required = Guardians.GetRequiredXp(UniqueId);
        bool isComplete = Guardians.IsAtMaxLevel(UniqueId);
        // With 300 experience required and 120 remaining, the bar shows 180 of 300.
        m_xpProgress.Value = Share.Of(required - remaining, required);
        m_xpProgress.Caption?.Value = UiTextTools.Fill("base.guardians.xp_to_go", UiTextTools.FormatResourceValue((long)remaining));
        m_xpLevel.Value = UiTextTools.Fill("base.label.level_x", level);
        m_nextLevel.Value = UiTextTools.FormatNumberValue(level + 1);
        // At the maximum level there is no next level, so the bar and the next number disappear
        // while the current level stays.
        m_xpProgress.SceneObject.SetActive(!isComplete);
        m_nextLevel.SceneObject.SetActive(!isComplete);
    }

    void ShowBoost()
    {
        if (m_boostXpButton is not { } button) return;
        bool canBoost = State == UiGuardianState.Summoned;
        // Hidden for other players' guardians and at the maximum level. An own guardian in any
        // state but Summoned keeps a visible, disabled button.
        button.SceneObject.SetActive(IsOwn && !Guardians.IsAtMaxLevel(UniqueId));
        button.SetEnabled(canBoost);
        m_boostButtonAnimation?.Enabled = canBoost && Data.ItemsDataProvider.GetAmountForEffectType(UiItemEffectType.Xp) > 0;
    }

    bool OnBoostClicked(UiButton button)
    {
        // Stored before the inventory is asked to open, so the recorded level is the one from
        // before any item is used there.
        GuardianSelector.SetLastIdAndLevel(UniqueId, Guardians.GetLevel(UniqueId));
        OpenInventorySignal.Dispatch(UiInventoryContext.GuardianXp, UiResourceType.Invalid, false, 0);
        return true;
    }
}
