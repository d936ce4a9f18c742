namespace Tarvenor.Ui.Framework.Signals;

/// Opens the crafting book.
public sealed class UiOpenCraftingBookSignal : Signal;
