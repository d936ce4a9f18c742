/*
 * Lets bots send food to allied players who are connected. Follow plans a delayed job for such a
 * player, and Send picks a random bot of the alliance and starts the march. Send plans no
 * successor; the next one comes from a later Follow. The march has the type and target that
 * TradeMission handles, so it is delivered like a player's trade.
 */
using Tarvenor.Rules.Tables;
using Tarvenor.Server.Core.Doors;
using Tarvenor.Server.Core.Pushing;
using Tarvenor.Server.Core.Services;
using Tarvenor.Server.Core.Worlds;
using Tarvenor.Server.Services.Alliances;
using Tarvenor.Server.Services.Battles;
using Tarvenor.Server.Services.Bots;
using Tarvenor.Server.Services.Maps;
using Tarvenor.Server.Services.Marches;
using Tarvenor.Server.StaticData;
using static Tarvenor.Proto.Shared.ResourceName;

namespace Tarvenor.Server.Services.Trades;

/// <summary>Bots that occasionally send food to a player of their alliance who is online.</summary>
sealed class TradingBots(
    World world, Sessions sessions, AllianceBook alliances, MapBook map, BotMarches marches, StaticDataBook definitions)
    : IFollowUp
{
    const string JOB = "bot_trade";
    /// <summary>
    /// The divisor of the bot's food: a stock of 5000 gives a gift of 500.
    /// </summary>
    const int SHARE_OF_STOCK = 10;

    public int Rank => 20;

    /// <summary>Runs after each change of the player's state, so that no jobs are needed for players who are offline.</summary>
    public void Follow(long player, PushQueue push)
    {
        if (sessions.ConnectionOf(player) != null && alliances.MemberOf(player) != null) world.PlanOnce((HOUR, 3 * HOUR), JOB, player, "");
    }

    [Job(JOB)]
    void Send(JobRow job, PushQueue push)
    {
        // The conditions of Follow are checked again, because the player may have disconnected or
        // left the alliance during the delay. The job then ends without a gift.
        if (sessions.ConnectionOf(job.Player) == null || alliances.Of(job.Player) is not { } alliance || map.CityOf(job.Player) is not { } city) return;
        Bot[] allies = [.. alliances.BotsOf(alliance.Id).Where(bot => map.CityOf(bot.Id) != null)];
        // Without this return, the random pick below would index an empty array.
        if (allies.Length == 0) return;
        var sender = allies[world.Dice().Next(allies.Length)];
        var gift = Gift.Of(ResourceName_FOOD, BotArmies.Goods(sender)[ResourceName_FOOD] / SHARE_OF_STOCK).ToReward();
        // The loot is set directly, so the fee and the marketplace limit of TradeService do not
        // apply to bots.
        marches.SetOut(sender, new()
        {
            Type = Shr.MarchType.MarchType_TRADE,
            TargetType = Shr.TargetType.TargetType_CITY,
            TargetId = city.Id,
            TargetPlayer = job.Player,
            Target = city.Tile,
            Loot = [new(gift.category, gift.type, (long)gift.amount)],
        }, marches.SecondsTo(city.Tile, sender, definitions.Data.tradeMarchSpeed));
    }
}
