using Tarvenor.Server.Core.Pushing;
using Tarvenor.Server.Core.Services;
using Tarvenor.Server.Services.Alliances;
using Tarvenor.Server.Services.Battles;
using Tarvenor.Server.Services.Bots;
using Tarvenor.Server.Services.Maps;
using Tarvenor.Server.Services.Marches;

namespace Tarvenor.Server.Services.Reinforcements;

/// When an enemy sets out against a player, a bot of the same alliance sends troops, if one lives near enough to be there in time.
sealed class LoyalBots(
    MarchBook marches, MarchCourse course, ArmyRules rules, MapBook map, AllianceBook alliances, ReinforcementBook reinforcements)
    : IWorldFollowUp
{
    const int TROOPS_PER_LEVEL = 20;

    readonly HashSet<long> _seen = [];

    public void Follow(PushQueue push)
    {
        var attacks = marches.All.Where(march => march is { IsHostile: true, Stage: MarchStage.OnTheWay, Type: not Shr.MarchType.MarchType_ESPIONAGE })
            .ToArray();
        _seen.IntersectWith(attacks.Select(attack => attack.Id));
        foreach (var attack in attacks.Where(attack => _seen.Add(attack.Id))) Defend(attack);
    }

    void Defend(MarchRow attack)
    {
        long host = attack.TargetPlayer;
        if (alliances.IsBot(host) || alliances.Of(host) is not { } alliance || map.CityOf(host) is not { } city || city.Id != attack.TargetId) return;
        int room = reinforcements.Room(host);
        if (room == 0 || reinforcements.To(host).Any(march => alliances.IsBot(march.Owner))) return;
        var helpers = alliances.BotsOf(alliance.Id).Where(bot => marches.Of(bot.Id).Count == 0 && map.CityOf(bot.Id) != null);
        var fastest = helpers.Select(bot => Army(bot, host, city, room)).MinBy(army => army.TravelSeconds);
        if (fastest?.TravelSeconds < attack.ArrivalAt - attack.StartAt) course.SetOut(fastest.Owner, fastest);
    }

    MarchRow Army(Bot bot, long host, (long Id, Tile Tile) city, int room)
    {
        List<MarchTroop> troops =
        [
            .. BotArmies.Army(bot, Math.Min(room, bot.PalaceLevel * TROOPS_PER_LEVEL)).Select(part => new MarchTroop { Id = part.Id, Ready = part.Amount }),
        ];
        var home = map.CityOf(bot.Id)!.Value.Tile;
        return new()
        {
            Owner = bot.Id,
            Type = Shr.MarchType.MarchType_REINFORCEMENT,
            TargetType = Shr.TargetType.TargetType_CITY,
            TargetId = city.Id,
            TargetPlayer = host,
            Origin = home,
            Target = city.Tile,
            TravelSeconds = rules.TravelSeconds(home.DistanceTo(city.Tile), rules.Speed(bot.Id, leader: null, troops.Select(troop => troop.Id))),
            Troops = troops,
        };
    }
}
