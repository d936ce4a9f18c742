using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Screens.Guardians;
using Tarvenor.Ui.Widgets.Lists;

namespace Tarvenor.Ui.Screens.GuardianStages;

/// <summary>As <see cref="UiGuardianModifierListAnimated"/>, but names each skill instead of its bonus.</summary>
public sealed class UiGuardianSkillListAnimated : UiList
{
    /// <summary>In seconds: the delay between two rows, and the time in which a value counts up.</summary>
    [Authored] public float m_skillFadeInDelay = 0.3f, m_duration = 1;
    /// <summary>The parent of the entries to which the rows fly.</summary>
    [Authored] public SceneObject m_flyToParent;
    [Authored] public SceneObject m_flyToTemporaryParent;

    GuardianSkillChanges Changes => field ??= new(Data.GuardianDataProvider);

    /// <summary>Call it with false before the server's answer changes the guardian, and with true after it.</summary>
    public void SetAnimationValues(bool afterDataChange)
    {
        var guardian = SelectionModel.SelectedGuardian;
        if (guardian.IsNull || !afterDataChange) Clear();
        if (guardian.IsNull) return;
        if (!afterDataChange)
        {
            Changes.NoteBefore(guardian);
            return;
        }
        Changes.NoteAfter(guardian);
        AddSkillsAfterDataChange();
    }

    public void SetAnimationValues(int previousLevel, int currentLevel)
    {
        if (SelectionModel.SelectedGuardian.IsNull) return;
        Changes.NoteLevels(SelectionModel.SelectedGuardian, previousLevel, currentLevel);
        AddSkillsAfterDataChange();
    }

    public void FlyToSimilar()
    {
        foreach (var entry in m_activeEntryObjects)
        {
            ((UiGuardianSkillEntry)entry).FlyToSimilar(m_flyToParent, m_flyToTemporaryParent);
            ((UiGuardianSkillEntry)entry).m_canvasGroup?.Alpha = 0;
        }
    }

    void AddSkillsAfterDataChange()
    {
        BeginRefill();
        int shown = 0;
        foreach (var (id, before, after) in Changes.All)
        {
            var entry = (UiGuardianSkillEntry)AddEntry();
            entry.SetText(UiTextTools.GetGuardianSkill(id));
            entry.SetIcon(id);
            entry.SetIsEconomyBoost(after.m_isCityBoost);
            entry.SetIsLocked(false);
            entry.ShowNewLabel(before == null);
            entry.FadeIn(m_skillFadeInDelay * shown++);
            if (before is { } old)
                entry.SetModifierValue(old.m_absolute, old.m_relative, after.m_absolute, after.m_relative, m_duration, after.m_modifierTarget);
            else entry.SetModifierValue(!Maths.Approximately(after.m_absolute, 0), after.m_absolute, after.m_relative, after.m_modifierTarget);
        }
        EndRefill();
    }
}
