using Tarvenor.Server.Core.Pushing;
using Tarvenor.Server.Core.Worlds;
using Tarvenor.Server.Services.Alliances;
using Tarvenor.Server.Services.Bots;
using Tarvenor.Server.Services.Maps;
using Tarvenor.Server.Services.Marches;
using Tarvenor.Server.StaticData;
using static Tarvenor.Proto.Shared.MarchType;
using static Tarvenor.Proto.Shared.TargetType;

namespace Tarvenor.Server.Services.Rallies;

/// <summary>Creates the armies with which bots start and join rallies.</summary>
sealed class BotRallies(
    World world, RallyBook rallies, RallyRules rules, RallyCourse rallyCourse, BotMarches sender, BotMuster muster, AllianceBook alliances, MapBook map,
    StaticDataBook definitions)
{
    /// <summary>The fraction of the waiting time within which bots' armies arrive, at any distance.</summary>
    const double IN_TIME = 0.8;

    /// <summary>Starts a bot's rally against an apostate nearby.</summary>
    /// <param name="player">The member who should be able to join in time.</param>
    /// <returns>Null if no bot is free or there is no dungeon.</returns>
    public RallyRow? Call(int alliance, long player, int delay, PushQueue push)
    {
        var dice = world.Dice();
        foreach (var (bot, home) in FreeBots(alliance, map.CityOf(player)!.Value.Tile).DistinctBy(free => free.Bot.Sector))
        {
            if (FindApostate(bot, home, alliance, delay) is not var (dungeon, apostate)) continue;
            double power = apostate.army!.troops.Sum(troop => (double)troop.amount * definitions.Troop(troop.troopId).power);
            // The leader alone is too weak for most apostates, so that players have a reason to join.
            var troops = muster.MarchAgainst(power, bot, dice, most: rules.Capacity(bot.Id, TargetType_DUNGEON) / 2);
            var march = sender.SetOut(bot, new()
            {
                Type = MarchType_RALLY_ATTACK,
                TargetType = TargetType_DUNGEON,
                TargetId = dungeon.Id,
                TargetChildId = apostate.id,
                Target = dungeon.Tile,
                Troops = troops,
            }, sender.SecondsTo(dungeon.Tile, bot, troops));
            return rallyCourse.Call(march, alliance, delay, push);
        }
        return null;
    }

    /// <summary>Lets a free bot of the alliance join the rally, with an army that leaves room for others.</summary>
    /// <returns>Null if there is no room or no bot is free.</returns>
    public MarchRow? Join(RallyRow rally)
    {
        long seats = rules.MostSupporters(rally.Owner) - rallies.SupportersOf(rally).Count();
        long room = rally.Capacity - rallies.TroopsIn(rally);
        var (city, meeting) = map.CityOf(rally.Owner)!.Value;
        if (seats <= 0 || room / seats < BotMuster.FEWEST_TROOPS || FreeBots(rally.AllianceId, meeting).FirstOrDefault() is not { Bot: { } bot })
            return null;
        var leader = rallies.LeaderOf(rally);
        var troops = muster.March(bot, room / seats);
        return sender.SetOut(bot, new()
        {
            Type = MarchType_RALLY_SUPPORT,
            RallyId = rally.Id,
            TargetType = leader.TargetType,
            TargetId = city,
            TargetPlayer = rally.Owner,
            Target = meeting,
            Troops = troops,
        }, Math.Min(sender.SecondsTo(meeting, bot, troops), (int)((rally.DepartsAt - world.Now) * IN_TIME)));
    }

    /// <summary>Sorted by the distance of their sectors, otherwise random. Skips bots without a city, for which their sector had no room.</summary>
    IEnumerable<(Bot Bot, Tile Home)> FreeBots(int alliance, Tile near)
    {
        Bot[] free = [.. alliances.BotsOf(alliance).Where(muster.IsFree)];
        world.Dice().Shuffle(free);
        foreach (var bot in free.OrderBy(bot => bot.Sector.DistanceTo(MapSector.Of(near))))
            if (map.CityOf(bot.Id) is { Tile: var home }) yield return (bot, home);
    }

    /// <summary>Returns an apostate that the alliance is not attacking yet, in a dungeon that stays open long enough.</summary>
    (MapThingRow Dungeon, Shr.DungeonApostateInfo Apostate)? FindApostate(Bot bot, Tile home, int alliance, int delay)
    {
        var fought = rallies.Of(alliance).Select(rally => rallies.LeaderOf(rally).TargetChildId).ToHashSet();
        var dungeons = map.ThingsIn(bot.Sector.Area).Where(thing => thing.Kind == MapThingKind.Dungeon && thing.ExpiresAt > world.Now + 2 * delay);
        foreach (var dungeon in dungeons.OrderBy(dungeon => dungeon.Tile.DistanceTo(home)))
        {
            if (DungeonRules.Info(dungeon).apostates.Find(apostate => apostate.killedAt == 0 && !fought.Contains(apostate.id)) is { } apostate)
                return (dungeon, apostate);
        }
        return null;
    }
}
