using Tarvenor.Server.Core.Worlds;
using Tarvenor.Server.Services.Battles;
using Tarvenor.Server.Services.Bots;
using Tarvenor.Server.Services.Maps;
using Tarvenor.Server.Services.Marches;
using Tarvenor.Server.StaticData;

namespace Tarvenor.Server.Services.AllianceBuildings;

/// Sends bots to attack a place that others hold. Their strength is similar to that of the defenders.
sealed class BotRaids(World world, BuildingArmies armies, BotCrews bots, StaticDataBook definitions)
{
    const int LEAST_WARNING = 600, FEWEST_TROOPS = 50;

    /// <param name="seconds">The travel time; 0 for the usual one.</param>
    public MarchRow SetOut(Bot bot, MapThingRow place, int seconds = 0)
    {
        double power = armies.Inside(place).Sum(march => march.Troops.Sum(troop => (double)troop.Ready * definitions.Troop(troop.Id).power));
        var troops = BotArmies.MarchAgainst(power, bot, world.Dice(), FEWEST_TROOPS);
        return bots.SetOut(bot, place, Shr.MarchType.MarchType_RALLY_ATTACK, troops, seconds > 0 ? seconds : LEAST_WARNING);
    }
}
