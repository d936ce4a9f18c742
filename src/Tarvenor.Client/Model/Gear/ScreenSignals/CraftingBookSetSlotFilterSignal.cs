namespace Tarvenor.Model.Gear.ScreenSignals;

/// The player has chosen the slot whose plans the crafting book lists.
public sealed class CraftingBookSetSlotFilterSignal : Signal<UiGuardianGearSlot>;
