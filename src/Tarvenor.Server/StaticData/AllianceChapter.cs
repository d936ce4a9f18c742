/*
 * Fills the static data for alliances: the experience for each level, the rewards for joining, the
 * shop, the buildings and the donations for research. Write runs the parts one after another. Shop
 * adds prices to items that are already in the data, and Donations reads the two alliance research
 * trees, so the items and trees must be written before this chapter. The pace affects only the
 * speed at which troops and guardians construct buildings.
 */
using Tarvenor.Rules.Tables;
using static Tarvenor.Proto.Shared.AllianceBuildingType;
using static Tarvenor.Proto.Shared.ItemStoreType;
using static Tarvenor.Proto.Shared.ModifierTarget;
using static Tarvenor.Proto.Shared.ResourceName;

namespace Tarvenor.Server.StaticData;

/// <summary>Levels, shop, buildings and donations of alliances.</summary>
static class AllianceChapter
{
    const int LEVELS = 20, BUILDING_LEVELS = 3;

    /// <summary>
    /// The first is the experience for alliance levels, the second the construction points for
    /// building levels.
    /// </summary>
    static readonly Growth s_experience = new(1000, 1.4), s_work = new(50_000, 3);

    /// <summary>The prices in alliance coins. The alliance restocks the items with tokens.</summary>
    static readonly (string Item, int Coins)[] s_shop =
        [
            ("ITEM_SPEEDUP_3600", 100), ("ITEM_GOLD_10000", 80), ("ITEM_STAMINA_50", 120), ("ITEM_SPECIAL_ALLIANCE_TELEPORT", 500),
            ("ITEM_BOOST_MARCH_SIZE_8", 250), ("ITEM_SHIELD_8", 400),
        ];
    /// <summary>
    /// The number of entries at the start of s_shop that are listed as unlimited. The rest are
    /// supplier items, so the order of s_shop matters: moving an entry across this border changes
    /// its list.
    /// </summary>
    const int UNLIMITED = 3;
    /// <summary>The ratio of the alliance's tokens to the donor's coins for a donation.</summary>
    const int TOKENS_PER_COIN = 20;

    /// <summary>The bonus applies to all members and grows by 2 % with each level.</summary>
    static readonly (Shr.AllianceBuildingType Type, int Size, Shr.ResourceName Resource, Shr.ModifierTarget Bonus)[] s_buildings =
        [
            (AllianceBuildingType_CITADEL, 3, ResourceName_INVALID, ModifierTarget_TROOP_DEFENSE),
            (AllianceBuildingType_FOOD_MILL, 2, ResourceName_FOOD, ModifierTarget_FOOD_PRODUCTION),
            (AllianceBuildingType_CLAY_PIT, 2, ResourceName_BRICK, ModifierTarget_BRICK_PRODUCTION),
            (AllianceBuildingType_GOLD_MINE, 2, ResourceName_GOLD, ModifierTarget_GOLD_PRODUCTION),
        ];

    public static void Write(Resp.StaticStartupData data, Pace pace)
    {
        // Level 1 costs nothing, so the growth is shifted by one: level 2 takes the value at 1,
        // and level 20 the value at 19.
        data.allianceLevelData.AddRange(
            Enumerable.Range(1, LEVELS).Select(l => new Resp.AllianceLevelData { level = l, experienceForLevel = l == 1 ? 0 : s_experience.At(l - 1) }));
        data.allianceJoinRewards.AddRange([Gift.Of(ResourceName_ANKHS, 100).ToReward(), Gift.Of("ITEM_SPECIAL_ALLIANCE_TELEPORT").ToReward()]);
        Shop(data);
        Buildings(data, pace);
        Donations(data);
    }

    static void Shop(Resp.StaticStartupData data)
    {
        data.allianceShop = new()
        {
            minAllianceLevel = 1,
            unlimitedItemIds = [.. s_shop.Take(UNLIMITED).Select(s => s.Item)],
            supplierItemIds = [.. s_shop.Skip(UNLIMITED).Select(s => s.Item)],
        };
        // Each item gets a price in coins for the shop and one in tokens for the supplier. An item
        // for 100 coins costs 100 * 20 = 2000 tokens. First throws if an item id is missing from
        // itemData, so each entry of s_shop must exist there.
        foreach (var (id, coins) in s_shop)
            data.itemData.First(i => i.itemId == id).storeCost.AddRange(
            [
                new() { storeType = ItemStoreType_ALLIANCESHOP, cost = Price.In(ResourceName_ALLIANCE_COIN, coins) },
                new() { storeType = ItemStoreType_ALLIANCESUPPLIER, cost = Price.In(ResourceName_ALLIANCE_TOKEN, coins * TOKENS_PER_COIN) },
            ]);
    }

