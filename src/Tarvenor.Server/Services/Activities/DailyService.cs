/*
 * Lets a player claim one tier of the daily tasks: it verifies the tier, the earlier claims and
 * the points, records the claim, and then gives the gifts.
 */
using Tarvenor.Server.Core.Pushing;
using Tarvenor.Server.Core.Services;
using Tarvenor.Server.Services.Accounts;
using Tarvenor.Server.Services.Rewards;
using Tarvenor.Server.StaticData;

namespace Tarvenor.Server.Services.Activities;

/// <summary>Gives out the rewards of the daily tasks.</summary>
[GameService("daily")]
sealed class DailyService(ActivityBook activities, PlayerBook players, RewardBook rewards, StaticDataBook definitions)
{
    [Method("player/activity/claim")]
    Answer Claim(long player, Req.Milestone request, PushQueue push)
    {
        var tier = definitions.Data.dailyPlayerActivityMilestones.Find(data => data.milestone == request.index) ?? throw Refusal.UnknownId();
        if (activities.IsClaimed(player, tier.milestone)) throw Refusal.WrongState();
        if (activities.Points(player) < tier.milestoneThreshold) throw Refusal.TooEarly();
        push.Save(player, activities.Claim(player, tier.milestone));
        // The gifts are chosen by an exact match with the palace level stored in the player's row,
        // which PlayerBook.Follow keeps up to date, not by asking the buildings.
        var gifts = tier.milestoneRewards.Find(data => data.palaceLevel == players.Get(player).PalaceLevel)!.rewards;
        rewards.Give(player, gifts, push);
        return new Resp.DailyPlayerActivityRewards { rewards = gifts };
    }
}
