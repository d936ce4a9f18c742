/*
 * Shows the alliance's donation rankings page by page and pays out the reward for last week's
 * rank. The rankings are computed by DonorBook from the current members at each request, so
 * nothing is cached here. ShowOwn offers an open reward to the player, and Claim checks it again,
 * marks the week as claimed, gives the prizes and withdraws the offer.
 */
using Tarvenor.Server.Core.Pushing;
using Tarvenor.Server.Core.Services;
using Tarvenor.Server.Services.Alliances;
using Tarvenor.Server.Services.Rewards;
using Tarvenor.Server.StaticData;

namespace Tarvenor.Server.Services.AlliancePowers;

/// <summary>The donation leaderboards of an alliance: the current one, and the last one that was rewarded.</summary>
[GameService("alliance")]
sealed class DonationBoardService(DonorBook donors, AllianceGate gate, AllianceNews news, RewardBook rewards, StaticDataBook definitions)
{
    [Method("divinepower/leaderboard/list")]
    Answer List(long player, Req.Range request)
    {
        // The whole ranking is built even for one page, because totalCount and the ranks depend on
        // it.
        var ranking = donors.Ranking(gate.Own(player), donors.Week);
        return new Resp.AllianceDivinePowerDonationLeaderBoard
        {
            totalCount = ranking.Count,
            offset = Math.Max(0, request.offset),
            entries = Page(ranking, request),
        };
    }

    [Method("divinepower/leaderboard/history/list")]
    Answer ListLast(long player, Req.AllianceDivinePowerDonationLeaderBoardHistoryPageRequest request)
    {
        // The ranking is sorted, so dropping scores of 0 shortens just its end and the ranks of
        // the others stay right.
        var ranking = donors.Ranking(gate.Own(player), donors.Week - 1).Take(request.maxRank).Where(entry => entry.Score > 0).ToList();
        return new Resp.AllianceDivinePowerDonationLeaderBoardHistory
        {
            totalCount = ranking.Count,
            offset = Math.Max(0, request.pageInfo?.offset ?? 0),
            entries = Page(ranking, request.pageInfo ?? new()),
        };
    }

    /// <summary>Includes the reward for the last week, because a new week may have begun since the login.</summary>
    [Method("divinepower/leaderboard/playerinfo")]
    Answer ShowOwn(long player, PushQueue push)
    {
        var ranking = donors.Ranking(gate.Own(player), donors.Week);
        // The ranking contains all members of the player's own alliance, also those without
        // donations, so the player is found and the index can be used below.
        int index = ranking.FindIndex(entry => entry.Person == player);
        if (donors.Reward(player) is { } reward) push.Save(player, reward);
        return new Resp.AllianceDivinePowerDonationLeaderBoardPlayerData
        {
            index = index,
            rank = index + 1,
            generatedProgress = ranking[index].Score,
            leaderBoardResetTime = donors.NextWeekAt,
        };
    }

    [Method("divinepower/leaderboard/claim_reward")]
    Answer Claim(long player, PushQueue push)
    {
        // Null if the reward has been claimed, or if the rank or score is too low.
        var reward = donors.Reward(player) ?? throw Refusal.WrongState();
        // Ranks begin at 1 and the list at 0, so rank 3 gets the element at index 2.
        var prizes = definitions.Data.allianceDivinePowerLeaderBoardRankRewards[reward.rank - 1].rewards;
        // Makes Reward return null for the rest of this week, so a second claim is refused.
        donors.Edit(player).ClaimedWeek = donors.Week - 1;
        rewards.Give(player, prizes, push);
        push.Delete(player, reward);
        return new Resp.AllianceDivinePowerDonationLeaderBoardUnboxingRewards { rank = reward.rank, rewards = prizes };
    }

    /// <summary>
    /// Entries are numbered before the page is cut out, so ranks refer to the whole ranking: with
    /// offset 10 the first entry has rank 11.
    /// </summary>
    List<Resp.AllianceDivinePowerDonationLeaderBoardEntry> Page(List<(long Person, long Score)> ranking, Req.Range range) =>
        [.. ranking.Index().Skip(range.offset).Take(range.limit)
            .Select(entry => new Resp.AllianceDivinePowerDonationLeaderBoardEntry
            {
                rank = entry.Index + 1,
                playerInfo = news.Info(entry.Item.Person),
                generatedProgress = entry.Item.Score,
            })];
}
