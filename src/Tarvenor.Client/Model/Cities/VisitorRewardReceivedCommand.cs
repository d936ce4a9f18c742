namespace Tarvenor.Model.Cities;

/// <summary>Stores what was in the visitor's chest.</summary>
public sealed class VisitorRewardReceivedCommand : Command
{
    [Inject] public Resp.VisitorReward Reward { get; set; }
    [Inject] public VisitorModel VisitorModel { get; set; }

    public override void Execute() => VisitorModel.Update(Reward);
}
