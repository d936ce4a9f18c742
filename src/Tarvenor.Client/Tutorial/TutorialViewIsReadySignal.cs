namespace Tarvenor.Tutorial;

/// <summary>The tutorial's layer of the interface can perform actions from now on.</summary>
public sealed class TutorialViewIsReadySignal : Signal;
