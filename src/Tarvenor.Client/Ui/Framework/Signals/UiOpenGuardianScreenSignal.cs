namespace Tarvenor.Ui.Framework.Signals;

/// <summary>Opens the guardians at a page.</summary>
public sealed class UiOpenGuardianScreenSignal : Signal<UiGuardianTabType>;
