/*
 * Answers the calls for the donation ranking. `Donors` builds the full ranking anew for each call;
 * the board and its history cut their page from it and write that to the alliance model.
 */
namespace Tarvenor.Gallery.Samples.Alliances;

/// <summary>The ranking of donors: all members of the sample alliance, in their order.</summary>
sealed partial class SampleAlliancesService
{
    /// <summary>
    /// `Members` puts the player first, so index 0 with the best score agrees with the first row of
    /// `Donors`.
    /// </summary>
    const int BEST_SCORE = 9_600, WINNERS = 3, RESET_SECONDS = 260_000, OWN_INDEX = 0;

    public Promise GetDpDonationLeaderBoard(int start, int count) => Do(() =>
    {
        var entries = Donors();
        Alliances.UpdateDivinePowerDonationLeaderBoard(new() { totalCount = entries.Count, offset = start, entries = [.. entries.Skip(start).Take(count)] });
    });

    public Promise GetDpDonationLeaderBoardPlayerData() => Do(() => Alliances.UpdateDivinePowerDonationLeaderBoardPlayerData(
        new() { index = OWN_INDEX, rank = OWN_INDEX + 1, generatedProgress = BEST_SCORE, leaderBoardResetTime = Now + RESET_SECONDS }));

    public Promise GetDpDonationLeaderBoardHistory(int maxRank, int start, int count) => Do(() =>
    {
        // `maxRank` is ignored in favour of `WINNERS`. A start of 1 gives ranks 2 and 3, with a
        // total of 3.
        var entries = Donors().Take(WINNERS).ToList();
        Alliances.UpdateDivinePowerDonationLeaderBoardHistory(
            new() { totalCount = entries.Count, offset = start, entries = [.. entries.Skip(start).Take(count)] });
    });

    public Promise ClaimDpDonationLeaderBoardReward() => Do(Alliances.RemoveDivinePowerDonationLeaderBoardReward);

    /// <summary>
    /// Scores fall by 1_150 per place: the ninth has 400, and from the tenth on the result would be
    /// negative, so it stays at 0.
    /// </summary>
    List<Resp.AllianceDivinePowerDonationLeaderBoardEntry> Donors() =>
    [
        .. SampleMembership.Members(Player.PlayerInfo!, Now).Select((member, i) => new Resp.AllianceDivinePowerDonationLeaderBoardEntry
        {
            rank = i + 1,
            playerInfo = member.member,
            generatedProgress = Math.Max(0, BEST_SCORE - 1_150 * i),
        }),
    ];
}
