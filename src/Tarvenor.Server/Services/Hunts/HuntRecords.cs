/*
 * Turns a kill into progress for the player. HighestLevelAllowed derives the level limit from one
 * statistic, and CountKill pays and reports a first kill before it raises that statistic. It then
 * keeps the best level per beast type in HuntRow, which HuntGoal reads for missions.
 */
using Tarvenor.Rules.Tables;
using Tarvenor.Server.Core.Pushing;
using Tarvenor.Server.Core.Worlds;
using Tarvenor.Server.Services.Events;
using Tarvenor.Server.Services.Gifts;
using Tarvenor.Server.Services.Maps;
using Tarvenor.Server.Services.Reports;
using Tarvenor.Server.Services.Rewards;
using Tarvenor.Server.Services.Stats;
using static Tarvenor.Proto.Shared.ResourceName;

namespace Tarvenor.Server.Services.Hunts;

/// <summary>Counts kills. The first kill of each level unlocks the next level and has a reward of its own.</summary>
sealed class HuntRecords(World world, StatBook stats, DeedBook deeds, RewardBook rewards, ReportBook reports, GiftBook gifts)
{
    const int ANKHS_PER_LEVEL = 5;

    public int HighestLevelAllowed(long player) => 1 + (int)stats.Value(player, StatNames.HIGHEST_MONSTER_LEVEL_KILLED);

    public void CountKill(long player, MapThingRow beast, PushQueue push)
    {
        // Has to be checked before Reach below raises the limit. With a best level of 3 the limit
        // is 4, so a kill at level 4 pays 5 * 4 = 20 ankhs and a second one pays nothing.
        if (beast.Level >= HighestLevelAllowed(player))
        {
            Resp.Reward[] prize = [Gift.Of(ResourceName_ANKHS, ANKHS_PER_LEVEL * beast.Level).ToReward()];
            rewards.Give(player, prize, push);
            reports.Add(player, HuntDrafts.FirstKill(beast.Level, beast.Tile.ToMessage(), prize), push);
        }
        deeds.KillBeast(player, beast.Level);
        stats.Reach(player, StatNames.HIGHEST_MONSTER_LEVEL_KILLED, beast.Level);
        var table = world.Table<HuntRow>();
        var row = table.Edit(player, beast.Type) ?? table.Add(player, beast.Type, new());
        row.Level = Math.Max(row.Level, beast.Level);
        gifts.ShareKill(player, beast.Type, beast.Level, push);
    }
}
