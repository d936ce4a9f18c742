namespace Tarvenor.Model.Gear.ScreenSignals;

/// <summary>The player has chosen between all, unlocked and craftable plans.</summary>
public sealed class CraftingBookSetCraftableFilterSignal : Signal<UiCraftableFilterOption>;
