using Tarvenor.Server.Core.Worlds;
using Tarvenor.Server.Services.Alliances;
using Tarvenor.Server.Services.Battles;
using Tarvenor.Server.Services.Bots;
using Tarvenor.Server.Services.Maps;
using Tarvenor.Server.Services.Marches;
using Tarvenor.Server.Services.Rallies;
using Tarvenor.Server.StaticData;

namespace Tarvenor.Server.Services.AllianceBuildings;

/// <summary>Sends bots to attack a place that others hold. Their strength is similar to that of the defenders.</summary>
sealed class BotRaids(
    World world, BuildingArmies armies, BotCrews bots, MarchBook marches, RallyBook rallies, AllianceBook alliances, StaticDataBook definitions)
{
    const int LEAST_WARNING = 600, FEWEST_TROOPS = 50;

    /// <param name="seconds">The travel time; 0 for the usual one.</param>
    public MarchRow SetOut(Bot bot, MapThingRow place, int seconds = 0)
    {
        double power = armies.Inside(place).Sum(march => march.Troops.Sum(troop => (double)troop.Ready * definitions.Troop(troop.Id).power));
        var troops = BotArmies.MarchAgainst(power, bot, world.Dice(), FEWEST_TROOPS);
        var march = bots.SetOut(bot, place, Shr.MarchType.MarchType_RALLY_ATTACK, troops, seconds > 0 ? seconds : LEAST_WARNING);
        marches.Edit(march).RallyId = rallies.Add(bot.Id, RallyOf(bot, march)).Id;
        return march;
    }

    /// <summary>Sets out at once, alone. The defenders see it among their wars.</summary>
    RallyRow RallyOf(Bot bot, MarchRow march) => new()
    {
        AllianceId = alliances.MemberOf(bot.Id)!.AllianceId,
        MarchId = march.Id,
        StartedAt = world.Now,
        DepartsAt = world.Now,
        Capacity = march.Troops.Sum(troop => (long)troop.Ready),
    };
}
