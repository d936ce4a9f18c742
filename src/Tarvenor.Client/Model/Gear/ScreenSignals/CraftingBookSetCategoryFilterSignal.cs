namespace Tarvenor.Model.Gear.ScreenSignals;

/// <summary>The player has chosen a category in the crafting book.</summary>
public sealed class CraftingBookSetCategoryFilterSignal : Signal<UiGuardianGearCategory>;
