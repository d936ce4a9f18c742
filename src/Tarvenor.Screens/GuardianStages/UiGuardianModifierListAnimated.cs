using Tarvenor.Ui.Data.Modifiers;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Screens.Guardians;
using Tarvenor.Ui.Widgets.Lists;

namespace Tarvenor.Ui.Screens.GuardianStages;

/// <summary>The bonuses that a guardian gained or improved. They fade in one after the other, and fly to their places on the skill tab at the end.</summary>
public sealed class UiGuardianModifierListAnimated : UiList
{
    /// <summary>In seconds: the delay between two rows, and the time in which a value counts up.</summary>
    [Authored] public float m_skillFadeInDelay = 0.3f, m_duration = 1;
    /// <summary>The parent of the cards to which the rows fly.</summary>
    [Authored] public SceneObject m_flyToParent;
    [Authored] public SceneObject m_flyToTemporaryParent;

    GuardianSkillChanges Changes => field ??= new(Data.GuardianDataProvider);

    /// <summary>Call it with false before the server's answer changes the guardian, and with true after it.</summary>
    public void SetAnimationValues(bool afterDataChange)
    {
        var guardian = SelectionModel.SelectedGuardian;
        if (guardian.IsNull || !afterDataChange) Clear();
        if (guardian.IsNull) return;
        if (afterDataChange)
        {
            Changes.NoteAfter(guardian);
            AddSkillsAfterDataChange();
        }
        else
        {
            Changes.NoteBefore(guardian);
        }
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
            if (entry.Get<UiModifierEntryAnimation>() is { } animation) animation.FlyToSimilar(m_flyToParent, m_flyToTemporaryParent);
    }

    void AddSkillsAfterDataChange()
    {
        BeginRefill();
        int shown = 0;
        foreach (var (_, before, after) in Changes.All)
        {
            var modifier = new ModifierData(after.m_relative, after.m_absolute, after.m_modifierTarget, isLocked: false, after.m_isCityBoost);
            var card = (UiSkillTabModifierEntry)AddEntry();
            card.Setup(modifier);
            if (card.Get<UiModifierEntryAnimation>() is not { } animation) continue;
            animation.ShowNewLabel(before == null);
            animation.DeactivateButton();
            animation.FadeIn(m_skillFadeInDelay * shown++);
            if (before is { } old)
                animation.SetModifierValue(old.m_absolute, old.m_relative, after.m_absolute, after.m_relative, m_duration, after.m_modifierTarget);
            else animation.SetValue(UiTextTools.FormatModifierValueWithForcedPrefixForZero(
                modifier.m_isAbsolute, after.m_absolute, after.m_relative, after.m_modifierTarget, shortFormat: true));
        }
        EndRefill();
    }
}
