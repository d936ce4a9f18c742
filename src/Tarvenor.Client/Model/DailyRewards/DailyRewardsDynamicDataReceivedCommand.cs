/*
 * Hands the whole state of the day to the model, which empties itself first.
 */
namespace Tarvenor.Model.DailyRewards;

/// <summary>Begins the day anew.</summary>
public sealed class DailyRewardsDynamicDataReceivedCommand : DailyRewardsDataReceivedCommand<Resp.DailyPlayerActivityDynamicData>
{
    protected override void Save() => Model.Initialize(Data);
}
