namespace Tarvenor.Model.Alliances;

/// <summary>Stores a page of the leaderboards of past periods.</summary>
public sealed class AllianceDPDonationLeaderBoardHistoryReceivedCommand : Command
{
    [Inject] public AlliancesDataModel Model { get; set; }
    [Inject] public Resp.AllianceDivinePowerDonationLeaderBoardHistory LeaderboardHistory { get; set; }

    public override void Execute() => Model.UpdateDivinePowerDonationLeaderBoardHistory(LeaderboardHistory);
}
