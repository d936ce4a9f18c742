namespace Tarvenor.Model.Gear.ScreenSignals;

/// The player has expanded a tier in the crafting book.
public sealed class CraftingBookSetTierFilterSignal : Signal<UiTier>;
