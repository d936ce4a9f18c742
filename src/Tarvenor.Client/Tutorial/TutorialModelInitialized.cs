namespace Tarvenor.Tutorial;

/// The state of the tutorial is known for the first time since the login.
public sealed class TutorialModelInitialized : Signal;
