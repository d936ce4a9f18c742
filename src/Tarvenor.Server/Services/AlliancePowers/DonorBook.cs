/*
 * Keeps each donor's scores for two weeks, the donation count and the cooldown, and derives
 * rankings and rewards from them. No job resets the scores when a week ends: a row remembers the
 * week of its last donation, ScoreOf interprets it for the week in question, and Count moves the
 * scores on with the next donation. Get may return a row that is not stored, so changes need Edit.
 */
using Tarvenor.Server.Core.Pushing;
using Tarvenor.Server.Core.Services;
using Tarvenor.Server.Core.Worlds;
using Tarvenor.Server.Services.Alliances;
using Tarvenor.Server.StaticData;

namespace Tarvenor.Server.Services.AlliancePowers;

/// <summary>The weekly donations of all players, and their cooldowns.</summary>
sealed class DonorBook(World world, AllianceBook alliances, StaticDataBook definitions) : IPlayerPart, IAlliancePart
{
    public long Week => WeekOf(world.Now);
    public long NextWeekAt => StartOfWeek(Week + 1);

    public DonorRow Get(long person) => world.Table<DonorRow>().Get(person) ?? new();
    public DonorRow Edit(long person) => world.Table<DonorRow>().Edit(person) ?? world.Table<DonorRow>().Add(person, "", new());

    /// <summary>
    /// A lock lasts until the whole cooldown is over, not just until it falls below the threshold.
    /// </summary>
    public bool IsLocked(long person) => Get(person) is { IsLocked: true } donor && donor.CooldownUntil > world.Now;

    public void Count(long person, long progress)
    {
        var donor = Edit(person);
        // The right side is evaluated first, so ScoreOf still sees the old week. A row from week
        // 10 with score 50 gets LastScore 50 in week 11, but 0 in week 12.
        if (donor.Week != Week) (donor.LastScore, donor.Score, donor.Week) = (ScoreOf(donor, Week - 1), 0, Week);
        donor.Score += progress;
        donor.Donations++;
        // Drops a lock that has run out, before the cooldown is extended and would make it look
        // active again.
        donor.IsLocked &= donor.CooldownUntil > world.Now;
        // With an increment of 600 and a threshold of 1500, three donations in a row give 600,
        // 1200 and 1800 seconds, and the third one locks.
        donor.CooldownUntil = Math.Max(world.Now, donor.CooldownUntil) + definitions.Data.allianceDivinePowerDonationCooldownTimeIncrement;
        donor.IsLocked |= donor.CooldownUntil - world.Now > definitions.Data.allianceDivinePowerDonationCooldownTimeLockThreshold;
    }

    /// <summary>Moves the members' current scores to the last week.</summary>
    public void CloseWeek(AllianceRow alliance)
    {
        foreach (var (person, score) in Ranking(alliance, Week))
        {
            // Clearing ClaimedWeek lets members claim again, even if they have already claimed
            // this week.
            var donor = Edit(person);
            (donor.LastScore, donor.Score, donor.Week, donor.ClaimedWeek) = (score, 0, Week, 0);
        }
    }

    /// <summary>Returns all members with their scores, the highest first.</summary>
    public List<(long Person, long Score)> Ranking(AllianceRow alliance, long week) =>
        [.. alliances.MembersOf(alliance.Id).Select(member => (member.Owner, ScoreOf(Get(member.Owner), week))).OrderByDescending(entry => entry.Item2)];

    /// <summary>Returns the reward for last week's rank that the player can claim, or null.</summary>
    public Resp.AllianceDivinePowerDonationLeaderBoardReward? Reward(long player)
    {
        if (alliances.Of(player) is not { } alliance || Get(player).ClaimedWeek == Week - 1) return null;
        var ranking = Ranking(alliance, Week - 1);
        int index = ranking.FindIndex(entry => entry.Person == player);
        // With ten rank rewards, index 9 is the last to get one, and the minimum score has to be
        // reached as well.
        bool isRewarded = index < definitions.Data.allianceDivinePowerLeaderBoardRankRewards.Count
            && ranking[index].Score >= definitions.Data.allianceDivinePowerLeaderBoardMinimumScoreForRank;
        return isRewarded ? new() { rank = index + 1, generatedProgress = ranking[index].Score, validUntil = NextWeekAt } : null;
    }

    public Resp.AllianceDivinePowerDonationCooldown Cooldown(long player) =>
        new() { cooldownUntil = Get(player).CooldownUntil, donationLocked = IsLocked(player) };

    public void Tell(long player, Resp.DynamicStartupData state)
    {
        state.allianceDivinePowerDonationCooldown = Cooldown(player);
        state.allianceDivinePowerDonationLeaderBoardReward = Reward(player);
    }

    /// <summary>The cooldown is kept, so that players cannot avoid it by changing the alliance.</summary>
    public void Leave(long person, AllianceRow alliance, PushQueue push)
    {
        // The scores are cleared so that they do not count in the next alliance's ranking. A
        // person without a row needs no change.
        if (world.Table<DonorRow>().Edit(person) is { } donor) (donor.Score, donor.LastScore) = (0, 0);
    }

    /// <summary>
    /// Weeks other than the row's own and the one before it count as 0, so old rows need no
    /// cleanup.
    /// </summary>
    static long ScoreOf(DonorRow donor, long week) => week == donor.Week ? donor.Score : week == donor.Week - 1 ? donor.LastScore : 0;
}
