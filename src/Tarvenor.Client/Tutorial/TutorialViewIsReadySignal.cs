namespace Tarvenor.Tutorial;

/// The tutorial's layer of the interface can perform actions from now on.
public sealed class TutorialViewIsReadySignal : Signal;
