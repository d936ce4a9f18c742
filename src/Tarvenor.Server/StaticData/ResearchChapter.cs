using Tarvenor.Rules.Tables;
using static Tarvenor.Proto.Response.DivinePowerType;
using static Tarvenor.Proto.Shared.DivinePowerGroup;
using static Tarvenor.Proto.Shared.ResourceName;

namespace Tarvenor.Server.StaticData;

/// The five trees of research.
static class ResearchChapter
{
    const int LEVELS_BETWEEN_STAGES = 5;

    static readonly Growth s_cost = new(200, 1.45), s_seconds = new(30, 1.5), s_power = new(15, 1.3);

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
            .. PowerTable.Trees[group].SelectMany(k => Stages(k, group, pace)).GroupBy(p => p.TempleLevel).OrderBy(g => g.Key)
                .Select(g => new Resp.TempleTreeEntry { templeLevel = g.Key, divinePowerList = [.. g.Select(p => p.Power)] }),
        ],
    };

    static IEnumerable<(int TempleLevel, Resp.DivinePower Power)> Stages(PowerKind kind, Shr.DivinePowerGroup group, Pace pace)
    {
        string? before = kind.After;
        foreach (var (stage, id) in kind.Ids.Index())
        {
            int unlockedAt = kind.UnlockedAt + stage * LEVELS_BETWEEN_STAGES;
            string? after = before;
            yield return (unlockedAt, new()
            {
                id = id,
                divinePowerGroup = group,
                divinePowerType = kind.Unlocks != null ? DivinePowerType_UNLOCK : kind.IsAbsolute ? DivinePowerType_ABSOLUTE : DivinePowerType_PERCENTAGE,
                appliesTo = kind.Target,
                targetId = kind.Unlocks ?? "",
                maxLevel = kind.Levels,
                levels = [.. Enumerable.Range(1, kind.Levels).Select(level => Level(kind, group, unlockedAt, level, after, pace))],
            });
            before = id;
        }
    }

    static Resp.DivinePowerLevel Level(PowerKind kind, Shr.DivinePowerGroup group, int unlockedAt, int level, string? before, Pace pace)
    {
        int step = unlockedAt + level - 1;
        bool isAlliance = group is DivinePowerGroup_ALLIANCE or DivinePowerGroup_ALLIANCE_BUILDING;
        float value = kind.PerLevel * level;
        return new()
        {
            modifier = kind.Target == 0 ? null : kind.IsAbsolute ? new() { summand = value } : new() { factor = value },
            duration = (int)pace.Seconds(s_seconds.At(step)),
            power = (int)s_power.At(step),
            requirement = level == 1 && before != null ? [new() { id = before, level = 1 }] : [],
            cost = isAlliance ? [Price.In(ResourceName_GOLD, s_cost.At(step) * 20)] : Price.InEach(s_cost.At(step), ResourceName_FOOD, ResourceName_GOLD),
            donationCosts = isAlliance ? [Price.In(ResourceName_GOLD, s_cost.At(step)), Price.In(ResourceName_FOOD, s_cost.At(step)), Price.In(ResourceName_BRICK, s_cost.At(step))] : [],
        };
    }
}
