namespace Tarvenor.Model.Alliances;

/// The server sent a page of the leaderboard of donations.
public sealed class AllianceDPDonationLeaderBoardReceivedSignal : Signal<Resp.AllianceDivinePowerDonationLeaderBoard>;
