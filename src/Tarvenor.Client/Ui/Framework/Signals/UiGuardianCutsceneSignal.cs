namespace Tarvenor.Ui.Framework.Signals;

/// The cut-scene of a guardian's evolution begins, or is over.
public sealed class UiGuardianCutsceneSignal : Signal<bool>;
