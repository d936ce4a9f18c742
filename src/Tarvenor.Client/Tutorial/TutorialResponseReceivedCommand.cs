namespace Tarvenor.Tutorial;

/// Takes in how far the player is with the tutorial.
public sealed class TutorialResponseReceivedCommand : Command
{
    [Inject] public Resp.TutorialState TutorialState { get; set; }
    [Inject] public TutorialModel TutorialModel { get; set; }

    public override void Execute() => TutorialModel.Initialize(TutorialState);
}
