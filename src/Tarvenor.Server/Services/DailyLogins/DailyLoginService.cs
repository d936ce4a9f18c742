using Tarvenor.Server.Core.Pushing;
using Tarvenor.Server.Core.Services;
using Tarvenor.Server.Core.Worlds;
using Tarvenor.Server.Services.Accounts;
using Tarvenor.Server.Services.Rewards;
using Tarvenor.Server.Services.Vip;
using Tarvenor.Server.StaticData;

namespace Tarvenor.Server.Services.DailyLogins;

/// <summary>The rewards for daily logins, in cycles of seven days, and daily points for VIP players.</summary>
[GameService("dailylogin")]
sealed class DailyLoginService(World world, PlayerBook players, VipBook vip, RewardBook rewards, StaticDataBook definitions) : IPlayerPart
{
    [Method("status")]
    Answer Status(long player) => Message(player, Current(player));

    [Method("claim")]
    Answer Claim(long player, Req.RewardClaimDaily request, PushQueue push)
    {
        var row = Current(player);
        if (row.NextAt > world.Now) throw Refusal.TooEarly();
        if (request.day != row.ClaimedDay + 1) throw Refusal.WrongState();
        world.Table<DailyLoginRow>().Edit(row);
        (row.ClaimedDay, row.NextAt) = (request.day, world.NextMidnight);
        rewards.Give(player, [definitions.Data.dailyLoginRewards[request.day - 1].bracketReward[Bracket(player) - 1]], push);
        vip.Welcome(player, push);
        return Message(player, row);
    }

    /// <summary>Also adds the points of a new day for players with a VIP level.</summary>
    [Method("vipstatus")]
    Answer VipStatus(long player, PushQueue push)
    {
        var row = players.Get(player);
        if (row.NextVipDay <= world.Now && players.VipLevel(row) > 0)
        {
            // A day without a login ends the streak.
            row.VipStreakDay = row.NextVipDay > world.Now - DAY ? row.VipStreakDay + 1 : 1;
            row.NextVipDay = world.NextMidnight;
            var days = definitions.Data.vipLoginStreakRewards!.rewardsByDay;
            vip.AddPoints(player, (int)days[Math.Min(row.VipStreakDay, days.Count) - 1].amount, push);
        }
        return new Resp.DailyLogin { vipReward = true, bracket = 1, claimedDay = row.VipStreakDay, nextRewardClaimableAt = row.NextVipDay };
    }

    public void Begin(long player) => world.Table<DailyLoginRow>().Add(player, "", new() { NextAt = world.NextMidnight - DAY });

    public void Tell(long player, Resp.DynamicStartupData state)
    {
        state.nextDailyRewardClaimableAt = Current(player).NextAt;
        state.nextVipDailyRewardClaimableAt = players.Get(player).NextVipDay;
    }

    /// <summary>A new cycle begins on the day after the last reward. The reward of a missed day can still be claimed on the next one.</summary>
    DailyLoginRow Current(long player)
    {
        var row = world.Table<DailyLoginRow>().Get(player)!;
        if (row.NextAt > world.Now) return row;
        long today = world.NextMidnight - DAY;
        if (row.NextAt < today) world.Table<DailyLoginRow>().Edit(row).NextAt = today;
        if (row.ClaimedDay == definitions.Data.dailyLoginRewards.Count) world.Table<DailyLoginRow>().Edit(row).ClaimedDay = 0;
        return row;
    }

    Resp.DailyLogin Message(long player, DailyLoginRow row) =>
        new() { bracket = Bracket(player), claimedDay = row.ClaimedDay, nextRewardClaimableAt = row.NextAt };

    int Bracket(long player) => Brackets.Of(players.Get(player).PalaceLevel);
}
