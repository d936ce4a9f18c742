namespace Tarvenor.Ui.Framework.Signals;

/// <summary>Opens the inventory: for what, for which resource, whether closing it ends the selection, and how much is needed.</summary>
public sealed class UiOpenInventorySignal : Signal<UiInventoryContext, UiResourceType, bool, int>;
