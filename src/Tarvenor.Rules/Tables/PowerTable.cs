using static Tarvenor.Proto.Shared.DivinePowerGroup;
using static Tarvenor.Proto.Shared.ModifierTarget;

namespace Tarvenor.Rules.Tables;

/// All research: the trees of the three temples and the two of the alliance.
public static class PowerTable
{
    public static IReadOnlyDictionary<Shr.DivinePowerGroup, IReadOnlyList<PowerKind>> Trees { get; } = new Dictionary<Shr.DivinePowerGroup, IReadOnlyList<PowerKind>>
    {
        [DivinePowerGroup_WARFARE] =
        [
            new("TROOP_ATTACK", ModifierTarget_TROOP_FIELD_DAMAGE, 0.02f, 1),
            new("TRAIN_SPEED", ModifierTarget_TRAIN_SPEED, 0.03f, 1),
            new("MARCH_SIZE", ModifierTarget_MARCH_SIZE, 0.03f, 2),
            new("STAMINA", ModifierTarget_STAMINA_RECOVERY_RATE, 0.04f, 2),
            new("ARMY_SPEED", ModifierTarget_ARMY_SPEED, 0.02f, 3),
            new("INFANTRY_ATTACK", ModifierTarget_INFANTRY_DAMAGE, 0.03f, 3),
            new("RANGED_ATTACK", ModifierTarget_RANGED_DAMAGE, 0.03f, 3),
            new("CAVALRY_ATTACK", ModifierTarget_CAVALRY_DAMAGE, 0.03f, 4),
            new("SIEGE_ATTACK", ModifierTarget_SIEGE_ATTACK, 0.03f, 4),
            new("LOOT_CAPACITY", ModifierTarget_LOOT_CAPACITY, 0.04f, 4),
            new("MARCH_PRESET", ModifierTarget_MARCH_PRESET, 1, 4) { Levels = 1, IsAbsolute = true },
            new("TRAIN_CAPACITY", ModifierTarget_TRAIN_CAPACITY, 0.05f, 5),
            new("MARCH_AMOUNT", ModifierTarget_MARCH_AMOUNT, 1, 6) { Levels = 1, IsAbsolute = true },
            new("RALLY_SIZE", ModifierTarget_RALLY_ATTACK_CAPACITY, 0.05f, 7),
            new("ELEMENTAL_FORCE", ModifierTarget_TROOP_ELEMENTAL_FORCE, 0.03f, 8),
            new("RISING_DEAD", ModifierTarget_ZOMBISM_RATIO, 0.02f, 9),
            .. Troops(),
        ],
        [DivinePowerGroup_PROTECTION] =
        [
            new("TROOP_DEFENSE", ModifierTarget_TROOP_DEFENSE, 0.02f, 1),
            new("HOSPITAL", ModifierTarget_INCREASE_HOSPITAL_CAPACITY, 0.05f, 1),
            new("HEAL_SPEED", ModifierTarget_HEAL_TIME, 0.04f, 2),
            new("HEAL_COST", ModifierTarget_HEAL_COSTS, -0.02f, 2),
            new("INFANTRY_DEFENSE", ModifierTarget_INFANTRY_DEFENSE, 0.03f, 3),
            new("RANGED_DEFENSE", ModifierTarget_RANGED_DEFENSE, 0.03f, 3),
            new("CAVALRY_DEFENSE", ModifierTarget_CAVALRY_DEFENSE, 0.03f, 4),
            new("FORTIFICATION_SPEED", ModifierTarget_FORTIFICATION_BUILD_TIME, 0.04f, 4),
            new("FORTIFICATION_ATTACK", ModifierTarget_FORTIFICATION_DAMAGE, 0.03f, 5),
            new("FORTIFICATION_DEFENSE", ModifierTarget_FORTIFICATION_DEFENSE, 0.03f, 5),
            new("SAFE_STOCK", ModifierTarget_STOREHOUSE_SAVE_AMOUNT, 2000, 5) { IsAbsolute = true },
            new("SAFE_GOLD", ModifierTarget_TREASURY_SAVE_AMOUNT, 2000, 6) { IsAbsolute = true },
            new("SPY_DETECTION", ModifierTarget_SPY_DETECTION, 0.03f, 6),
            new("REINFORCEMENT", ModifierTarget_REINFORCEMENT_CAPACITY, 0.05f, 7),
            new("SHIELD_DURATION", ModifierTarget_SHIELD_DURATION, 1800, 8) { IsAbsolute = true },
            .. Spies(),
            .. Walls(),
        ],
        [DivinePowerGroup_WEALTH] =
        [
            new("FOOD_PRODUCTION", ModifierTarget_FOOD_PRODUCTION, 0.03f, 1),
            new("BRICK_PRODUCTION", ModifierTarget_BRICK_PRODUCTION, 0.03f, 1),
            new("GOLD_PRODUCTION", ModifierTarget_GOLD_PRODUCTION, 0.03f, 1),
            new("CONSTRUCTION_SPEED", ModifierTarget_CONSTRUCTION_SPEED, 0.02f, 2),
            new("RESEARCH_SPEED", ModifierTarget_RESEARCH_SPEED, 0.02f, 2),
            new("GATHERING_SPEED", ModifierTarget_PLUNDER_SPEED, 0.04f, 3),
            new("CONSTRUCTION_COST", ModifierTarget_CONSTRUCTION_COST, -0.01f, 4),
            new("RESEARCH_COST", ModifierTarget_RESEARCH_COST, -0.01f, 4),
            new("ENERGY", ModifierTarget_ENERGY_RECOVERY_RATE, 0.04f, 5),
            new("TRADE_LOAD", ModifierTarget_TRADE_CAPACITY, 0.05f, 6),
            new("TRADE_FEE", ModifierTarget_TRADE_FEE, -0.01f, 6) { IsAbsolute = true },
            new("CRAFT_SPEED", ModifierTarget_CRAFT_SPEED, 0.03f, 8),
        ],
        [DivinePowerGroup_ALLIANCE] =
        [
            new("ALLIANCE_HELP", ModifierTarget_ALLIANCE_HELP_MAX, 1, 1) { Levels = 3, IsAbsolute = true },
            new("ALLIANCE_PRODUCTION", ModifierTarget_FOOD_PRODUCTION, 0.02f, 1),
            new("ALLIANCE_BUILD_SPEED", ModifierTarget_CONSTRUCTION_SPEED, 0.02f, 2),
            new("ALLIANCE_RESEARCH_SPEED", ModifierTarget_RESEARCH_SPEED, 0.02f, 2),
            new("ALLIANCE_TRAIN_SPEED", ModifierTarget_TRAIN_SPEED, 0.02f, 3),
            new("ALLIANCE_MARCH_SPEED", ModifierTarget_ARMY_SPEED, 0.02f, 3),
            new("ALLIANCE_MEMBERS", ModifierTarget_MAX_ALLIANCE_MEMBERS, 2, 4) { IsAbsolute = true },
            new("ALLIANCE_RALLY_SIZE", ModifierTarget_RALLY_ATTACK_CAPACITY, 0.05f, 5),
            new("ALLIANCE_TROOP_ATTACK", ModifierTarget_TROOP_FIELD_DAMAGE, 0.02f, 6),
            new("ALLIANCE_TROOP_DEFENSE", ModifierTarget_TROOP_DEFENSE, 0.02f, 6),
        ],
        [DivinePowerGroup_ALLIANCE_BUILDING] =
        [
            // Each stage lets the alliance build the next level.
            new("AB_CITADEL", ModifierTarget_INVALID, 0, 1) { Levels = 1, Unlocks = "CITADEL" },
            new("AB_FOOD_MILL", ModifierTarget_INVALID, 0, 2) { Levels = 1, Unlocks = "FOOD_MILL" },
            new("AB_CLAY_PIT", ModifierTarget_INVALID, 0, 3) { Levels = 1, Unlocks = "CLAY_PIT" },
            new("AB_GOLD_MINE", ModifierTarget_INVALID, 0, 4) { Levels = 1, Unlocks = "GOLD_MINE" },
            new("AB_CONSTRUCTION_SPEED", ModifierTarget_AB_CONSTRUCTION_SPEED, 0.05f, 2),
            new("AB_REPAIR_SPEED", ModifierTarget_AB_REPAIR_SPEED, 0.05f, 3),
            new("AB_GARRISON", ModifierTarget_AB_GARRISON_CAPACITY, 0.05f, 4),
            new("AB_GATHERING_SPEED", ModifierTarget_AB_PLUNDER_SPEED, 0.05f, 5),
        ],
    };

