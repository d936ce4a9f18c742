/*
 * Unfolds five hand-written grids of power kinds into lists of concrete powers with ids, unlock
 * levels and prerequisites. Grow walks through the rows of a grid three times, once per stage, and
 * Stage makes one power from each kind. Prerequisites are written as column numbers and resolved
 * to ids against the row generated just before, which links the stages into one continuous tree.
 * The grids must stay above Trees, whose initializer reads them. MissionTable finds powers by id
 * and relies on prerequisites preceding their dependents.
 */
using System.Globalization;
using static Tarvenor.Proto.Shared.DivinePowerGroup;
using static Tarvenor.Proto.Shared.ModifierTarget;

namespace Tarvenor.Rules.Tables;

/// <summary>The definitions of all research: the trees of the three temples and of the alliance, row by row as displayed.
/// A row has at most four powers. In rows of three or four, clients move a power with several parents or children to column 1.
/// To avoid crossing connectors, branches must be in this column or in rows of two.</summary>
public static class PowerTable
{
    /// <summary>
    /// With three stages starting at tier 2, research unlocks tiers 2 to 4, and the last equals
    /// TroopTable.TIERS. A fourth stage would produce names with "T5" and would need a fourth entry
    /// in each Stages list.
    /// </summary>
    const int STAGES = 3, LEVELS_PER_STAGE = 6, FIRST_UNLOCKED_TIER = 2;

    /// <summary>
    /// The trailing integers are columns in the row above, so reordering a row means renumbering
    /// the needs of the row below it. For the first row, that is the last row: TROOP_ATTACK needs
    /// columns 0 and 1, so "DP_TROOP_ATTACK_2" requires "DP_ELEMENTAL_FORCE_1" and
    /// "DP_RALLY_SIZE_1".
    /// </summary>
    static readonly PowerKind[][] s_war =
    [
        [new("TROOP_ATTACK", ModifierTarget_TROOP_FIELD_DAMAGE, 0.02f, 0, 1), new("TRAIN_SPEED", ModifierTarget_TRAIN_SPEED, 0.03f, 1, 2)],
        [
            new("INFANTRY_ATTACK", ModifierTarget_INFANTRY_DAMAGE, 0.03f, 0),
            new("RANGED_ATTACK", ModifierTarget_RANGED_DAMAGE, 0.03f, 0),
            new("MARCH_SIZE", ModifierTarget_MARCH_SIZE, 0.03f, 1),
            new("STAMINA", ModifierTarget_STAMINA_RECOVERY_RATE, 0.04f, 1),
        ],
        [
            Troop("TROOP_T{0}_DAMAGER", 0),
            Troop("TROOP_T{0}_RANGED", 1),
            new("ARMY_SPEED", ModifierTarget_ARMY_SPEED, 0.02f, 2),
            new("LOOT_CAPACITY", ModifierTarget_LOOT_CAPACITY, 0.04f, 3),
        ],
        [
            new("TRAIN_CAPACITY", ModifierTarget_TRAIN_CAPACITY, 0.05f, 0),
            new("SIEGE_ATTACK", ModifierTarget_SIEGE_ATTACK, 0.03f, 1),
            new("CAVALRY_ATTACK", ModifierTarget_CAVALRY_DAMAGE, 0.03f, 2),
            Troop("TROOP_T{0}_PLUNDERER", 3),
        ],
        [
            new("RISING_DEAD", ModifierTarget_ZOMBISM_RATIO, 0.02f, 0),
            Troop("TROOP_T{0}_SIEGE", 1),
            Troop("TROOP_T{0}_DEFENDER", 2),
            new("MARCH_PRESET", ModifierTarget_MARCH_PRESET, 1, 3) { Levels = 1, IsAbsolute = true },
        ],
        [
            new("ELEMENTAL_FORCE", ModifierTarget_TROOP_ELEMENTAL_FORCE, 0.03f, 0),
            new("RALLY_SIZE", ModifierTarget_RALLY_ATTACK_CAPACITY, 0.05f, 1, 2),
            new("MARCH_AMOUNT", ModifierTarget_MARCH_AMOUNT, 1, 3) { Levels = 1, IsAbsolute = true },
        ],
    ];

