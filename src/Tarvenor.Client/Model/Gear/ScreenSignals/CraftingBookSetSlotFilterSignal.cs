namespace Tarvenor.Model.Gear.ScreenSignals;

/// <summary>The player has chosen the slot whose plans the crafting book lists.</summary>
public sealed class CraftingBookSetSlotFilterSignal : Signal<UiGuardianGearSlot>;
