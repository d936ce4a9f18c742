namespace Tarvenor.Frame.Restarts;

/// <summary>The state of the tutorial with which a player's game starts over.</summary>
public enum TutorialResetType
{
    ONBOARDING = 0,
    IN_GAME = 1,
    DISABLED = 2,
}
