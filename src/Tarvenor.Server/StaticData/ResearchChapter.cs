/*
 * Turns the power table into the five research trees for clients, one for each power group. Write
 * fills the tree fields. Tree makes one row for each unlock level, Definition one entry for each
 * power, and Level the time, price and effect of each level. All groups share the same curves, but
 * alliance powers are paid for differently from temple powers.
 */
using Tarvenor.Rules.Tables;
using static Tarvenor.Proto.Response.DivinePowerType;
using static Tarvenor.Proto.Shared.DivinePowerGroup;
using static Tarvenor.Proto.Shared.ResourceName;

namespace Tarvenor.Server.StaticData;

/// <summary>The five research trees.</summary>
static class ResearchChapter
{
    /// <summary>From this temple level on, powers also cost worship. Cities with such a temple have a sanctuary.</summary>
    const int WORSHIP_FROM_LEVEL = 6;

    static readonly Growth s_cost = new(200, 1.45), s_worship = new(20, 1.45), s_seconds = new(30, 1.5), s_power = new(15, 1.3);

    public static void Write(Resp.StaticStartupData data, Pace pace)
    {
        data.templeOfWarTree = Tree(DivinePowerGroup_WARFARE, pace);
        data.templeOfProtectionTree = Tree(DivinePowerGroup_PROTECTION, pace);
        data.templeOfWealthTree = Tree(DivinePowerGroup_WEALTH, pace);
        data.allianceResearchTree = Tree(DivinePowerGroup_ALLIANCE, pace);
        data.allianceBuildingResearchTree = Tree(DivinePowerGroup_ALLIANCE_BUILDING, pace);
    }

    static Resp.TempleTreeInfo Tree(Shr.DivinePowerGroup group, Pace pace) => new()
    {
        divinePowerGroup = group,
        entries =
        [
            .. PowerTable.Trees[group].GroupBy(power => power.UnlockedAt)
                .Select(row => new Resp.TempleTreeEntry { templeLevel = row.Key, divinePowerList = [.. row.Select(power => Definition(power, group, pace))] }),
        ],
    };

    /// <summary>
    /// An unlock takes precedence over the kind when the type is chosen, and other powers get an
    /// empty targetId. StaticDataCheck compares the targetId with troop ids without their prefix.
    /// </summary>
    static Resp.DivinePower Definition(Power power, Shr.DivinePowerGroup group, Pace pace) => new()
    {
        id = power.Id,
        divinePowerGroup = group,
        divinePowerType = power.Unlocks != null ? DivinePowerType_UNLOCK : power.Kind.IsAbsolute ? DivinePowerType_ABSOLUTE : DivinePowerType_PERCENTAGE,
        appliesTo = power.Kind.Target,
        targetId = power.Unlocks ?? "",
        maxLevel = power.Kind.Levels,
        levels = [.. Enumerable.Range(1, power.Kind.Levels).Select(level => Level(power, group, level, pace))],
    };

    static Resp.DivinePowerLevel Level(Power power, Shr.DivinePowerGroup group, int level, Pace pace)
    {
        // The curves continue from the unlock level: level 3 of a power unlocked at 6 has step 6 +
        // 3 - 1 = 8, like level 1 of one unlocked at 8.
        int step = power.UnlockedAt + level - 1;
        bool isAlliance = group is DivinePowerGroup_ALLIANCE or DivinePowerGroup_ALLIANCE_BUILDING;
        float value = power.PerLevel * level;
        // Only level 1 carries requirements. If the curve gives 500, alliance research costs 10000
        // gold and a donation is 500 of a listed resource.
        return new()
        {
            modifier = power.Kind.Target == 0 ? null : power.Kind.IsAbsolute ? new() { summand = value } : new() { factor = value },
            duration = (int)pace.Seconds(s_seconds.At(step)),
            power = (int)s_power.At(step),
            requirement = level == 1 ? [.. power.After.Select(id => new Resp.DivinePowerRequirement { id = id, level = 1 })] : [],
            cost = isAlliance ? [Price.In(ResourceName_GOLD, s_cost.At(step) * 20)] : TempleCost(power, step),
            donationCosts = isAlliance ? Price.InEach(s_cost.At(step), ResourceName_GOLD, ResourceName_FOOD, ResourceName_BRICK) : [],
        };
    }

    static List<Shr.Cost> TempleCost(Power power, int step)
    {
        var cost = Price.InEach(s_cost.At(step), ResourceName_FOOD, ResourceName_GOLD);
        // The unlock level decides, not the step: a power unlocked at 5 costs no worship even at
        // its level 4, which has step 8.
        if (power.UnlockedAt >= WORSHIP_FROM_LEVEL) cost.Add(Price.In(ResourceName_WORSHIP, s_worship.At(step)));
        return cost;
    }
}
