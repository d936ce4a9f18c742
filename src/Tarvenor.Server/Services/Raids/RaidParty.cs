using Tarvenor.Server.Core.Worlds;
using Tarvenor.Server.Services.Accounts;
using Tarvenor.Server.Services.Alliances;
using Tarvenor.Server.Services.Battles;
using Tarvenor.Server.Services.Bots;
using Tarvenor.Server.Services.Cities;
using Tarvenor.Server.Services.Maps;
using Tarvenor.Server.Services.Marches;
using Tarvenor.Server.StaticData;

namespace Tarvenor.Server.Services.Raids;

/// <summary>Sends the marches of bots, mostly against players nearby.</summary>
sealed class RaidParty(
    World world, BotRoster bots, MapBook map, CityBook cities, PlayerBook players, Garrisons garrisons, BotMarches sender, BotMuster muster,
    AllianceBook alliances, StaticDataBook definitions)
{
    const int LEAST_WARNING = 300;

    /// <summary>The attacker's palace may be this many levels below the player's.</summary>
    const int LEVELS_BELOW = 3;

    /// <param name="type">PLUNDER or ESPIONAGE.</param>
    /// <param name="seconds">The travel time; 0 for the usual one.</param>
    public MarchRow SetOut(long player, Shr.MarchType type, int seconds = 0)
    {
        var city = cities.Get(player);
        var dice = world.Dice();
        var bot = Neighbour(city.Tile, dice, player);
        bool isSpy = type == Shr.MarchType.MarchType_ESPIONAGE;
        var army = isSpy ? [] : muster.RaidAgainst(PowerOf(player), bot, dice);
        int usual = isSpy ? sender.SecondsTo(city.Tile, bot, definitions.Data.spyMarchSpeed) : sender.SecondsTo(city.Tile, bot, army);
        return sender.SetOut(bot, new()
        {
            Type = type,
            TargetType = Shr.TargetType.TargetType_CITY,
            TargetId = city.Id,
            TargetPlayer = player,
            Target = city.Tile,
            Troops = army,
        }, seconds > 0 ? seconds : Math.Max(LEAST_WARNING, usual));
    }

    /// <summary>Places a small army on the farming ground immediately, where it starts to gather.</summary>
    public void Occupy(MapThingRow ground)
    {
        var bot = Neighbour(ground.Tile, world.Dice());
        sender.SetOut(bot, new()
        {
            Type = Shr.MarchType.MarchType_FARM,
            TargetType = Shr.TargetType.TargetType_FARMINGGROUND,
            TargetId = ground.Id,
            TargetName = ground.Resource.ToString()["ResourceName_".Length..],
            TargetLevel = ground.Level,
            Target = ground.Tile,
            Troops = muster.March(bot, BotMuster.FEWEST_TROOPS),
        }, seconds: 1);
    }

    /// <summary>Returns the nearest bot whose army is a match for the victim's, and of several the weakest. Those that are not free come last.</summary>
    /// <param name="victim">The attacked player, whose allies are excluded; 0 for none.</param>
    Bot Neighbour(Tile tile, Random dice, long victim = 0)
    {
        int least = victim == 0 ? 1 : players.Get(victim).PalaceLevel - LEVELS_BELOW;
        double power = victim == 0 ? 0 : PowerOf(victim);
        Bot[] all = [.. bots.All.Where(bot => !alliances.AreAllies(victim, bot.Id))];
        dice.Shuffle(all);
        return all.OrderBy(bot => !muster.IsFree(bot))
            .ThenBy(bot => Math.Max(0, least - bot.PalaceLevel)).ThenBy(bot => muster.Lack(bot, power))
            .ThenBy(bot => bot.Sector.DistanceTo(MapSector.Of(tile))).ThenBy(bot => bot.PalaceLevel)
            .SkipWhile(bot => map.CityOf(bot.Id) == null).First();      // `First` with a condition would look for all cities, and so populate every sector
    }

    double PowerOf(long player) =>
        garrisons.BookOf(player).Of(player).Troops.Sum(troops => (double)troops.Amount * definitions.Troop(troops.Id).power);
}
