using Tarvenor.Server.Core.Pushing;
using Tarvenor.Server.Core.Worlds;
using Tarvenor.Server.Services.Alliances;
using Tarvenor.Server.Services.Battles;
using Tarvenor.Server.Services.Bots;
using Tarvenor.Server.Services.Maps;
using Tarvenor.Server.Services.Marches;
using Tarvenor.Server.StaticData;
using static Tarvenor.Proto.Shared.MarchType;
using static Tarvenor.Proto.Shared.TargetType;

namespace Tarvenor.Server.Services.Rallies;

/// The armies with which bots start rallies and join them.
sealed class BotRallies(
    World world, RallyBook rallies, RallyRules rules, RallyCourse rallyCourse, MarchBook marches, MarchCourse course, ArmyRules armies, AllianceBook alliances,
    BotRoster bots, MapBook map, StaticDataBook definitions)
{
    /// The leader alone is too weak for most apostates, so it pays to join.
    const double WEAKEST = 0.6, STRONGEST = 1.1;
    const int FEWEST_TROOPS = 20;
    /// The part of the waiting time within which armies arrive, however far they have to go.
    const double IN_TIME = 0.8;

    /// A bot of the alliance calls a rally on an apostate who lives nearby.
    /// <param name="player">The member who should be able to join.</param>
    /// <returns>Null if all bots are busy, or if there is no dungeon.</returns>
    public RallyRow? Call(int alliance, long player, int delay, PushQueue push)
    {
        var dice = world.Dice();
        Bot[] free = [.. FreeBots(alliance)];
        dice.Shuffle(free);
        var neighbourhood = MapSector.Of(map.CityOf(player)!.Value.Tile);
        foreach (var bot in free.DistinctBy(bot => bot.Sector).OrderBy(bot => bot.Sector.DistanceTo(neighbourhood)))
        {
            var home = map.CityOf(bot.Id)!.Value.Tile;
            if (FindApostate(bot, home, alliance, delay) is not var (dungeon, apostate)) continue;
            double power = apostate.army!.troops.Sum(troop => (double)troop.amount * definitions.Troop(troop.troopId).power);
            var troops = Troops(bot, (long)(power * double.Lerp(WEAKEST, STRONGEST, dice.NextDouble()) / PowerOfOne(bot)),
                most: rules.Capacity(bot.Id, TargetType_DUNGEON) / 2);
            var march = course.SetOut(bot.Id, new()
            {
                Type = MarchType_RALLY_ATTACK,
                TargetType = TargetType_DUNGEON,
                TargetId = dungeon.Id,
                TargetChildId = apostate.id,
                Origin = home,
                Target = dungeon.Tile,
                TravelSeconds = TravelSeconds(bot, home, dungeon.Tile, troops),
                Troops = troops,
            });
            return rallyCourse.Call(march, alliance, delay, push);
        }
        return null;
    }

    /// The nearest bot of the alliance who has time joins the rally, and leaves room for others.
    public void Join(RallyRow rally)
    {
        long seats = rules.MostSupporters(rally.Owner) - rallies.SupportersOf(rally).Count();
        long room = rally.Capacity - rallies.TroopsIn(rally);
        var (city, meeting) = map.CityOf(rally.Owner)!.Value;
        var bot = FreeBots(rally.AllianceId).MinBy(bot => map.CityOf(bot.Id)!.Value.Tile.DistanceTo(meeting));
        if (bot == null || seats <= 0 || room / seats < FEWEST_TROOPS) return;

        var home = map.CityOf(bot.Id)!.Value.Tile;
        var leader = rallies.LeaderOf(rally);
        var troops = Troops(bot, BotArmies.Troops(bot).Sum(kind => (long)kind.Amount), most: room / seats);
        course.SetOut(bot.Id, new()
        {
            Type = MarchType_RALLY_SUPPORT,
            RallyId = rally.Id,
            TargetType = leader.TargetType,
            TargetId = city,
            TargetPlayer = rally.Owner,
            IsHostile = leader.IsHostile,
            Origin = home,
            Target = meeting,
            TravelSeconds = Math.Min(TravelSeconds(bot, home, meeting, troops), (int)((rally.DepartsAt - world.Now) * IN_TIME)),
            Troops = troops,
        });
    }

    IEnumerable<Bot> FreeBots(int alliance) =>
        alliances.MembersOf(alliance).Select(member => bots.Find(member.Owner)).OfType<Bot>().Where(bot => marches.Of(bot.Id).Count == 0);

    /// One whom the alliance does not fight yet, in a dungeon that stays open long enough.
    (MapThingRow Dungeon, Shr.DungeonApostateInfo Apostate)? FindApostate(Bot bot, Tile home, int alliance, int delay)
    {
        var fought = rallies.Of(alliance).Select(rally => rallies.LeaderOf(rally).TargetChildId).ToHashSet();
        foreach (var dungeon in map.ThingsIn(bot.Sector.Area).Where(thing => thing.Kind == MapThingKind.Dungeon).OrderBy(dungeon => dungeon.Tile.DistanceTo(home)))
        {
            if (dungeon.ExpiresAt < world.Now + 2 * delay) continue;
            if (DungeonRules.Info(dungeon).apostates.Find(apostate => apostate.killedAt == 0 && !fought.Contains(apostate.id)) is { } apostate)
                return (dungeon, apostate);
        }
        return null;
    }

    static List<MarchTroop> Troops(Bot bot, long size, long most) =>
    [
        .. BotArmies.Army(bot, (int)Math.Max(FEWEST_TROOPS, Math.Min(size, most))).Select(troops => new MarchTroop { Id = troops.Id, Ready = troops.Amount }),
    ];

    int PowerOfOne(Bot bot) => definitions.Troop(BotArmies.Army(bot, 1).First().Id).power;

    int TravelSeconds(Bot bot, Tile from, Tile to, List<MarchTroop> troops) =>
        armies.TravelSeconds(from.DistanceTo(to), armies.Speed(bot.Id, leader: null, troops.Select(troop => troop.Id)));
}
