using Tarvenor.Server.Core.Worlds;
using Tarvenor.Server.Services.Alliances;
using Tarvenor.Server.Services.Battles;
using Tarvenor.Server.Services.Bots;
using Tarvenor.Server.Services.Cities;
using Tarvenor.Server.Services.Maps;
using Tarvenor.Server.Services.Marches;
using Tarvenor.Server.StaticData;

namespace Tarvenor.Server.Services.Raids;

/// Sends the troops of bots out, mostly against players who live nearby.
sealed class RaidParty(
    World world, BotRoster bots, MapBook map, CityBook cities, Garrisons garrisons, MarchBook marches, MarchCourse course, ArmyRules rules,
    AllianceBook alliances, StaticDataBook definitions)
{
    const double WEAKEST = 0.6, STRONGEST = 1.1;
    const int FEWEST_TROOPS = 50, LEAST_WARNING = 300;

    /// <param name="type">PLUNDER or ESPIONAGE.</param>
    /// <param name="seconds">How long they are on their way; 0 for the usual time.</param>
    public MarchRow SetOut(long player, Shr.MarchType type, int seconds = 0)
    {
        var city = cities.Get(player);
        var dice = world.Dice();
        var (bot, home) = Neighbour(city.Tile, dice, player);
        var army = type == Shr.MarchType.MarchType_ESPIONAGE ? [] : Troops(bot, Size(player, bot, dice));
        float speed = army.Count == 0 ? (float)definitions.Data.spyMarchSpeed : rules.Speed(bot.Id, leader: null, army.Select(troop => troop.Id));
        return course.SetOut(bot.Id, new()
        {
            Type = type,
            TargetType = Shr.TargetType.TargetType_CITY,
            TargetId = city.Id,
            TargetPlayer = player,
            IsHostile = true,
            Origin = home,
            Target = city.Tile,
            TravelSeconds = seconds > 0 ? seconds : Math.Max(LEAST_WARNING, rules.TravelSeconds(home.DistanceTo(city.Tile), speed)),
            Troops = army,
        });
    }

    /// A small army comes at once and gathers on the farming ground.
    public void Occupy(MapThingRow ground)
    {
        var (bot, home) = Neighbour(ground.Tile, world.Dice());
        course.SetOut(bot.Id, new()
        {
            Type = Shr.MarchType.MarchType_FARM,
            TargetType = Shr.TargetType.TargetType_FARMINGGROUND,
            TargetId = ground.Id,
            TargetName = ground.Resource.ToString()["ResourceName_".Length..],
            TargetLevel = ground.Level,
            Origin = home,
            Target = ground.Tile,
            TravelSeconds = 1,
            Troops = Troops(bot, FEWEST_TROOPS),
        });
    }

    /// One who has no march out, if there is such a neighbour.
    /// <param name="victim">The player whom the march is against; 0 for none. Allies do not take part.</param>
    (Bot Bot, Tile Home) Neighbour(Tile tile, Random dice, long victim = 0)
    {
        Bot[] free = [.. bots.In(MapSector.Of(tile)).Where(bot => marches.Of(bot.Id).Count == 0 && !alliances.AreAllies(victim, bot.Id))];
        if (free.Length == 0) free = [.. bots.All.Where(bot => !alliances.AreAllies(victim, bot.Id))];
        var bot = free[dice.Next(free.Length)];
        return (bot, map.CityOf(bot.Id)!.Value.Tile);
    }

    static List<MarchTroop> Troops(Bot bot, int size) =>
        [.. BotArmies.Army(bot, size).Select(troops => new MarchTroop { Id = troops.Id, Ready = troops.Amount })];

    /// Somewhat weaker or stronger than what defends the city.
    int Size(long player, Bot bot, Random dice)
    {
        double power = garrisons.BookOf(player).Of(player).Troops.Sum(troops => (double)troops.Amount * definitions.Troop(troops.Id).power);
        int powerOfOne = definitions.Troop(BotArmies.Army(bot, 1).First().Id).power;
        return (int)Math.Clamp(power * double.Lerp(WEAKEST, STRONGEST, dice.NextDouble()) / powerOfOne, FEWEST_TROOPS, int.MaxValue);
    }
}
