namespace Tarvenor.Ui.Screens.Forges;

/// <summary>The slots that the crafting book has a tab for, in this order.</summary>
public readonly record struct CraftingBookSlotListViewModel(UiGuardianGearSlot[] Slot, UiGuardianGearSlot SelectedSlot);
