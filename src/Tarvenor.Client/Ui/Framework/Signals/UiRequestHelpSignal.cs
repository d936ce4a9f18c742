namespace Tarvenor.Ui.Framework.Signals;

/// <summary>Asks the alliance for help: with what, and on which slot.</summary>
public sealed class UiRequestHelpSignal : Signal<UiInventoryContext, int>;
