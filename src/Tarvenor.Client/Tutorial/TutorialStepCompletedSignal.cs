namespace Tarvenor.Tutorial;

/// <summary>The player has done what the step asked for, or the step is skipped. Ends everything that the step left running.</summary>
public sealed class TutorialStepCompletedSignal : Signal;
