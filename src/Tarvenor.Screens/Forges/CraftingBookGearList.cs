using Tarvenor.Model.Gear;
using Tarvenor.Model.Gear.ScreenSignals;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Widgets.Lists;
using Tarvenor.Ui.Widgets.Scrolling;

namespace Tarvenor.Ui.Screens.Forges;

/// <summary>The plans of one tier. A click on a row shows its costs, and a second one hides them.</summary>
public sealed class CraftingBookGearList : UiPooledList
{
    [Inject] public CraftingBookSetTierFilterSignal SetTierFilterSignal { get; set; }

    [Authored] public UiScrollToListIndex m_scrollToListIndex;

    /// <summary>The selection follows its plan.</summary>
    public void UpdateContent(GuardianGearDefinitionData[] plans, GuardianGearCraftingProgressData? task)
    {
        string? selected = (GetEntry(GetSelectedIndex()) as CraftingBookGearEntry.EntryData)?.Id;
        List<GuardianGearDefinitionData> sorted = [.. Sort(plans)];
        BeginRefill();
        foreach (var plan in sorted) AddEntry(new CraftingBookGearEntry.EntryData(plan, Data.GuardianGearDataProvider.IsLockedByForgeLevel(plan), task));
        EndRefill();
        SetSelectedEntry(sorted.FindIndex(plan => plan.Id == selected), notify: true);
        // Scrolls back to the plan that was opened last.
        m_scrollToListIndex.ScrollToDelayed(SelectionModel.CraftingBookSelectionIndex);
        SelectionModel.CraftingBookSelectionIndex = 0;
        NotifyDirty();
    }

    /// <summary>Unlocked plans come first, then the common ones.</summary>
    internal static IEnumerable<GuardianGearDefinitionData> Sort(IEnumerable<GuardianGearDefinitionData> plans) => plans
        .OrderBy(plan => Data.GuardianGearDataProvider.IsLockedByForgeLevel(plan))
        .ThenBy(plan => plan.Rarity)
        .ThenBy(plan => plan.Category)
        .ThenBy(plan => UiTextTools.GetGuardianGearName(plan.GroupId), StringComparer.CurrentCulture);

    public void ResetSelected() => SetSelectedEntry(-1, notify: true);

    public override bool OnClick(Widgets.Lists.UiListEntry entry, int index) => SetSelectedEntry(index == GetSelectedIndex() ? -1 : index, notify: true);

    /// <param name="except">The index of the row that keeps showing its costs.</param>
    public void BroadcastHideCosts(int except)
    {
        foreach (var entry in m_activeEntryObjects)
            if (entry.Index != except) ((CraftingBookGearEntry)entry).HideCosts();
    }

    protected override void AddListeners()
    {
        base.AddListeners();
        SetTierFilterSignal.AddListener(ScrollToTop);
    }

    protected override void RemoveListeners()
    {
        SetTierFilterSignal.RemoveListener(ScrollToTop);
        RemoveAllEntries(setInactive: true);
        base.RemoveListeners();
    }

    void ScrollToTop(UiTier tier)
    {
        SelectionModel.CraftingBookSelectionIndex = 0;
        m_scrollToListIndex.ScrollToDelayed(0);
    }
}
