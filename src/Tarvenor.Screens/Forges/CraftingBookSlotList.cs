/*
 * Keeps a tab for each slot of the view model and reports the selected one through
 * SetSlotFilterSignal. UpdateContent rebuilds the tabs only when their number changes, and fills
 * m_entryGearSlots before it selects, because SetEntrySelected uses that array to turn an index
 * into a slot.
 */
using Tarvenor.Model.Gear.ScreenSignals;
using Tarvenor.Ui.Widgets.Lists;

namespace Tarvenor.Ui.Screens.Forges;

/// <summary>The crafting book's tabs, one for each slot.</summary>
public sealed class CraftingBookSlotList : UiList
{
    UiGuardianGearSlot[] m_entryGearSlots = [];

    [Inject] public CraftingBookSetSlotFilterSignal SetSlotFilterSignal { get; set; }

    public void UpdateContent(CraftingBookSlotListViewModel viewModel)
    {
        if (GetEntryCount() != viewModel.Slot.Length) Refill(viewModel.Slot.Length);
        for (int i = 0; i < viewModel.Slot.Length; i++)
        {
            m_entryGearSlots[i] = viewModel.Slot[i];
            ((CraftingBookSlotEntry)GetEntry(i)!).SetType(viewModel.Slot[i]);
        }
        // The slot may have been selected on another screen.
        int selected = Array.IndexOf(viewModel.Slot, viewModel.SelectedSlot);
        // A slot without a tab gives -1, which leaves no tab selected.
        if (selected != GetSelectedIndex()) SetSelectedEntry(selected, notify: false);
    }

    protected override void SetEntrySelected(int index, bool selected)
    {
        base.SetEntrySelected(index, selected);
        // A tab that loses the selection sends nothing, or its old slot would be reported too.
        if (selected) SetSlotFilterSignal.Dispatch(m_entryGearSlots[index]);
    }

    void Refill(int count)
    {
        m_entryGearSlots = new UiGuardianGearSlot[count];
        BeginRefill();
        for (int i = 0; i < count; i++) AddEntry();
        EndRefill();
    }
}
