using Tarvenor.Server.Core.Worlds;
using Tarvenor.Server.Services.Alliances;
using Tarvenor.Server.Services.Bots;
using Tarvenor.Server.Services.Maps;
using Tarvenor.Server.Services.Marches;
using Tarvenor.Server.Services.Rallies;

namespace Tarvenor.Server.Services.AllianceBuildings;

/// <summary>Sends bots to attack a place that others hold. Their strength is similar to that of the defenders, as far as their troops suffice.</summary>
sealed class BotRaids(
    World world, BuildingArmies armies, BotCrews bots, BotMuster muster, BotMarches sender, MarchBook marches, RallyBook rallies, AllianceBook alliances)
{
    const int LEAST_WARNING = 600;

    /// <param name="seconds">The travel time; 0 for the usual one.</param>
    public MarchRow SetOut(Bot bot, MapThingRow place, int seconds = 0)
    {
        var troops = muster.RaidAgainst(armies.PowerInside(place), bot, world.Dice());
        if (seconds == 0) seconds = Math.Max(LEAST_WARNING, sender.SecondsTo(place.Tile, bot, troops));
        var march = bots.SetOut(bot, place, Shr.MarchType.MarchType_RALLY_ATTACK, troops, seconds);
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
