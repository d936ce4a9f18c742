namespace Tarvenor.Model.Gear.ScreenSignals;

/// <summary>The player has chosen a rarity in the crafting book.</summary>
public sealed class CraftingBookSetRarityFilterSignal : Signal<UiRarity>;
