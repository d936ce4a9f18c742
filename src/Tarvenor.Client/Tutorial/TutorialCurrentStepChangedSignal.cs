namespace Tarvenor.Tutorial;

/// The current block has gone on to its next step.
public sealed class TutorialCurrentStepChangedSignal : Signal;
