using Tarvenor.Ui.Widgets.Lists;

namespace Tarvenor.Ui.Screens.GuardianStages;

/// <summary>What a guardian gained or improved. The rows fade in one after the other, and fly to their places in the guardian's dialog at the end.</summary>
public abstract class UiGuardianGainListAnimated : UiList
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
        foreach (var entry in m_activeEntryObjects) FlyToSimilar(entry);
    }

    /// <summary>Returns false if the row does not fade in, so that the next one need not wait for it.</summary>
    /// <param name="before">Null for a new skill.</param>
    protected abstract bool Fill(UiListEntry row, string id, GuardianSkillChanges.Skill? before, GuardianSkillChanges.Skill after, float delay);
    protected abstract void FlyToSimilar(UiListEntry row);

    void AddSkillsAfterDataChange()
    {
        BeginRefill();
        int shown = 0;
        foreach (var (id, before, after) in Changes.All)
            if (Fill(AddEntry(), id, before, after, m_skillFadeInDelay * shown)) shown++;
        EndRefill();
    }
}
