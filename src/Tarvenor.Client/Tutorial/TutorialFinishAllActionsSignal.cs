namespace Tarvenor.Tutorial;

/// Ends whatever the actions of a step left running. The view removes all listeners afterwards.
public sealed class TutorialFinishAllActionsSignal : Signal;
