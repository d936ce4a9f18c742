namespace Tarvenor.Tutorial;

/// The player is being shown something, or no longer.
public sealed class TutorialStepActiveSignal : Signal<bool>;
