namespace Tarvenor.Ui.Framework.Signals;

/// <summary>The player has turned to another page about a guardian.</summary>
public sealed class UiGuardianTabSelectedSignal : Signal<UiGuardianTabType, bool>;
