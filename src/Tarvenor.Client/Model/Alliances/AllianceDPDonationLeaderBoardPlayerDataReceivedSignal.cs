namespace Tarvenor.Model.Alliances;

/// <summary>The server sent the player's own place in the leaderboard of donations.</summary>
public sealed class AllianceDPDonationLeaderBoardPlayerDataReceivedSignal : Signal<Resp.AllianceDivinePowerDonationLeaderBoardPlayerData>;
