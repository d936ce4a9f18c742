namespace Tarvenor.Tutorial;

/// <summary>True when a step begins, false when it ends.</summary>
public sealed class TutorialStepActiveSignal : Signal<bool>;
