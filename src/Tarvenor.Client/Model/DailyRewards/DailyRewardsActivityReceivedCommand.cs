namespace Tarvenor.Model.DailyRewards;

/// <summary>Stores how often the player has done a deed today.</summary>
public sealed class DailyRewardsActivityReceivedCommand : DailyRewardsDataReceivedCommand<Resp.DailyPlayerActivity>
{
    protected override void Save() => Model.Update(Data);
    protected override void Delete() => Model.Remove(Data);
}
