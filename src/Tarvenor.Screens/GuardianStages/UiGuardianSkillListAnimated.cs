/*
 * Fills one row for each skill that the base class passes in, with the skill's own text and icon.
 * All the animation sits in the entry itself, so no separate component is looked up and each row
 * counts towards the delay of the next.
 */
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Screens.Guardians;
using Tarvenor.Ui.Widgets.Lists;
using static Tarvenor.Ui.Screens.GuardianStages.GuardianSkillChanges;

namespace Tarvenor.Ui.Screens.GuardianStages;

/// <summary>Names each skill instead of its bonus.</summary>
public sealed class UiGuardianSkillListAnimated : UiGuardianGainListAnimated
{
    protected override bool Fill(UiListEntry row, string id, Skill? before, Skill after, float delay)
    {
        var entry = (UiGuardianSkillEntry)row;
        entry.SetText(UiTextTools.GetGuardianSkill(id));
        entry.SetIcon(id);
        entry.SetIsEconomyBoost(after.m_isCityBoost);
        entry.SetIsLocked(false);
        entry.ShowNewLabel(before == null);
        entry.FadeIn(delay);
        // A known skill counts up from its old values. A new one has none, so its value is set at
        // once, with a flag that is true if the absolute part is not about 0.
        if (before is { } old)
            entry.SetModifierValue(old.m_absolute, old.m_relative, after.m_absolute, after.m_relative, m_duration, after.m_modifierTarget);
        else entry.SetModifierValue(!Maths.Approximately(after.m_absolute, 0), after.m_absolute, after.m_relative, after.m_modifierTarget);
        return true;
    }

    protected override void FlyToSimilar(UiListEntry row)
    {
        var entry = (UiGuardianSkillEntry)row;
        entry.FlyToSimilar(m_flyToParent, m_flyToTemporaryParent);
        entry.m_canvasGroup?.Alpha = 0;
    }
}
