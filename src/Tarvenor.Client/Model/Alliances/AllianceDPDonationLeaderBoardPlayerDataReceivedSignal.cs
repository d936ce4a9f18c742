namespace Tarvenor.Model.Alliances;

/// The server sent the player's own place in the leaderboard of donations.
public sealed class AllianceDPDonationLeaderBoardPlayerDataReceivedSignal : Signal<Resp.AllianceDivinePowerDonationLeaderBoardPlayerData>;
