namespace Tarvenor.Tutorial;

/// The view has cleaned up after a step, so the next one may start.
public sealed class TutorialStepFinishedSignal : Signal;
