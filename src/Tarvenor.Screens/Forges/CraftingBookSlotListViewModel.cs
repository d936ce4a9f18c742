namespace Tarvenor.Ui.Screens.Forges;

/// The slots that the crafting book has a tab for, in this order.
public readonly record struct CraftingBookSlotListViewModel(UiGuardianGearSlot[] Slot, UiGuardianGearSlot SelectedSlot);
