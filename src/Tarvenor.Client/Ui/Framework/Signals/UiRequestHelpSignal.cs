namespace Tarvenor.Ui.Framework.Signals;

/// Asks the alliance for help: with what, and on which slot.
public sealed class UiRequestHelpSignal : Signal<UiInventoryContext, int>;
