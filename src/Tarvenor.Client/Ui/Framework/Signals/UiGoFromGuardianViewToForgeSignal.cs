namespace Tarvenor.Ui.Framework.Signals;

/// Leads from a guardian to the forge. True: to craft what the guardian lacks.
public sealed class UiGoFromGuardianViewToForgeSignal : Signal<bool>;
