namespace Tarvenor.Tutorial;

/// <summary>The view has cleaned up after a step, so the next one may start.</summary>
public sealed class TutorialStepFinishedSignal : Signal;
