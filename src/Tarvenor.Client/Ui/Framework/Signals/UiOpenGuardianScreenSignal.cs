namespace Tarvenor.Ui.Framework.Signals;

/// Opens the guardians at a page.
public sealed class UiOpenGuardianScreenSignal : Signal<UiGuardianTabType>;
