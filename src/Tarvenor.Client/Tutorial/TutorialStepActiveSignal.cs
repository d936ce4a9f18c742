namespace Tarvenor.Tutorial;

/// True when a step begins, false when it ends.
public sealed class TutorialStepActiveSignal : Signal<bool>;
