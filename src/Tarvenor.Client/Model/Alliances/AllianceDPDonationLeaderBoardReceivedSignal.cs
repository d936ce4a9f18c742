namespace Tarvenor.Model.Alliances;

/// <summary>The server sent a page of the leaderboard of donations.</summary>
public sealed class AllianceDPDonationLeaderBoardReceivedSignal : Signal<Resp.AllianceDivinePowerDonationLeaderBoard>;
