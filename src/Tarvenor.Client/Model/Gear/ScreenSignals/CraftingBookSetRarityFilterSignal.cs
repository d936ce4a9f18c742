namespace Tarvenor.Model.Gear.ScreenSignals;

/// The player has chosen a rarity in the crafting book.
public sealed class CraftingBookSetRarityFilterSignal : Signal<UiRarity>;
