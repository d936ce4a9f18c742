namespace Tarvenor.Model.Alliances;

/// <summary>Stores or removes the reward for the last period of donations.</summary>
public sealed class AllianceDPDonationLeaderBoardRewardReceivedCommand : AllianceModelCommand
{
    [Inject] public Resp.AllianceDivinePowerDonationLeaderBoardReward LeaderboardReward { get; set; }

    protected override void Save() => Model.UpdateDivinePowerDonationLeaderBoardReward(LeaderboardReward);
    protected override void Delete() => Model.RemoveDivinePowerDonationLeaderBoardReward();
}
