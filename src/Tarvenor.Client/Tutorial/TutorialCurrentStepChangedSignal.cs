namespace Tarvenor.Tutorial;

/// <summary>The current block has gone on to its next step.</summary>
public sealed class TutorialCurrentStepChangedSignal : Signal;
