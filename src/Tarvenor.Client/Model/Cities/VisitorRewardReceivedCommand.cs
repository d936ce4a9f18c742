namespace Tarvenor.Model.Cities;

/// Stores what was in the visitor's chest.
public sealed class VisitorRewardReceivedCommand : Command
{
    [Inject] public Resp.VisitorReward Reward { get; set; }
    [Inject] public VisitorModel VisitorModel { get; set; }

    public override void Execute() => VisitorModel.Update(Reward);
}
