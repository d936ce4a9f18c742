/*
 * Fills the static data with the rules for constructing buildings. For each kind in BuildingTable,
 * Write adds one entry per level and one set of limits per palace level; then it adds the slots
 * and allowed types of each ring of the city. Level converts the growth formulas of a kind into
 * plain numbers, with the help of Cost, Requirements and Category. Requirements and Rules both
 * express how far a building may be ahead of the palace, so they must be changed together.
 */
using Tarvenor.Rules;
using Tarvenor.Rules.Tables;
using static Tarvenor.Proto.Shared.BuildingType;
using static Tarvenor.Proto.Shared.ResourceName;

namespace Tarvenor.Server.StaticData;

/// <summary>The levels of all buildings, their number per city, and their allowed slots.</summary>
static class BuildingChapter
{
    /// <summary>
    /// Lower levels cost only brick and food, apart from any war scrolls.
    /// </summary>
    const int GOLD_FROM_LEVEL = 5;

    /// <summary>Each palace level requires one of these buildings at the palace's current level, in turn.</summary>
    static readonly Shr.BuildingType[] s_palaceNeeds =
        [BuildingType_STOREHOUSE, BuildingType_FARM, BuildingType_BARRACKS, BuildingType_TREASURY, BuildingType_BRICK_MAKER, BuildingType_HOSPITAL];

    /// <summary>The probability of each rarity in the sanctuary's offers. They add up to 1 at each level.</summary>
    static readonly (Shr.Rarity Rarity, float First, float PerLevel)[] s_ceremonies =
        [
            (Shr.Rarity.Rarity_COMMON, 0.7f, -0.03f),
            (Shr.Rarity.Rarity_UNCOMMON, 0.2f, 0.005f),
            (Shr.Rarity.Rarity_RARE, 0.07f, 0.01f),
            (Shr.Rarity.Rarity_EPIC, 0.025f, 0.01f),
            (Shr.Rarity.Rarity_LEGENDARY, 0.005f, 0.005f),
        ];

    public static void Write(Resp.StaticStartupData data, Pace pace)
    {
        foreach (var kind in BuildingTable.All)
        {
            for (int level = 1; level <= BuildingTable.HIGHEST_LEVEL; level++) data.buildingData.Add(Level(kind, level, pace));
            data.buildRules.Add(Rules(kind));
        }
        // Each value of the enum gets a rule, so CitySlots.Range must have slots for a newly added
        // ring too.
        foreach (var ring in Enum.GetValues<CityRing>()) data.cityAreaBuildRule.Add(Area(ring));
        data.taskQueueLimits.Add(new() { queueType = Shr.TaskQueueType.TaskQueueType_BUILDING_QUEUE, maximum = 2 });
    }

    /// <summary>
    /// Optional parts stay null if the kind does not define them. The highest level is not
    /// upgradeable, and level 1 gives no reward even if the kind defines one. Only the sanctuary
    /// has rarity chances, which start at First on level 1: on level 11, a common one has 0.7 -
    /// 0.03 * 10 = 0.4. That chance stays above zero up to level 24.
    /// </summary>
    static Resp.BuildingData Level(BuildingKind kind, int level, Pace pace) => new()
    {
        buildingType = kind.Type,
        buildingCategory = Category(kind.Ring),
        level = level,
        upgradeable = level < BuildingTable.HIGHEST_LEVEL,
        buildTime = pace.Milliseconds(kind.Seconds.At(level)),
        cost = Cost(kind, level),
        production = [.. kind.Produces.Select(p => new Shr.Production { resourceName = p.Resource, outputPerHour = p.PerHour.At(level) })],
        storeroom = [.. kind.Stores.Select(s => new Shr.Storeroom { resourceName = s.Resource, size = (int)s.Size.At(level) })],
        capacity = kind.Capacity is { } capacity ? new() { capacityType = capacity.Type, capacity = (int)capacity.Amount.At(level) } : null,
        supported = kind.Supports is { } supported ? new() { supportedType = supported.Type, amount = (int)supported.Amount.At(level) } : null,
        bonus = kind.Bonus is { } bonus ? new() { modifierTarget = bonus.Target, value = bonus.PerLevel * level } : null,
        absoluteBonus = kind.AbsoluteBonus is { } absolute ? new() { modifierTarget = absolute.Target, value = absolute.PerLevel * level } : null,
        additional = kind.Words is { } words ? new() { additionalValue = words(level) } : null,
        rarityChance = kind.Type == BuildingType_SANCTUARY
            ? [.. s_ceremonies.Select(c => new Shr.RarityChance { rarity = c.Rarity, chance = c.First + c.PerLevel * (level - 1) })]
            : [],
        reward = level == 1 ? [] : [.. (kind.Rewards?.Invoke(level) ?? []).Select(r => r.ToReward())],
        requirement = [.. Requirements(kind.Type, level)],
        power = (int)new Growth(10, 1.35).At(level),
    };

