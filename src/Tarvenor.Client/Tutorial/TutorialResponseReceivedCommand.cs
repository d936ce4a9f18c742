namespace Tarvenor.Tutorial;

/// <summary>Hands a state of the tutorial from the server to the model.</summary>
public sealed class TutorialResponseReceivedCommand : Command
{
    [Inject] public Resp.TutorialState TutorialState { get; set; }
    [Inject] public TutorialModel TutorialModel { get; set; }

    public override void Execute() => TutorialModel.Update(TutorialState);
}
