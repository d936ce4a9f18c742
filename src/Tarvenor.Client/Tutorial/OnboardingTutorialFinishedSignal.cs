namespace Tarvenor.Tutorial;

/// <summary>The player has gone through the first steps, and may do everything from now on.</summary>
public sealed class OnboardingTutorialFinishedSignal : Signal;
