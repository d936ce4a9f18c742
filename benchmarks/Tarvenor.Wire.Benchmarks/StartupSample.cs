/*
 * Builds the large start-up message that the benchmark reads and writes. Create fills most lists
 * by passing a helper to Make, which calls it with indexes from 0. The helpers derive ids, levels
 * and amounts from that index and take the rest from constants or the shared random sequence.
 * Initializers run in the order written, so moving one that draws random numbers changes the
 * values of those after it.
 */
extern alias ours;
using ours::Tarvenor.Proto.Response;
using ours::Tarvenor.Proto.Shared;
using static Tarvenor.Wire.Benchmarks.Pieces;

namespace Tarvenor.Wire.Benchmarks;

/// <summary>The definitions of a complete game, which clients load once: about 2 MB.</summary>
static class StartupSample
{
    /// <summary>
    /// Sectors fill a grid of 32 by 32, row by row: index 33 gives x 1, y 1 and level 3. Each
    /// sector gets its own copy of the monster list. The loot comes to 6 monsters with 60 levels of
    /// 20 rewards, so 7,200 rewards.
    /// </summary>
    public static StaticStartupData Create() => new()
    {
        maximumMarchCount = 5,
        mapSize = 1024,
        marchSpeedToMapSpeedFactor = 0.013,
        maximumSubjectLength = 64,
        socketServerAddress = "wss://chat.example/socket",
        tutorialData = new(),
        buildingData = [.. Declared<BuildingType>().SelectMany(type => Make(30, i => Building(type, i + 1)))],
        troopData = [.. Declared<TroopId>().Select(Troop)],
        itemData = Make(1000, Item),
        missions = Make(2000, Mission),
        guardianGearDefinitions = Make(2400, Gear),
        guardian = Make(60, Guardian),
        templeOfWarTree = Tree("war"),
        templeOfProtectionTree = Tree("protection"),
        templeOfWealthTree = Tree("wealth"),
        allianceResearchTree = Tree("alliance"),
        allianceBuildingResearchTree = Tree("citadel"),
        mapSectors = Make(1024,
            i => new MapSectorData { terrainType = TerrainType.TerrainType_DESERT, x = i % 32, y = i / 32, level = i % 6, monsterTypes = [.. Monsters] }),
        monsterAttackLootByMonster = Make(Monsters.Length, i => new MonsterAttackLootTableByMonsterType
        {
            monsterType = Monsters[i],
            lootTable = Make(60, level => new MonsterAttackLootTable { monsterLevel = level + 1, materialAmount = [1, 2, 3, 5], loot = Rewards(20) }),
        }),
    };

    /// <summary>
    /// Levels run from 1 to 30, and only the last cannot be upgraded. Time and power grow with the
    /// square of the level, the rest in proportion: level 10 gives a build time of 6,000,000, a
    /// power of 4,000 and a capacity of 500.
    /// </summary>
    static BuildingData Building(BuildingType type, int level) => new()
    {
        buildingType = type,
        buildingCategory = BuildingCategory.BuildingCategory_STANDARD,
        level = level,
        upgradeable = level < 30,
        buildTime = 60_000L * level * level,
        power = 40 * level * level,
        cost = Costs(level, 3),
        reward = Rewards(2),
        requirement = [new() { buildingType = BuildingType.BuildingType_PALACE, level = level }],
        capacity = new() { capacityType = CapacityType.CapacityType_TRAIN, capacity = 50 * level },
        production = [new() { resourceName = ResourceName.ResourceName_GOLD, outputPerHour = 120.5 * level }],
        bonus = new() { modifierTarget = ModifierTarget.ModifierTarget_GOLD_PRODUCTION, value = level / 100f },
    };

    /// <summary>
    /// Troops differ only in their id and the drawn amounts, which level 1 leaves unscaled.
    /// </summary>
    static TroopData Troop(TroopId id) => new()
    {
        id = id,
        troopType = TroopType.TroopType_MORTAL,
        attribute = TroopAttribute.TroopAttribute_DAMAGE,
        productionTime = 30_000,
        marchSpeed = 11.5f,
        tier = 2,
        cost = Costs(1, 3),
        healingCost = Costs(1, 2),
        upkeep = new() { value = 0.25 },
        power = 4,
        loot = 12,
        fieldBattleDamage = 8.5f,
        siegeBattleDamage = 3,
        protection = 6,
        strength = 7,
    };

