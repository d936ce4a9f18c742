namespace Tarvenor.Model.Alliances;

/// <summary>The player has claimed the reward for the last period of donations.</summary>
public sealed class AllianceDPDonationLeaderBoardUnboxingRewardsReceivedSignal : Signal<Resp.AllianceDivinePowerDonationLeaderBoardUnboxingRewards>;
