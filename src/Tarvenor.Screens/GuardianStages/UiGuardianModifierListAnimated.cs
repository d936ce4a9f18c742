/*
 * Fills one row for each skill that the base class passes in and starts its animation. A skill
 * with an earlier state counts from the old value to the new one, while a new skill gets its label
 * and a fixed text.
 */
using Tarvenor.Ui.Data.Modifiers;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Screens.Guardians;
using Tarvenor.Ui.Widgets.Lists;
using static Tarvenor.Ui.Screens.GuardianStages.GuardianSkillChanges;

namespace Tarvenor.Ui.Screens.GuardianStages;

/// <summary>Shows each skill as the card of its bonus.</summary>
public sealed class UiGuardianModifierListAnimated : UiGuardianGainListAnimated
{
    protected override bool Fill(UiListEntry row, string id, Skill? before, Skill after, float delay)
    {
        // ModifierData takes the relative value before the absolute one, whereas SetModifierValue
        // below takes the absolute one first.
        var modifier = new ModifierData(after.m_relative, after.m_absolute, after.m_modifierTarget, isLocked: false, after.m_isCityBoost);
        ((UiSkillTabModifierEntry)row).Setup(modifier);
        // A row without the animation component keeps the card's static content, and false stops
        // it from adding to the next row's delay.
        if (row.Get<UiModifierEntryAnimation>() is not { } animation) return false;
        animation.ShowNewLabel(before == null);
        animation.DeactivateButton();
        animation.FadeIn(delay);
        if (before is { } old)
            animation.SetModifierValue(old.m_absolute, old.m_relative, after.m_absolute, after.m_relative, m_duration, after.m_modifierTarget);
        else animation.SetValue(UiTextTools.FormatModifierValueWithForcedPrefixForZero(
            modifier.m_isAbsolute, after.m_absolute, after.m_relative, after.m_modifierTarget, shortFormat: true));
        return true;
    }

    protected override void FlyToSimilar(UiListEntry row) => row.Get<UiModifierEntryAnimation>()?.FlyToSimilar(m_flyToParent, m_flyToTemporaryParent);
}
