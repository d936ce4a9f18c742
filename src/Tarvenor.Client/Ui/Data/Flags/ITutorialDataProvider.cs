namespace Tarvenor.Ui.Data.Flags;

/// <summary>How far the player is with the tutorial.</summary>
public interface ITutorialDataProvider
{
    /// <summary>A new player is being led through the first steps.</summary>
    bool InOnboardingTutorial { get; }
    bool BlockIsFinished(string name);
    /// <summary>The server has switched it off for this player.</summary>
    bool TutorialDisabled();
}
