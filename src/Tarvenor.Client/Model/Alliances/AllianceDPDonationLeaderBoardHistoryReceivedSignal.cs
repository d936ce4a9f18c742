namespace Tarvenor.Model.Alliances;

/// <summary>The server sent a page of the leaderboards of past periods.</summary>
public sealed class AllianceDPDonationLeaderBoardHistoryReceivedSignal : Signal<Resp.AllianceDivinePowerDonationLeaderBoardHistory>;