    /// <summary>
    /// Reductions of costs are negative, as in HEAL_COST. The stages of SPY_ACCURACY are
    /// increments, while their ids state the running total: 0.4, then 0.8, then 1.0. Its regular
    /// value of 0 is not used, since Stages takes precedence.
    /// </summary>
    static readonly PowerKind[][] s_protection =
    [
        [new("TROOP_DEFENSE", ModifierTarget_TROOP_DEFENSE, 0.02f, 0), new("HOSPITAL", ModifierTarget_INCREASE_HOSPITAL_CAPACITY, 0.05f, 1)],
        [
            new("INFANTRY_DEFENSE", ModifierTarget_INFANTRY_DEFENSE, 0.03f, 0),
            new("FORTIFICATION_SPEED", ModifierTarget_FORTIFICATION_BUILD_TIME, 0.04f, 0),
            new("HEAL_SPEED", ModifierTarget_HEAL_TIME, 0.04f, 1),
            new("SAFE_STOCK", ModifierTarget_STOREHOUSE_SAVE_AMOUNT, 2000, 1) { IsAbsolute = true },
        ],
        [
            new("RANGED_DEFENSE", ModifierTarget_RANGED_DEFENSE, 0.03f, 0),
            Troop("FORTIFICATION_T{0}_DAMAGER", 1),
            new("HEAL_COST", ModifierTarget_HEAL_COSTS, -0.02f, 2),
            new("SAFE_GOLD", ModifierTarget_TREASURY_SAVE_AMOUNT, 2000, 3) { IsAbsolute = true },
        ],
        [
            new("CAVALRY_DEFENSE", ModifierTarget_CAVALRY_DEFENSE, 0.03f, 0),
            new("FORTIFICATION_ATTACK", ModifierTarget_FORTIFICATION_DAMAGE, 0.03f, 1, 2),
            new("SPY_DETECTION", ModifierTarget_SPY_DETECTION, 0.03f, 3),
        ],
        [
            new("REINFORCEMENT", ModifierTarget_REINFORCEMENT_CAPACITY, 0.05f, 0),
            Troop("FORTIFICATION_T{0}_DEFENDER", 1),
            // Clients parse the resulting accuracy from the id.
            new("SPY_ACCURACY", ModifierTarget_SPY_ACCURACY, 0, 2)
            {
                Levels = 1,
                Stages = [("DP_SPY_ACCURACY_40", 0.4f), ("DP_SPY_ACCURACY_80", 0.4f), ("DP_SPY_ACCURACY_100", 0.2f)],
            },
        ],
        [
            new("FORTIFICATION_DEFENSE", ModifierTarget_FORTIFICATION_DEFENSE, 0.03f, 0, 1),
            new("SHIELD_DURATION", ModifierTarget_SHIELD_DURATION, 1800, 1, 2) { IsAbsolute = true },
        ],
    ];

    /// <summary>
    /// Four rows share the six levels of a stage, so the first stage unlocks them at levels 1, 2, 4
    /// and 5.
    /// </summary>
    static readonly PowerKind[][] s_wealth =
    [
        [
            new("FOOD_PRODUCTION", ModifierTarget_FOOD_PRODUCTION, 0.03f, 0),
            new("BRICK_PRODUCTION", ModifierTarget_BRICK_PRODUCTION, 0.03f, 1, 2),
            new("GOLD_PRODUCTION", ModifierTarget_GOLD_PRODUCTION, 0.03f, 3),
        ],
        [new("CONSTRUCTION_SPEED", ModifierTarget_CONSTRUCTION_SPEED, 0.02f, 0, 1), new("RESEARCH_SPEED", ModifierTarget_RESEARCH_SPEED, 0.02f, 1, 2)],
        [
            new("GATHERING_SPEED", ModifierTarget_PLUNDER_SPEED, 0.04f, 0),
            new("CONSTRUCTION_COST", ModifierTarget_CONSTRUCTION_COST, -0.01f, 0),
            new("RESEARCH_COST", ModifierTarget_RESEARCH_COST, -0.01f, 1),
            new("ENERGY", ModifierTarget_ENERGY_RECOVERY_RATE, 0.04f, 1),
        ],
        [
            new("TRADE_LOAD", ModifierTarget_TRADE_CAPACITY, 0.05f, 0),
            new("CRAFT_SPEED", ModifierTarget_CRAFT_SPEED, 0.03f, 1),
            new("TRADE_FEE", ModifierTarget_TRADE_FEE, -0.01f, 2) { IsAbsolute = true },
            new("CEREMONY_FREE_TIME", ModifierTarget_CEREMONY_FREE_SPEED_UP_TIME, 60, 3) { IsAbsolute = true },
        ],
    ];

    /// <summary>
    /// Unlock levels refer to the alliance here. Three rows give 1, 3 and 5 in the first stage,
    /// then 7, 9 and 11.
    /// </summary>
    static readonly PowerKind[][] s_alliance =
    [
        [
            new("ALLIANCE_HELP", ModifierTarget_ALLIANCE_HELP_MAX, 1, 0, 1) { Levels = 3, IsAbsolute = true },
            new("ALLIANCE_PRODUCTION", ModifierTarget_FOOD_PRODUCTION, 0.02f, 2, 3),
        ],
        [
            new("ALLIANCE_BUILD_SPEED", ModifierTarget_CONSTRUCTION_SPEED, 0.02f, 0),
            new("ALLIANCE_RESEARCH_SPEED", ModifierTarget_RESEARCH_SPEED, 0.02f, 0),
            new("ALLIANCE_TRAIN_SPEED", ModifierTarget_TRAIN_SPEED, 0.02f, 1),
            new("ALLIANCE_MARCH_SPEED", ModifierTarget_ARMY_SPEED, 0.02f, 1),
        ],
        [
            new("ALLIANCE_MEMBERS", ModifierTarget_MAX_ALLIANCE_MEMBERS, 2, 0) { IsAbsolute = true },
            new("ALLIANCE_TROOP_DEFENSE", ModifierTarget_TROOP_DEFENSE, 0.02f, 1),
            new("ALLIANCE_TROOP_ATTACK", ModifierTarget_TROOP_FIELD_DAMAGE, 0.02f, 2),
            new("ALLIANCE_RALLY_SIZE", ModifierTarget_RALLY_ATTACK_CAPACITY, 0.05f, 3),
        ],
    ];