    /// The tiers open at temple levels 4, 9 and 14, one kind after the other.
    static IEnumerable<PowerKind> Troops() =>
        from tier in new[] { 2, 3, 4 }
        from kind in new[] { "DAMAGER", "RANGED", "DEFENDER", "PLUNDERER", "SIEGE" }.Index()
        select Unlock($"TROOP_T{tier}_{kind.Item}", 5 * tier - 6 + kind.Index, tier == 2 ? "DP_TROOP_ATTACK_1" : $"DP_TROOP_T{tier - 1}_{kind.Item}");

    static IEnumerable<PowerKind> Walls() =>
        from tier in new[] { 2, 3, 4 }
        from kind in new[] { "DAMAGER", "DEFENDER" }.Index()
        select Unlock($"FORTIFICATION_T{tier}_{kind.Item}", 5 * tier - 6 + 2 * kind.Index, tier == 2 ? "DP_FORTIFICATION_SPEED_1" : $"DP_FORTIFICATION_T{tier - 1}_{kind.Item}");

    /// Clients read from the id how exact the reports of spies are.
    static IEnumerable<PowerKind> Spies() =>
        new[] { 20, 40, 60, 80, 100 }.Select((percent, i) => new PowerKind($"DP_SPY_ACCURACY_{percent}", ModifierTarget_SPY_ACCURACY, 0.2f, 2 + 3 * i) { Levels = 1, After = i == 0 ? null : $"DP_SPY_ACCURACY_{percent - 20}" });

    static PowerKind Unlock(string troop, int unlockedAt, string after) => new($"DP_{troop}", ModifierTarget_INVALID, 0, unlockedAt) { Levels = 1, Unlocks = troop, After = after };
}
