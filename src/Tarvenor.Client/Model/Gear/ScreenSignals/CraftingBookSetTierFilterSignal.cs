namespace Tarvenor.Model.Gear.ScreenSignals;

/// <summary>The player has expanded a tier in the crafting book.</summary>
public sealed class CraftingBookSetTierFilterSignal : Signal<UiTier>;
