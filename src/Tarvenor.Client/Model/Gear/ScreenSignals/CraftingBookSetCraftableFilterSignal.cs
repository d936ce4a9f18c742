namespace Tarvenor.Model.Gear.ScreenSignals;

/// The player has chosen between all, unlocked and craftable plans.
public sealed class CraftingBookSetCraftableFilterSignal : Signal<UiCraftableFilterOption>;
