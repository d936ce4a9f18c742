/*
 * Creates the categories step by step and keeps the one chosen row of the whole overview. The
 * first UpdateContent adds two categories and chooses the first row; OnFrame then adds one
 * category a frame until the table is used up.
 */
using Tarvenor.Ui.Widgets.Lists;

namespace Tarvenor.Ui.Screens.Modifiers;

/// <summary>All categories of bonuses. Those below the first screenful are built in later frames, so that the dialog opens at once.</summary>
public sealed class UiModifierOverviewList : UiList
{
    const int CATEGORIES_AT_ONCE = 2;

    /// <summary>
    /// Null until the first update has built the first rows, which AddListeners and OnFrame use as
    /// their sign to wait.
    /// </summary>
    UiModifierOverviewCategoryModifierEntry? m_chosen;

    [Authored] public UiModifierDetails m_details;

    /// <summary>Marks a row and shows its sources.</summary>
    public void Choose(UiModifierOverviewCategoryModifierEntry row)
    {
        // The old mark is cleared before the new one is set, so choosing the same row twice leaves
        // it marked.
        m_chosen?.Selected = false;
        m_chosen = row;
        row.Selected = true;
        m_details.Show(row.Definition!);
    }

    public override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        while (GetEntryCount() < CATEGORIES_AT_ONCE) AddNextCategory();
        // Later updates keep the player's choice.
        if (m_chosen == null) ChooseFirst();
    }

    protected override void AddListeners()
    {
        base.AddListeners();
        // Resets the choice to the first row when listeners are added again, unless the player is
        // coming back from another dialog. A missing DialogManager counts as not going back.
        if (m_chosen != null && DialogManager?.GoingBack != true) ChooseFirst();
    }

    protected override void OnFrame()
    {
        // With 9 categories and 2 built at once, this takes 7 frames.
        if (m_chosen != null && GetEntryCount() < ModifierOverviewDefinition.Categories.Count) AddNextCategory();
    }

    void ChooseFirst() => Choose(((UiModifierOverviewCategory)GetEntry(0)!).FirstRow);

    void AddNextCategory()
    {
        // The entry count is the index of the next category: with 2 entries, index 2 is
        // "training". This holds as long as categories are added in order and none is removed.
        var definition = ModifierOverviewDefinition.GetModifierCategoryDefinition(GetEntryCount());
        ((UiModifierOverviewCategory)AddEntry()).Initialize(definition);
    }
}
