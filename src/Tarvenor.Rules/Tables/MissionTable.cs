using static Tarvenor.Proto.Response.MissionType;
using static Tarvenor.Proto.Shared.BuildingType;
using static Tarvenor.Proto.Shared.ResourceName;

namespace Tarvenor.Rules.Tables;

/// <summary>The definitions of all missions. A mission becomes available when the previous one in its chain has been claimed.</summary>
public static class MissionTable
{
    public const string BUILD_PREFIX = "BuildingType_";
    const int STEPS = 10;

    /// <param name="Step">The position in the chain. For a mission to build something, this is the building's level.</param>
    /// <param name="Order">Missions with lower values are shown first.</param>
    public sealed record Mission(Resp.MissionType Type, string Target, int Step, int Amount, int Order, bool IsRecommended, IReadOnlyList<Gift> Rewards)
    {
        /// <summary>Clients parse the number at the end.</summary>
        public string Id => $"MISSION_{Type}_{Target}_{Step}";
        public string Chain => $"{Type}_{Target}";
    }

    /// <summary>The buildings that are required for the next palace level.</summary>
    static readonly Shr.BuildingType[] s_mainRoad =
        [
            BuildingType_PALACE, BuildingType_STOREHOUSE, BuildingType_FARM, BuildingType_BARRACKS, BuildingType_TREASURY,
            BuildingType_BRICK_MAKER, BuildingType_HOSPITAL, BuildingType_RESIDENCE,
        ];

    static readonly string[] s_trained =
        ["TROOP_T1_DAMAGER", "TROOP_T1_RANGED", "TROOP_T1_DEFENDER", "TROOP_T1_PLUNDERER", "TROOP_T1_SIEGE", "FORTIFICATION_T1_DAMAGER"];

    static readonly string[] s_researched =
    [
        "DP_TROOP_ATTACK_1", "DP_TRAIN_SPEED_1", "DP_INFANTRY_ATTACK_1", "DP_TROOP_T2_DAMAGER",
        "DP_TROOP_T3_DAMAGER", "DP_TROOP_T4_DAMAGER", "DP_MARCH_AMOUNT_1",
        "DP_TROOP_DEFENSE_1", "DP_HOSPITAL_1", "DP_FOOD_PRODUCTION_1", "DP_BRICK_PRODUCTION_1", "DP_GOLD_PRODUCTION_1", "DP_CONSTRUCTION_SPEED_1",
    ];

    static readonly Growth s_pay = new(300, 1.4);

    public static IReadOnlyList<Mission> All { get; } = [.. Buildings(), .. Training(), .. Research(), .. Hunts()];

    static IEnumerable<Mission> Buildings() =>
        from kind in BuildingTable.All
        let index = Math.Max(0, Array.IndexOf(s_mainRoad, kind.Type))
        let isMain = s_mainRoad.Contains(kind.Type)
        from level in Enumerable.Range(1, BuildingTable.HIGHEST_LEVEL)
        where level > 1 || kind.Ring != CityRing.Inner
        select new Mission(BUILD, kind.Type.ToString()[BUILD_PREFIX.Length..], level, 0,
            level * 100 + (isMain ? index : 50 + (int)kind.Type), isMain, BuildingPay(kind, level));

    static Gift[] BuildingPay(BuildingKind kind, int level)
    {
        Gift[] pay = [Gift.Of(ResourceName_BRICK, s_pay.At(level)), Gift.Of(ResourceName_FOOD, s_pay.At(level))];
        return kind.Type == BuildingType_PALACE ? [.. pay, Gift.Of(ResourceName_ANKHS, 10 * level), Gift.Of("ITEM_SPEEDUP_900", level)] : pay;
    }

    static IEnumerable<Mission> Training() =>
        from troop in s_trained
        from step in Enumerable.Range(1, STEPS)
        select new Mission(TRAIN, troop, step, 10 * step * step, step * 200 + 90, step == 1,
            [Gift.Of(ResourceName_GOLD, s_pay.At(step)), Gift.Of("ITEM_SPEEDUP_300", step)]);

    /// <summary>Powers that others depend on are missions, too, but only with one level. Without them, later ones could not be researched.</summary>
    static IEnumerable<Mission> Research()
    {
        Power[] powers = [.. PowerTable.Trees.Values.SelectMany(tree => tree)];
        HashSet<string> needed = [.. s_researched];
        foreach (var power in powers.Reverse().Where(power => needed.Contains(power.Id))) needed.UnionWith(power.After);
        return
            from power in powers
            where needed.Contains(power.Id)
            from level in Enumerable.Range(1, s_researched.Contains(power.Id) ? power.Kind.Levels : 1)
            let step = power.UnlockedAt + level - 1
            select new Mission(RESEARCH, power.Id, level, 0, step * 200 + 92, level == 1,
                [Gift.Of(ResourceName_GOLD, s_pay.At(step)), Gift.Of("ITEM_SPEEDUP_60", step)]);
    }

    static IEnumerable<Mission> Hunts() =>
        from beast in GuardianTable.All.Where(g => !g.IsPremium)
        from level in Enumerable.Range(1, STEPS)
        select new Mission(HUNT, beast.Id, level, 1, level * 200 + 95, level == 1,
            [Gift.Of(beast.Material, level), Gift.Of(ResourceName_WAR_SCROLL, level), Gift.Of("ITEM_STAMINA_10", level)]);
}
