/*
 * Runs one row through a delay, a count and a report to its list. Init converts the factors to
 * percentages and sets the delay, which OnFrame counts down before it starts the row's animation
 * and the number counter together. When the animation ends, the list is told, and it clears itself
 * after its last row.
 */
using Tarvenor.Model.Gear.ScreenSignals;
using Tarvenor.Services.Assets;
using Tarvenor.Ui.Framework.Styles;
using Tarvenor.Ui.Widgets.Animations;
using Tarvenor.Ui.Widgets.Lists;
using Tarvenor.Ui.Widgets.Tweens;
using static Tarvenor.Ui.Framework.Wording.UiTextTools;

namespace Tarvenor.Ui.Screens.Equipments;

/// <summary>A bonus that counts from its old to its new value. Absolute bonuses have no percentage, so they stay at 0.</summary>
public sealed class UiGuardianGearStatsChangedEntry : UiListEntry
{
    /// <summary>
    /// Any negative delay means idle. 0 cannot be used for this, because the first row has a delay
    /// of 0 and must still start.
    /// </summary>
    const float NOT_WAITING = -1;

    float m_oldPercent, m_newPercent, m_remainingDelay = NOT_WAITING;

    [Authored] public Text m_name, m_value;
    /// <summary>The switcher is in its selected state for a bonus that counts in battles.</summary>
    [Authored] public UiStyleSwitcher m_cityOrBattleSwitcher;
    /// <summary>The switcher is in its selected state for a loss.</summary>
    [Authored] public UiStyleSwitcher m_positiveNegativeSwitcher;
    [Authored] public UiAnimationController m_animation;
    [Authored] public CanvasGroup m_visibility;
    [Authored] public UiNumberCounterAnimation m_counter;
    [Authored] public float m_numberCounterDelay = 0.15f, m_numberCounterDuration = 1;

    public void Init(GuardianGearModifierChangeInfo change, float delay)
    {
        (m_oldPercent, m_newPercent, m_remainingDelay) = (change.OldFactor * 100, change.NewFactor * 100, delay);
        m_name.Value = GetModifierTargetName(change.Target);
        m_value.Value = FormatValue(m_oldPercent, change.Target);
        m_cityOrBattleSwitcher.Selected = !GameAssetDatabaseManager.IsModifierTargetCityModifier(change.Target);
        m_positiveNegativeSwitcher.Selected = !change.IsPositive;
        // The row already has its place in the list, but stays invisible during its delay.
        m_visibility.Alpha = 0;
    }

    public void StopAllAnimations()
    {
        // Without this, a row that is still waiting would start its animation after the stop.
        m_remainingDelay = NOT_WAITING;
        m_counter.Stop();
        m_animation.Stop(restore: true);
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        m_counter.FormatDelegateDuringAnimation = m_counter.FormatDelegateAtEndOfAnimation = m_counter.FormatDelegateForFinalTextfield = FormatValue;
        m_animation.m_animationFinishedDelegate = _ => ((UiGuardianGearStatsChangedList)List).OnEntryFinished(this);
    }

    protected override void OnFrame()
    {
        // With a delay of 0.15 and frames of 0.1 seconds, 0.05 remains after the first frame and
        // the second one starts the row.
        if (m_remainingDelay < 0) return;
        m_remainingDelay -= Time.Delta;
        if (m_remainingDelay > 0) return;
        m_remainingDelay = NOT_WAITING;
        m_animation.Play();
        // The target can be Invalid because FormatValue ignores it.
        m_counter.StartAnimation(m_oldPercent, m_newPercent, m_numberCounterDuration, m_numberCounterDelay, UiModifierTarget.Invalid);
    }

    static string FormatValue(float percent, UiModifierTarget target) =>
        FormatPercent(percent, percent == 0 ? 0 : 1, UiValueForcePrefixType.Positive, fixDigits: true);
}