    /// <summary>
    /// The remainder by 4 varies the number of rewards, so that empty lists occur too: item 4 has
    /// none, item 7 has three.
    /// </summary>
    static ItemData Item(int i) => new()
    {
        itemId = $"item_speedup_training_{i}",
        itemCategory = ItemCategory.ItemCategory_SPEEDUP,
        level = i % 30,
        buyable = true,
        cost = new() { resourceName = ResourceName.ResourceName_ANKHS, amount = 5 * i },
        rewards = Rewards(i % 4),
        effectMetadata = new() { effectType = EffectType.EffectType_SPEED_UP, parameterType = "ResourceName_CURRENT_TRAIN", parameterValue = 3600 },
    };

    /// <summary>
    /// Type and action are the first declared values that are not zero, the same for each mission;
    /// an enum without such a value would throw here.
    /// </summary>
    static MissionData Mission(int i) => new()
    {
        id = $"mission_build_{i}",
        type = Declared<MissionType>().First(),
        action = Declared<MissionAction>().First(),
        order = i,
        target = "TroopId_TROOP_T2_DAMAGER",
        level = i % 30,
        amount = 10 * i,
        recommended = i % 3 == 0,
        rewards = Rewards(3),
    };

    /// <summary>
    /// Integer division puts six neighbours into one set, so gear 13 belongs to set_2. The index
    /// also scales the costs, which makes them zero for gear 0.
    /// </summary>
    static GuardianGearDefinition Gear(int i) => new()
    {
        gearId = $"gear_weapon_of_the_sun_{i}",
        groupId = $"set_{i / 6}",
        gearTier = Tier.Tier_T3,
        gearRarity = Rarity.Rarity_EPIC,
        gearSlot = GuardianGearSlot.GuardianGearSlot_WEAPON,
        gearCategory = GuardianGearCategory.GuardianGearCategory_BATTLE,
        unlockPower = 9000L * i,
        equipPower = 7000L * i,
        craftingPlanVisible = true,
        gearVisible = true,
        craftingTime = 7200,
        craftingCosts = Costs(i, 4),
        salvageAmounts = Costs(i, 3),
        gearModifierRanges = Make(3,
            n => new GuardianGearModifierRange
            {
                modifierTarget = ModifierTarget.ModifierTarget_BRICK_PRODUCTION + n,
                minRange = 0.01 * n,
                maxRange = 0.05 * n,
            }),
    };

    /// <summary>
    /// The names repeat after six guardians, and the appended index keeps the ids unique: index 7
    /// gives MONSTER_HEALER_PHOENIX7.
    /// </summary>
    static GuardianData Guardian(int i) => new()
    {
        guardianId = $"{Monsters[i % Monsters.Length]}{i}",
        materialId = "ResourceName_GOLD",
        costsPerEvolution = [10, 20, 40, 80, 160],
        stats = Make(60, level => new GuardianLevel { power = 1000 * (level + 1) }),
    };

    /// <summary>
    /// Each power requires the one at the same position one temple level lower, so power_war_3_2
    /// requires power_war_2_2. The name keeps the ids of the five trees apart.
    /// </summary>
    static TempleTreeInfo Tree(string name) => new()
    {
        entries = Make(20,
            temple => new TempleTreeEntry
            {
                templeLevel = temple + 1,
                divinePowerList = Make(4, n => Power($"power_{name}_{temple + 1}_{n}", $"power_{name}_{temple}_{n}")),
            }),
    };

    /// <summary>
    /// Level 5 has the factor 0.1, the duration 3,000 and costs scaled by 5, and requires level 5
    /// of the other power.
    /// </summary>
    static DivinePower Power(string id, string requiredId) => new()
    {
        id = id,
        maxLevel = 15,
        appliesTo = ModifierTarget.ModifierTarget_GOLD_PRODUCTION,
        levels = Make(15, i => new DivinePowerLevel
        {
            modifier = new() { factor = (i + 1) / 50f },
            duration = 600 * (i + 1),
            power = 90 * (i + 1),
            cost = Costs(i + 1, 4),
            requirement = [new() { id = requiredId, level = i + 1 }],
        }),
    };
}
