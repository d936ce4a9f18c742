namespace Tarvenor.Model.DailyRewards;

/// Stores whether a tier is claimed.
public sealed class DailyRewardsMilestoneReceivedCommand : DailyRewardsDataReceivedCommand<Resp.DailyPlayerActivityMilestone>
{
    protected override void Update() => Model.Update(Data);
    protected override void Remove() => Model.Remove(Data);
}
