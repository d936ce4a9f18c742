namespace Tarvenor.Tutorial;

/// <summary>Ends whatever the actions of a step left running. The view removes all listeners afterwards.</summary>
public sealed class TutorialFinishAllActionsSignal : Signal;
