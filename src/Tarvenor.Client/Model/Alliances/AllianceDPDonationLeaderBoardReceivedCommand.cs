namespace Tarvenor.Model.Alliances;

/// <summary>Stores a page of the leaderboard of donations.</summary>
public sealed class AllianceDPDonationLeaderBoardReceivedCommand : Command
{
    [Inject] public AlliancesDataModel Model { get; set; }
    [Inject] public Resp.AllianceDivinePowerDonationLeaderBoard Leaderboard { get; set; }

    public override void Execute() => Model.UpdateDivinePowerDonationLeaderBoard(Leaderboard);
}
