namespace Tarvenor.Ui.Data.Flags;

/// How far the player is with the tutorial.
public interface ITutorialDataProvider
{
    /// A new player is being led through the first steps.
    bool InOnboardingTutorial { get; }
    bool BlockIsFinished(string name);
    /// The server has switched it off for this player.
    bool TutorialDisabled();
}
