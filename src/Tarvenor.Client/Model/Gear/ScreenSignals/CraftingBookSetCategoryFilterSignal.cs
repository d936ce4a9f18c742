namespace Tarvenor.Model.Gear.ScreenSignals;

/// The player has chosen a category in the crafting book.
public sealed class CraftingBookSetCategoryFilterSignal : Signal<UiGuardianGearCategory>;
