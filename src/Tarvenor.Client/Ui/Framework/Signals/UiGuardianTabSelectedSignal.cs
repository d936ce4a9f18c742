namespace Tarvenor.Ui.Framework.Signals;

/// The player has turned to another page about a guardian.
public sealed class UiGuardianTabSelectedSignal : Signal<UiGuardianTabType, bool>;
