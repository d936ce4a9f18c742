/*
 * Fits the donation leaderboards to the paging of the base class. Current and past periods come as
 * different message types with the same entries, so both overloads end in the same InternalUpdate.
 */
using Tarvenor.Model.Leaderboards;

namespace Tarvenor.Model.Alliances;

/// <summary>The leaderboard of donations to the alliance's powers.</summary>
public sealed class AllianceDPDonationLeaderBoardContainer : SingleLeaderBoardContainer<Resp.AllianceDivinePowerDonationLeaderBoardEntry>
{
    public bool Update(Resp.AllianceDivinePowerDonationLeaderBoard page) => InternalUpdate(page.totalCount, page.offset, page.entries);
    public bool Update(Resp.AllianceDivinePowerDonationLeaderBoardHistory page) => InternalUpdate(page.totalCount, page.offset, page.entries);

    protected override void GetDataFromEntry(
        Resp.AllianceDivinePowerDonationLeaderBoardEntry entry, out Shr.PlayerInfo? player, out long score, out int rank)
    {
        player = entry.playerInfo;
        // The score is the progress generated, and the rank comes from the server rather than from
        // the order of entries.
        score = entry.generatedProgress;
        rank = entry.rank;
    }
}
