namespace Tarvenor.Ui.Framework.Signals;

/// <summary>Leads from a guardian to the forge. True: to craft what the guardian lacks.</summary>
public sealed class UiGoFromGuardianViewToForgeSignal : Signal<bool>;
