namespace Tarvenor.Tutorial;

/// <summary>The state of the tutorial is known for the first time since the login.</summary>
public sealed class TutorialModelInitialized : Signal;
