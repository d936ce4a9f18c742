/*
 * Writes one entry for each kind of troop in each tier. The base values come from the kind, and
 * the shared curves of TroopTable scale them by tier. Write sorts the list at the end, which must
 * stay the last step because StaticDataBook.Troop finds a troop by its position.
 */
using Tarvenor.Rules.Tables;
using static Tarvenor.Proto.Shared.ResourceName;

namespace Tarvenor.Server.StaticData;

/// <summary>All kinds of troops and fortifications. Clients look them up by index, so the list must not have gaps.</summary>
static class TroopChapter
{
    public static void Write(Resp.StaticStartupData data, Pace pace)
    {
        foreach (var kind in TroopTable.All)
            for (int tier = 1; tier <= TroopTable.TIERS; tier++) data.troopData.Add(Troop(kind, tier, pace));
        // The loops finish all tiers of one kind before the next, which need not be the order of
        // the ids.
        data.troopData.Sort((a, b) => a.id.CompareTo(b.id));
    }

    static Resp.TroopData Troop(TroopKind kind, int tier, Pace pace)
    {
        // Relative to tier 1, which therefore keeps its base values. The cast prevents
        // whole-number division: powers of 25 and 10 give 2.5, not 2.
        double power = TroopTable.Power.At(tier) / (double)TroopTable.Power.At(1);
        long cost = TroopTable.Cost.At(tier);
        bool isWall = kind.Type == Shr.TroopType.TroopType_FORTIFICATION;
        // Healing takes a quarter of the training time and a third of the amount, rounded down:
        // 100 becomes 33 food. Fortifications have no upkeep, and only they get fortification
        // values.
        return new()
        {
            id = kind.IdOf(tier),
            troopType = kind.Type,
            attribute = kind.Attribute,
            tier = tier,
            power = (int)TroopTable.Power.At(tier),
            productionTime = pace.Milliseconds(TroopTable.Seconds.At(tier)),
            healingTime = pace.Milliseconds(TroopTable.Seconds.At(tier) / 4.0),
            cost = TrainingCost(kind, cost),
            healingCost = [Price.In(ResourceName_FOOD, cost / 3)],
            upkeep = new() { value = isWall ? 0 : 0.1 * tier },
            marchSpeed = kind.Speed,
            loot = kind.Loot * TroopTable.Loads[tier - 1],
            fieldBattleDamage = Scaled(kind.Attack, power),
            siegeBattleDamage = Scaled(kind.Siege, power),
            protection = Scaled(kind.Defense, power),
            strength = Scaled(1, power),
            fortificationDamage = isWall ? Scaled(kind.Siege, power) : 0,
            fortificationDefense = isWall ? Scaled(kind.Defense, power) : 0,
        };
    }

    /// <summary>Undead troops rise from fallen ones. They cannot be trained because they have no cost.</summary>
    static List<Shr.Cost> TrainingCost(TroopKind kind, long amount) => kind.Type switch
    {
        Shr.TroopType.TroopType_IMMORTAL => [],
        Shr.TroopType.TroopType_FORTIFICATION => Price.InEach(amount, ResourceName_BRICK, ResourceName_GOLD),
        _ => Price.InEach(amount, ResourceName_FOOD, ResourceName_GOLD),
    };

    /// <summary>
    /// Math.Round takes halves to the even neighbour: 2.5 becomes 2 and 3.5 becomes 4.
    /// </summary>
    static float Scaled(double value, double power) => (float)Math.Round(value * power);
}
