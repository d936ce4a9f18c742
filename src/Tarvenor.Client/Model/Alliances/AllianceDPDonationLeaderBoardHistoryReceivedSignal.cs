namespace Tarvenor.Model.Alliances;

/// The server sent a page of the leaderboards of past periods.
public sealed class AllianceDPDonationLeaderBoardHistoryReceivedSignal : Signal<Resp.AllianceDivinePowerDonationLeaderBoardHistory>;
