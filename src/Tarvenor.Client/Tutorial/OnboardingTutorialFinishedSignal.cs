namespace Tarvenor.Tutorial;

/// The player has gone through the first steps, and may do everything from now on.
public sealed class OnboardingTutorialFinishedSignal : Signal;
