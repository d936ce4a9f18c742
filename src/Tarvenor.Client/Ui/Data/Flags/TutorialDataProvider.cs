/*
 * Joins two sources: progress comes from TutorialModel, the server's switch from PlayerModel.
 */
using Tarvenor.Model.Players;
using Tarvenor.Tutorial;
using static Tarvenor.Proto.Shared.PlayerTutorialStatus;

namespace Tarvenor.Ui.Data.Flags;

/// <summary>Reads the state of the tutorial.</summary>
public sealed class TutorialDataProvider : ITutorialDataProvider
{
    [Inject] public TutorialModel TutorialModel { get; set; }
    [Inject] public PlayerModel PlayerModel { get; set; }

    public bool InOnboardingTutorial => TutorialModel.InOnboardingTutorial;
    public bool BlockIsFinished(string name) => TutorialModel.BlockIsFinished(name);
    /// <summary>
    /// While PlayerInfo is null the comparison gives false, so the tutorial counts as not disabled
    /// until the player is known.
    /// </summary>
    public bool TutorialDisabled() => PlayerModel.PlayerInfo?.tutorialStatus == PlayerTutorialStatus_DISABLED;
}
