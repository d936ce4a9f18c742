using Tarvenor.Rules;
using Tarvenor.Server.Core.Worlds;
using Tarvenor.Server.Services.Accounts;
using Tarvenor.Server.Services.Alliances;
using Tarvenor.Server.Services.Battles;
using Tarvenor.Server.Services.Bots;
using Tarvenor.Server.Services.Cities;
using Tarvenor.Server.Services.Guardians;
using Tarvenor.Server.Services.Maps;
using Tarvenor.Server.Services.Marches;
using Tarvenor.Server.StaticData;

namespace Tarvenor.Server.Services.Raids;

/// <summary>Sends the marches of bots, mostly against players nearby.</summary>
sealed class RaidParty(
    World world, BotRoster bots, MapBook map, CityBook cities, PlayerBook players, Garrisons garrisons, MarchBook marches, BotMarches sender,
    AllianceBook alliances, GuardianBook guardians, StaticDataBook definitions)
{
    const int FEWEST_TROOPS = 20, LEAST_WARNING = 300;

    /// <summary>The protection of infantry in relation to its power.</summary>
    const double PROTECTION_PER_POWER = 5;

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
        var army = isSpy ? [] : BotArmies.MarchAgainst(
            PowerOf(player) - HelpOfGuardian(bot), bot, dice, FEWEST_TROOPS, most: ArmyOf(bot).Sum(troops => troops.Amount));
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
            Troops = BotArmies.March(bot, FEWEST_TROOPS),
        }, seconds: 1);
    }

    /// <summary>Returns the nearest bot whose army is a match for the victim's, and of several the weakest. Bots that have a march come last.</summary>
    /// <param name="victim">The attacked player, whose allies are excluded; 0 for none.</param>
    Bot Neighbour(Tile tile, Random dice, long victim = 0)
    {
        int least = victim == 0 ? 1 : players.Get(victim).PalaceLevel - LEVELS_BELOW;
        double match = victim == 0 ? 0 : PowerOf(victim) * BotArmies.WEAKEST;
        Bot[] all = [.. bots.All.Where(bot => !alliances.AreAllies(victim, bot.Id))];
        dice.Shuffle(all);
        return all.OrderBy(bot => marches.Of(bot.Id).Count > 0)
            .ThenBy(bot => Math.Max(0, least - bot.PalaceLevel)).ThenBy(bot => Math.Max(0, match - PowerOf(ArmyOf(bot))))
            .ThenBy(bot => bot.Sector.DistanceTo(MapSector.Of(tile))).ThenBy(bot => bot.PalaceLevel)
            .SkipWhile(bot => map.CityOf(bot.Id) == null).First();      // `First` with a condition would look for all cities, and so populate every sector
    }

    /// <summary>Returns the troops that the bot has at home, without fortifications.</summary>
    IEnumerable<(Shr.TroopId Id, int Amount)> ArmyOf(Bot bot) =>
        garrisons.BookOf(bot.Id).Of(bot.Id).Troops.Where(troops => !TroopWork.IsFortification(definitions.Troop(troops.Id)));

    /// <summary>Returns the power of the troops that the bot's guardian replaces on a march.</summary>
    double HelpOfGuardian(Bot bot) => garrisons.BookOf(bot.Id).Of(bot.Id).Guardian is { } guardian
        ? GuardianRules.Stats(guardians.KindOf(guardian), guardian.Level).protection / PROTECTION_PER_POWER : 0;

    double PowerOf(long player) => PowerOf(garrisons.BookOf(player).Of(player).Troops);
    double PowerOf(IEnumerable<(Shr.TroopId Id, int Amount)> army) => army.Sum(troops => (double)troops.Amount * definitions.Troop(troops.Id).power);
}
