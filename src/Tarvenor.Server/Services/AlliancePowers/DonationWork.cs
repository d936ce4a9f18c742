/*
 * Books a donation that has already been paid for. It raises the power's progress and the donor's
 * score, then gives tokens and experience to the alliance and personal rewards to players, but not
 * to bots. The caller has to make sure that the power has a next level.
 */
using Tarvenor.Rules.Alliances;
using Tarvenor.Server.Core.Pushing;
using Tarvenor.Server.Services.Alliances;
using Tarvenor.Server.Services.AllianceShops;
using Tarvenor.Server.Services.Rewards;
using Tarvenor.Server.StaticData;

namespace Tarvenor.Server.Services.AlliancePowers;

/// <summary>Applies a donation: progress for the power, and rewards for the alliance and the donor.</summary>
sealed class DonationWork(
    AlliancePowerBook powers, AllianceResearch research, DonorBook donors, ShopBook shops, AllianceBook alliances, RewardBook rewards,
    StaticDataBook definitions)
{
    /// <param name="factor">The factor of the chosen option.</param>
    public AlliancePowerRow Give(long person, AllianceRow alliance, AlliancePower power, float factor, PushQueue push)
    {
        var row = powers.Edit(alliance.Id, power.Id);
        // Added to the factor, so it raises progress, personal rewards and experience alike.
        if (row.IsFavorite) factor += definitions.Data.allianceDivinePowerFavoriteRewardsBonus;
        int goal = research.Goal(alliance, power);
        // Based on the level's first cost, whichever resource was paid, so progress depends on the
        // factor alone.
        long earned = DonationRules.Earned(factor, power.LevelAfter(row.Level)!.donationCosts[0].amount);
        // Progress stops at the goal, but score and tokens count in full: with 950 of 1000 and 100
        // earned, the power gets 50 and the donor 100.
        row.Donated = (int)Math.Min(goal, row.Donated + earned);
        donors.Count(person, earned);

        var earnings = definitions.Data.allianceDivinePowerDonationRewards
            .Find(reward => (reward.divinePowerId, reward.divinePowerLevel) == (power.Id, row.Level + 1))!;
        // Paid with the donation that reaches the goal.
        long bonus = row.Donated < goal ? 0 : (long)earnings.allianceRewards.Sum(reward => reward.amount);      // tokens, for all donations together
        shops.AddTokens(alliance, earned + bonus, push);
        if (!alliances.IsBot(person))
            rewards.Give(person, earnings.playerRewards.Select(reward => new Resp.Reward
            {
                category = reward.category,
                type = reward.type,
                amount = DonationRules.Earned(factor, reward.amount),
            }), push);
        alliances.Edit(alliance).Experience += DonationRules.Earned(factor, earnings.allianceExperience);
        return research.Tell(row, person, push);
    }
}
