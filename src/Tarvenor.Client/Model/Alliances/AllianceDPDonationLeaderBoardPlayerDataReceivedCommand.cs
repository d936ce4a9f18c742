namespace Tarvenor.Model.Alliances;

/// <summary>Stores the player's own place in the leaderboard of donations.</summary>
public sealed class AllianceDPDonationLeaderBoardPlayerDataReceivedCommand : Command
{
    [Inject] public AlliancesDataModel Model { get; set; }
    [Inject] public Resp.AllianceDivinePowerDonationLeaderBoardPlayerData PlayerData { get; set; }

    public override void Execute() => Model.UpdateDivinePowerDonationLeaderBoardPlayerData(PlayerData);
}
