/*
 * Consoles the owner of a burned city with goods and a report that lists them. CityAttack calls
 * Give after a won attack; a row per player remembers how often and when help last came, and
 * decides whether more is due. The two commands below change that row, so that help can come again
 * sooner.
 */
using Tarvenor.Rules.Tables;
using Tarvenor.Server.Core.Pushing;
using Tarvenor.Server.Core.Services;
using Tarvenor.Server.Core.Worlds;
using Tarvenor.Server.Services.Accounts;
using Tarvenor.Server.Services.Cities;
using Tarvenor.Server.Services.Reports;
using Tarvenor.Server.Services.Rewards;
using static Tarvenor.Proto.Shared.ResourceName;

namespace Tarvenor.Server.Services.Battles;

/// <summary>Neighbours send goods to players whose city was plundered, at most once a day and only for the first few times.</summary>
[DeveloperCommands]
sealed class FireHelp(World world, CityBook cities, RewardBook rewards, ReportBook reports)
{
    const int MOST_TIMES = 5;

    static readonly Growth s_goods = new(1000, 1.35);

    public void Give(long player, PushQueue push)
    {
        // CityAttack passes any defender; one without a player row gets nothing.
        if (world.Table<PlayerRow>().Get(player) is not { } person) return;
        var table = world.Table<FireHelpRow>();
        var row = table.Edit(player) ?? table.Add(player, "", new());
        // The first help needs no waiting, as Times is still 0. Later ones need a full DAY since
        // LastAt, and after the fifth none follows.
        if (row.Times >= MOST_TIMES || row.Times > 0 && world.Now < row.LastAt + DAY) return;

        (row.Times, row.LastAt) = (row.Times + 1, world.Now);
        // The amount grows with the palace level, which counts as at least 1.
        long amount = s_goods.At(Math.Max(1, person.PalaceLevel));
        Resp.Reward[] gifts =
            [Gift.Of(ResourceName_BRICK, amount).ToReward(), Gift.Of(ResourceName_FOOD, amount).ToReward(), Gift.Of("ITEM_SPEEDUP_300", 2).ToReward()];
        rewards.Give(player, gifts, push);
        var place = cities.Get(player).Tile.ToMessage();
        reports.Add(player, OtherDrafts.Reward(Shr.ReportSummary.ReportSummary_SAFETY_NET_REWARD_RECEIVED_CITY_BURNED, place, gifts), push);
    }

    /// <summary>Resets all help that the player has received.</summary>
    [Method("safetynet/rewards/delete")]
    Answer Forget(long player)
    {
        // Without the row, the count starts again at 0 and the next help is due at once.
        if (world.Table<FireHelpRow>().Get(player) is { } row) world.Table<FireHelpRow>().Remove(row);
        return Answer.Ack;
    }

    /// <summary>Resets the waiting time until the next help.</summary>
    [Method("safetynet/rewards/resettime")]
    Answer ResetTime(long player)
    {
        // Times stays as it is, so a player who has used up all help still gets none.
        if (world.Table<FireHelpRow>().Edit(player) is { } row) row.LastAt = 0;
        return Answer.Ack;
    }
}
