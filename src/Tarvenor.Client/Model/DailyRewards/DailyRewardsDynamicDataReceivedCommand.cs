namespace Tarvenor.Model.DailyRewards;

/// Begins the day anew.
public sealed class DailyRewardsDynamicDataReceivedCommand : DailyRewardsDataReceivedCommand<Resp.DailyPlayerActivityDynamicData>
{
    protected override void Save() => Model.Initialize(Data);
}