    /// <summary>Only the citadel has a territory.</summary>
    static void Buildings(Resp.StaticStartupData data, Pace pace)
    {
        foreach (var (type, size, resource, bonus) in s_buildings)
        {
            bool isCitadel = type == AllianceBuildingType_CITADEL;
            // The required power is derived from the enum name: AllianceBuildingType_FOOD_MILL
            // gives DP_AB_FOOD_MILL_1. A new building type therefore needs a power with a matching
            // id. Resource buildings also require a citadel, while the citadel requires no other
            // building.
            data.allianceBuildings.Add(new()
            {
                type = type,
                category = isCitadel
                    ? Shr.AllianceBuildingCategory.AllianceBuildingCategory_CITADEL
                    : Shr.AllianceBuildingCategory.AllianceBuildingCategory_RESOURCES,
                sizeX = size,
                sizeY = size,
                requiredDivinePowerId = $"DP_AB_{type.ToString()["AllianceBuildingType_".Length..]}_1",
                requiredBuildingTypes = isCitadel ? [] : [AllianceBuildingType_CITADEL],
                maxAmountPerCategory = 1,
            });
            // A citadel of level 2 has a territory of 6 + 2 * 2 = 10, a defense bonus of 0.04 for
            // all members and a plunder speed bonus of 0.2 in the territory. A food mill of level
            // 2 has 2,000,000 food and a production bonus of 0.04, but no territory or territory
            // bonus.
            for (int level = 1; level <= BUILDING_LEVELS; level++)
                data.allianceBuildingLevels.Add(new()
                {
                    buildingType = type,
                    level = level,
                    constructionPoints = s_work.At(level),
                    alliancePower = 1000 * level,
                    territorySize = isCitadel ? 6 + 2 * level : 0,
                    resourceName = resource,
                    resourcesTotal = isCitadel ? 0 : 1_000_000 * level,
                    maxTroopCapacity = 10_000 * level,
                    globalModifiers = [new() { target = bonus, values = new() { factor = 0.02f * level } }],
                    territoryModifiers = isCitadel ? [new() { target = ModifierTarget_PLUNDER_SPEED, values = new() { factor = 0.1f * level } }] : [],
                });
        }
        // Points grow linearly with the tier and the pace: tier 3 at a pace of 2 gives 0.01 * 3 *
        // 2 = 0.06 points per second.
        data.allianceBuildingTroopConstructionPoints.AddRange(Enumerable.Range(1, TroopTable.TIERS)
            .Select(t => new Resp.AllianceBuildingTroopConstructionPointsData { troopTier = t, pointsPerSecond = 0.01 * t * pace.Times }));
        // The list has one entry more than HIGHEST_EVOLUTION, and the entry at index i uses the
        // factor i + 1, so the first entry is not zero. At a pace of 1, a guardian of level 5 has
        // 0.1 * 5 * 3 = 1.5 points per second at index 2.
        data.allianceBuildingGuardianConstructionPoints.AddRange(Enumerable.Range(1, GuardianTable.HIGHEST_LEVEL)
            .Select(l => new Resp.AllianceBuildingGuardianConstructionPointsData
            {
                guardianLevel = l,
                pointsPerSecondByEvolution = [.. Enumerable.Range(1, GuardianTable.HIGHEST_EVOLUTION + 1).Select(e => 0.1 * l * e * pace.Times)],
            }));
    }

    static void Donations(Resp.StaticStartupData data)
    {
        data.allianceDivinePowerDonationCooldownTimeIncrement = 600;
        data.allianceDivinePowerDonationCooldownTimeLockThreshold = 7200;
        data.allianceDivinePowerDonationCooldownPerMinuteResetPremiumCost = 0.5f;
        data.allianceDivinePowerDonationOptionsCount = 3;
        data.allianceDivinePowerFavoriteRewardsBonus = 0.2f;
        data.allianceDivinePowerLeaderBoardMinimumScoreForRank = 100;
        // Creates one entry for each level of each power in both trees. The same number serves as
        // experience, coins and tokens: in a row with temple level 4, level 3 of a power earns 10
        // * (4 + 3 - 1) = 60 of each.
        data.allianceDivinePowerDonationRewards.AddRange(
            from tree in new[] { data.allianceResearchTree!, data.allianceBuildingResearchTree! }
            from row in tree.entries
            from power in row.divinePowerList
            from level in Enumerable.Range(1, power.maxLevel)
            let earned = 10 * (row.templeLevel + level - 1)
            select new Resp.AllianceDivinePowerDonationReward
            {
                divinePowerId = power.id,
                divinePowerLevel = level,
                allianceExperience = earned,
                playerRewards = [Gift.Of(ResourceName_ALLIANCE_COIN, earned).ToReward()],
                allianceRewards = [Gift.Of(ResourceName_ALLIANCE_TOKEN, earned).ToReward()],
            });
        // Falls by 10 ankhs per rank, from 100 for rank 1 to 10 for rank 10. With this formula, an
        // eleventh rank would get nothing.
        data.allianceDivinePowerLeaderBoardRankRewards.AddRange(Enumerable.Range(1, 10)
            .Select(rank => new Resp.AllianceDivinePowerDonationLeaderBoardRankRewardsData
            {
                rank = rank,
                rewards = [Gift.Of(ResourceName_ANKHS, 110 - 10 * rank).ToReward()],
            }));
    }
}