    static List<Shr.Cost> Cost(BuildingKind kind, int level)
    {
        // One amount serves for brick, food and gold alike.
        int amount = (int)kind.Cost.At(level);
        List<Shr.Cost> cost = [new() { resourceName = ResourceName_BRICK, amount = amount }, new() { resourceName = ResourceName_FOOD, amount = amount }];
        if (level >= GOLD_FROM_LEVEL) cost.Add(new() { resourceName = ResourceName_GOLD, amount = amount });
        // Zero in ScrollsAbove means that the kind never costs scrolls. With a value of 10, level
        // 10 costs none, level 11 one and level 12 two.
        if (kind.ScrollsAbove > 0 && level > kind.ScrollsAbove) cost.Add(Price.In(ResourceName_WAR_SCROLL, level - kind.ScrollsAbove));
        return cost;
    }

    /// <summary>Other buildings may be one level above the palace, so that new players have a choice.</summary>
    static IEnumerable<Shr.BuildingRequirement> Requirements(Shr.BuildingType type, int level)
    {
        if (level == 1) yield break;
        // Palace level 2 needs a storehouse of level 1, level 3 a farm of level 2, and level 8
        // starts over with a storehouse of level 7. These can be reached with the current palace,
        // because other buildings of level 7 need only a palace of level 6. Level 2 of other
        // buildings has no requirement, since every requirement would be for palace level 1.
        if (type == BuildingType_PALACE) yield return new() { buildingType = s_palaceNeeds[(level - 2) % s_palaceNeeds.Length], level = level - 1 };
        else if (level > 2) yield return new() { buildingType = BuildingType_PALACE, level = level - 1 };
    }

    /// <summary>
    /// Has one entry per palace level, in ascending order. Other buildings may reach the palace
    /// level plus one, as in Requirements, and Min keeps the last entry within the table. The
    /// palace is limited only by the highest level, because its own level cannot be its limit.
    /// </summary>
    static Shr.BuildRules Rules(BuildingKind kind) => new()
    {
        buildingType = kind.Type,
        buildRule =
        [
            .. Enumerable.Range(1, BuildingTable.HIGHEST_LEVEL).Select(palace => new Shr.BuildRule
            {
                maxAmount = kind.MostAt(palace),
                maxLevel = kind.Type == BuildingType_PALACE ? BuildingTable.HIGHEST_LEVEL : Math.Min(palace + 1, BuildingTable.HIGHEST_LEVEL),
            }),
        ],
    };

    /// <summary>
    /// The types allowed in a ring come from MayStandIn, whereas the category in Level is decided
    /// by the kind's own ring.
    /// </summary>
    static Shr.CityAreaBuildRule Area(CityRing ring)
    {
        var (first, end) = CitySlots.Range(ring);
        return new()
        {
            startBuildingSlot = first,
            endBuildSlot = end,
            buildingType = [.. BuildingTable.All.Where(k => k.MayStandIn(ring)).Select(k => k.Type)],
        };
    }

    static Shr.BuildingCategory Category(CityRing ring) => ring switch
    {
        CityRing.Inner => Shr.BuildingCategory.BuildingCategory_MANDATORY,
        CityRing.Middle => Shr.BuildingCategory.BuildingCategory_SPECIAL,
        _ => Shr.BuildingCategory.BuildingCategory_STANDARD,
    };
}
