/*
 * Lets the model add or replace the claim state of one tier, or remove it.
 */
namespace Tarvenor.Model.DailyRewards;

/// <summary>Stores whether a tier is claimed.</summary>
public sealed class DailyRewardsMilestoneReceivedCommand : DailyRewardsDataReceivedCommand<Resp.DailyPlayerActivityMilestone>
{
    protected override void Save() => Model.Update(Data);
    protected override void Delete() => Model.Remove(Data);
}
