/*
 * Watches for attacks on the cities of players and sends one bot of the same alliance to help.
 * `Follow` collects the plunder and rally marches that are on their way to a city and passes each
 * new one to `Defend`. `_seen` remembers them between calls, so an attack gets one decision, even
 * if no bot could help at that time.
 */
using Tarvenor.Server.Core.Pushing;
using Tarvenor.Server.Core.Services;
using Tarvenor.Server.Services.Alliances;
using Tarvenor.Server.Services.Maps;
using Tarvenor.Server.Services.Marches;
using static Tarvenor.Proto.Shared.MarchType;
using static Tarvenor.Proto.Shared.TargetType;

namespace Tarvenor.Server.Services.Reinforcements;

/// <summary>Bots that reinforce an ally when an enemy marches against him, if they are near enough to arrive in time.</summary>
sealed class LoyalBots(
    MarchBook marches, BotMarches sender, BotMuster muster, MapBook map, AllianceBook alliances, ReinforcementBook reinforcements)
    : IWorldFollowUp
{
    const int TROOPS_PER_LEVEL = 20;

    readonly HashSet<long> _seen = [];

    public void Follow(PushQueue push)
    {
        var attacks = marches.All.Where(march => march is
            { Stage: MarchStage.OnTheWay, TargetType: TargetType_CITY, Type: MarchType_PLUNDER or MarchType_RALLY_ATTACK }).ToArray();
        // Forgets attacks that are no longer on their way, so that the set does not keep growing.
        _seen.IntersectWith(attacks.Select(attack => attack.Id));
        foreach (var attack in attacks.Where(attack => _seen.Add(attack.Id))) Defend(attack);
    }

    void Defend(MarchRow attack)
    {
        long host = attack.TargetPlayer;
        // The host's present city must still be the target, since help goes to where he is now.
        if (alliances.IsBot(host) || alliances.Of(host) is not { } alliance || map.CityOf(host) is not { } city || city.Id != attack.TargetId) return;
        int room = reinforcements.Room(host);
        // One bot at a time is enough for a host, and one still on its way counts.
        if (room == 0 || reinforcements.To(host).Any(march => alliances.IsBot(march.Owner))) return;
        // A bot of level 10 offers up to 200 troops, or 150 if the host has room for only 150. Its
        // travel time must be shorter than the attack's whole march: against 300 seconds, 299 will
        // do and 300 will not.
        var helpers = alliances.BotsOf(alliance.Id).Where(bot => muster.IsFree(bot) && map.CityOf(bot.Id) != null)
            .Select(bot => (Bot: bot, Troops: muster.March(bot, Math.Min(room, bot.PalaceLevel * TROOPS_PER_LEVEL))))
            .Select(army => (army.Bot, army.Troops, Seconds: sender.SecondsTo(city.Tile, army.Bot, army.Troops)))
            .Where(army => army.Seconds < attack.ArrivalAt - attack.StartAt).ToArray();
        if (helpers.Length == 0) return;
        var (helper, troops, seconds) = helpers.MinBy(army => army.Seconds);
        sender.SetOut(helper, new()
        {
            Type = MarchType_REINFORCEMENT,
            TargetType = TargetType_CITY,
            TargetId = city.Id,
            TargetPlayer = host,
            Target = city.Tile,
            Troops = troops,
        }, seconds);
    }
}
