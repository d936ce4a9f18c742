using Tarvenor.Rules.Tables;
using Tarvenor.Server.Services.Bots;
using Tarvenor.Server.Services.Guardians;
using static Tarvenor.Proto.Shared.ResourceName;

namespace Tarvenor.Server.Services.Battles;

/// <summary>The undamaged garrisons of bots, derived from their level and id.</summary>
sealed class BotArmies(GuardianBook guardians)
{
    const int LEVELS_PER_TIER = 5, FIRST_LEVEL_WITH_WALLS = 3, FIRST_LEVEL_WITH_GUARDIAN = 4, LEVELS_PER_EVOLUTION = 4;

    /// <summary>Armies and fortifications grow faster than a player's march. At the same palace level, beginners win easily, but from level 17 on the
    /// fortifications hold against an army without siege engines, unless the player has researched much.</summary>
    static readonly Growth s_army = new(50, 1.23), s_fortifications = new(3, 1.42), s_goods = new(1500, 1.35);

    static readonly TroopKind[]
        s_fighters = [.. TroopTable.All.Where(kind => kind.Type == Shr.TroopType.TroopType_MORTAL)],
        s_walls = [.. TroopTable.All.Where(kind => kind.Type == Shr.TroopType.TroopType_FORTIFICATION)];
    static readonly GuardianKind[] s_guardians = [.. GuardianTable.All.Where(kind => !kind.IsPremium)];

    /// <summary>Three kinds of troops, of which one makes up half of the army, and fortifications.</summary>
    public static IEnumerable<(Shr.TroopId Id, int Amount)> Troops(Bot bot)
    {
        foreach (var troops in Army(bot, SizeOf(bot))) yield return troops;
        if (bot.PalaceLevel >= FIRST_LEVEL_WITH_WALLS)
            yield return (s_walls[bot.Id % s_walls.Length].IdOf(Tier(bot)), (int)s_fortifications.At(bot.PalaceLevel));
    }

    /// <summary>Returns the number of troops, without fortifications.</summary>
    public static int SizeOf(Bot bot) => (int)s_army.At(bot.PalaceLevel);

    /// <summary>Returns the kinds of troops that the bot has, without fortifications.</summary>
    public static IEnumerable<(Shr.TroopId Id, int Amount)> Army(Bot bot, int size) =>
        new[] { size - size / 4 * 2, size / 4, size / 4 }.Index().Where(part => part.Item > 0)
            .Select(part => (s_fighters[(bot.Id + part.Index) % s_fighters.Length].IdOf(Tier(bot)), part.Item));

    public static Dictionary<Shr.ResourceName, long> Goods(Bot bot) =>
        new[] { ResourceName_GOLD, ResourceName_BRICK, ResourceName_FOOD }.ToDictionary(
            resource => resource, resource => s_goods.At(bot.PalaceLevel) * (80 + (bot.Id + (int)resource) * 7 % 41) / 100);

    /// <summary>Returns the bot's city guardian, which is not stored. Null for weak bots, and while the guardian is captive.</summary>
    public GuardianRow? Guardian(Bot bot)
    {
        if (bot.PalaceLevel < FIRST_LEVEL_WITH_GUARDIAN || guardians.Of(bot.Id).Count > 0) return null;
        return new()
        {
            Owner = bot.Id,
            Key = s_guardians[bot.Id % s_guardians.Length].Id,
            Level = bot.PalaceLevel,
            Evolution = bot.PalaceLevel / LEVELS_PER_EVOLUTION,
            IsCityGuardian = true,
        };
    }

    public static int Tier(Bot bot) => Math.Min(1 + (bot.PalaceLevel - 1) / LEVELS_PER_TIER, TroopTable.TIERS);
}
