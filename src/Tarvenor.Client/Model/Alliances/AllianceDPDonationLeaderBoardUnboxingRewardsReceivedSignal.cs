namespace Tarvenor.Model.Alliances;

/// The player has claimed the reward for the last period of donations.
public sealed class AllianceDPDonationLeaderBoardUnboxingRewardsReceivedSignal : Signal<Resp.AllianceDivinePowerDonationLeaderBoardUnboxingRewards>;
