namespace Tarvenor.Ui.Framework.Signals;

/// <summary>Opens the crafting book.</summary>
public sealed class UiOpenCraftingBookSignal : Signal;