    /// <summary>
    /// CITADEL needs the whole last row, so its second stage requires the first stage of all four
    /// AB powers there.
    /// </summary>
    static readonly PowerKind[][] s_allianceBuildings =
    [
        [AllianceBuilding("CITADEL", 0, 1, 2, 3)],
        [AllianceBuilding("FOOD_MILL", 0), AllianceBuilding("CLAY_PIT", 0), AllianceBuilding("GOLD_MINE", 0)],
        [
            new("AB_CONSTRUCTION_SPEED", ModifierTarget_AB_CONSTRUCTION_SPEED, 0.05f, 0),
            new("AB_REPAIR_SPEED", ModifierTarget_AB_REPAIR_SPEED, 0.05f, 1),
            new("AB_GARRISON", ModifierTarget_AB_BUILDING_CAPACITY, 0.05f, 1),
            new("AB_GATHERING_SPEED", ModifierTarget_AB_PLUNDER_SPEED, 0.05f, 2),
        ],
    ];

    /// <summary>The powers of each tree from top to bottom, and from left to right within a row.</summary>
    public static IReadOnlyDictionary<Shr.DivinePowerGroup, IReadOnlyList<Power>> Trees { get; } = new Dictionary<Shr.DivinePowerGroup, IReadOnlyList<Power>>
    {
        [DivinePowerGroup_WARFARE] = Grow(s_war),
        [DivinePowerGroup_PROTECTION] = Grow(s_protection),
        [DivinePowerGroup_WEALTH] = Grow(s_wealth),
        [DivinePowerGroup_ALLIANCE] = Grow(s_alliance),
        [DivinePowerGroup_ALLIANCE_BUILDING] = Grow(s_allianceBuildings),
    };

    static List<Power> Grow(PowerKind[][] rows)
    {
        List<Power> tree = [];
        // Deliberately outlives the stage loop, so that the first row of a stage sees the last row
        // of the previous one.
        Power[] above = [];
        for (int stage = 0; stage < STAGES; stage++)
            foreach (var (index, row) in rows.Index())
            {
                // Spreads the rows over the stage's levels. Multiplying before the integer
                // division matters: row 2 of 4 in the second stage gives 1 + 6 + 2 * 6 / 4 = 10,
                // whereas 2 / 4 would round to 0.
                int unlockedAt = 1 + stage * LEVELS_PER_STAGE + index * LEVELS_PER_STAGE / rows.Length;
                // The new row is complete before it is assigned, so each call of Stage still
                // receives the previous row.
                above = [.. row.Select(kind => Stage(kind, stage, unlockedAt, above))];
                // Appending row by row puts prerequisites first. MissionTable collects them in a
                // single reverse pass, which would miss some in another order.
                tree.AddRange(above);
            }
        return tree;
    }

    static Power Stage(PowerKind kind, int stage, int unlockedAt, Power[] above)
    {
        // Building names have no placeholder and pass through unchanged, so "CITADEL" is the same
        // in each stage.
        string? unlocks = kind.Unlocks == null ? null : string.Format(CultureInfo.InvariantCulture, kind.Unlocks, FIRST_UNLOCKED_TIER + stage);
        // Name and Unlocks are equal for troops, whose tier already makes the id unique:
        // "DP_TROOP_T2_DAMAGER". Buildings differ by their "AB_" prefix and get a stage number
        // instead: "DP_AB_CITADEL_1".
        string usualId = kind.Name == kind.Unlocks ? $"DP_{unlocks}" : $"DP_{kind.Name}_{stage + 1}";
        var (id, perLevel) = kind.Stages?[stage] ?? (usualId, kind.PerLevel);
        // Only the first row of the first stage has nothing above, so its needs are ignored.
        // Elsewhere, a column beyond the previous row throws and makes the whole class fail to
        // initialize.
        return new(id, kind, perLevel, unlocks, unlockedAt, above.Length == 0 ? [] : [.. kind.Needs.Select(column => above[column].Id)]);
    }

    /// <summary>The id contains the unlocked troop: "DP_TROOP_T2_RANGED".</summary>
    static PowerKind Troop(string troop, int needs) => new(troop, ModifierTarget_INVALID, 0, needs) { Levels = 1, Unlocks = troop };

    /// <summary>Each stage unlocks the next level of the building.</summary>
    static PowerKind AllianceBuilding(string building, params int[] needs) =>
        new($"AB_{building}", ModifierTarget_INVALID, 0, needs) { Levels = 1, Unlocks = building };
}
