using Tarvenor.Ui.Widgets.Lists;

namespace Tarvenor.Ui.Hud.SmallWidgets;

/// <summary>The skills that guardians bring into a battle: two columns, or three rows that scroll sideways when those are full.</summary>
public sealed class UiGuardianBattleSkillList : UiList
{
    public const int VISIBLE_ROWS = 3, VISIBLE_COLUMNS = 2, VISIBLE_ENTRIES = VISIBLE_ROWS * VISIBLE_COLUMNS;

    [Authored] public GridLayout m_gridLayout;
    [Authored] public ScrollView m_scrollRect;
    /// <summary>The offset from which a scrollable list slides in, as a hint that it can be scrolled.</summary>
    [Authored] public float m_impulseWidth = 1000;

    /// <summary>Creates the entries. The caller then fills each with `SetData` or `SetEmpty`.</summary>
    public void Initialize(int size)
    {
        BeginRefill();
        for (int i = 0; i < size; i++) AddEntry();
        AddInvisible(VISIBLE_COLUMNS - size);
        EndRefill();
        SetGridLayoutValues(size);
        ScrollIn(size > VISIBLE_ENTRIES ? m_impulseWidth : 0);
    }

    public UiGuardianBattleSkillEntry? GetSkillEntry(int index) => (UiGuardianBattleSkillEntry?)GetEntry(index);

    public void SetData(int skillIndex, bool isAbsoluteBonus, float absoluteBonus, float relativeBonus, UiModifierTarget target, bool isLocked) =>
        GetSkillEntry(skillIndex)?.SetData(isAbsoluteBonus, absoluteBonus, relativeBonus, target, isLocked);

    public void SetEmpty(int skillIndex) => GetSkillEntry(skillIndex)?.SetEmpty();

    void AddInvisible(int count)
    {
        for (int i = 0; i < count; i++) ((UiGuardianBattleSkillEntry)AddEntry()).SetInvisible();
    }

    void SetGridLayoutValues(int size)
    {
        bool isFull = m_scrollRect.Enabled = size >= VISIBLE_ENTRIES;
        (m_gridLayout.Constraint, m_gridLayout.ConstraintCount) = isFull ? (GridConstraint.Rows, VISIBLE_ROWS) : (GridConstraint.Columns, VISIBLE_COLUMNS);
    }

    void ScrollIn(float width) => SceneObject.Rect!.AnchoredPosition = SceneObject.Rect.AnchoredPosition with { X = width };
}
