namespace Tarvenor.Ui.Framework.Signals;

/// <summary>The cut-scene of a guardian's evolution begins, or is over.</summary>
public sealed class UiGuardianCutsceneSignal : Signal<bool>;
