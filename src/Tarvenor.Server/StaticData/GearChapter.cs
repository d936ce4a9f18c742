/*
 * Fills the startup data with the guardian level that unlocks each gear slot and with the
 * definitions of the gear. Write walks the slot table and calls Gear for each rarity and tier,
 * which gives 6 × 3 × 4 = 72 definitions. Gear derives most numbers from the product of tier and
 * rarity, and gets its material costs from Materials. Entries are appended, so a second Write on
 * the same data would add them twice.
 */
using static Tarvenor.Proto.Response.GuardianGearCategory;
using static Tarvenor.Proto.Response.GuardianGearSlot;
using static Tarvenor.Proto.Shared.ModifierTarget;
using static Tarvenor.Proto.Shared.ResourceName;

namespace Tarvenor.Server.StaticData;

/// <summary>The gear that the forge can make: six slots, three rarities, four tiers.</summary>
static class GearChapter
{
    /// <summary>
    /// The forge levels needed for crafting follow from 1 + (tier - 1) * 5, so tiers 1 to 4 need
    /// levels 1, 6, 11 and 16.
    /// </summary>
    const int TIERS = 4, FORGE_LEVELS_PER_TIER = 5;

    /// <summary>The first target is improved in every rarity, and determines the icon's tint.</summary>
    static readonly (Resp.GuardianGearSlot Slot, Resp.GuardianGearCategory Category, int GuardianLevel, Shr.ModifierTarget[] Targets)[] s_slots =
    [
        (GuardianGearSlot_TRINKET, GuardianGearCategory_PRODUCTION, 1,
            [ModifierTarget_FOOD_PRODUCTION, ModifierTarget_GOLD_PRODUCTION, ModifierTarget_BRICK_PRODUCTION]),
        (GuardianGearSlot_WEAPON, GuardianGearCategory_BATTLE, 3,
            [ModifierTarget_TROOP_FIELD_DAMAGE, ModifierTarget_TROOP_SIEGE_DAMAGE, ModifierTarget_INFANTRY_DAMAGE]),
        (GuardianGearSlot_ARMOR, GuardianGearCategory_BATTLE, 6,
            [ModifierTarget_TROOP_DEFENSE, ModifierTarget_INFANTRY_DEFENSE, ModifierTarget_CAVALRY_DEFENSE]),
        (GuardianGearSlot_HELMET, GuardianGearCategory_BATTLE, 10,
            [ModifierTarget_FORTIFICATION_DEFENSE, ModifierTarget_RANGED_DEFENSE, ModifierTarget_HOSPITALIZATION_RATIO]),
        (GuardianGearSlot_RING, GuardianGearCategory_MARCH, 15, [ModifierTarget_ARMY_SPEED, ModifierTarget_LOOT_CAPACITY, ModifierTarget_MARCH_SIZE]),
        (GuardianGearSlot_AMULET, GuardianGearCategory_MARCH, 20, [ModifierTarget_MARCH_SIZE, ModifierTarget_TROOP_ELEMENTAL_FORCE, ModifierTarget_ARMY_SPEED]),
    ];
    /// <summary>
    /// The order counts: the position plus one multiplies the worth of the gear and is also the
    /// number of targets it improves. The names become part of the gear ids and must match the
    /// endings of the crafting material names that Materials parses.
    /// </summary>
    static readonly (string Name, Shr.Rarity Rarity)[] s_rarities =
        [("COMMON", Shr.Rarity.Rarity_COMMON), ("EPIC", Shr.Rarity.Rarity_EPIC), ("LEGENDARY", Shr.Rarity.Rarity_LEGENDARY)];

    public static void Write(Resp.StaticStartupData data, Pace pace)
    {
        foreach (var (slot, category, guardianLevel, targets) in s_slots)
        {
            data.guardianGearSlotUnlockLevels.Add(new() { slot = slot, level = guardianLevel });
            for (int rarity = 0; rarity < s_rarities.Length; rarity++)
                for (int tier = 1; tier <= TIERS; tier++) data.guardianGearDefinitions.Add(Gear(slot, category, guardianLevel, targets, rarity, tier, pace));
        }
        data.guardianGearInventoryCap = 60;
    }

    static Resp.GuardianGearDefinition Gear(
        Resp.GuardianGearSlot slot, Resp.GuardianGearCategory category, int guardianLevel, Shr.ModifierTarget[] targets, int rarity, int tier, Pace pace)
    {
        string name = s_rarities[rarity].Name;
        string group = $"GEAR_{slot.ToString()["GuardianGearSlot_".Length..]}_{name}";
        // Ranges from 1 to 12. Legendary gear (index 2) of tier 3 has a worth of 9, so its unlock
        // power is 180, its equip power 450, and each of its three modifiers ranges from 0.09 to
        // 0.18.
        int worth = tier * (rarity + 1);
        double most = 0.02 * worth;
        return new()
        {
            gearId = $"{group}_T{tier}",
            groupId = group,
            gearTier = (Shr.Tier)tier,
            gearRarity = s_rarities[rarity].Rarity,
            gearSlot = slot,
            gearCategory = category,
            unlockPower = 20 * worth,
            equipPower = 50 * worth,
            craftingPlanVisible = true,
            gearVisible = true,
            requiredForgeLevelToCraft = 1 + (tier - 1) * FORGE_LEVELS_PER_TIER,
            requiredGuardianLevelToEquip = Math.Max(guardianLevel, (tier - 1) * 6),
            craftingTime = pace.Seconds(HOUR / 2.0 * worth),
            craftingCosts = [.. Materials(name, 5 * tier), Price.In(ResourceName_CRAFTING_TOME, tier)],
            salvageAmounts = [.. Materials(name, tier)],
            gearModifierRanges =
            [
                .. targets.Take(rarity + 1).Select(t => new Resp.GuardianGearModifierRange { modifierTarget = t, minRange = most / 2, maxRange = most }),
            ],
            requiredMonsterMaterialToBind = 2 * worth,
        };
    }

    /// <summary>
    /// Gives the same amount of each of the three material kinds in one rarity. The enum name is
    /// put together from text, so a rarity without a matching ResourceName makes Enum.Parse throw
    /// while the definitions are built.
    /// </summary>
    static IEnumerable<Shr.Cost> Materials(string rarity, int amount) =>
        new[] { "INGREDIENT", "MYSTICAL", "ORE" }.Select(kind =>
            Price.In(Enum.Parse<Shr.ResourceName>($"ResourceName_CRAFTING_MATERIAL_{kind}_{rarity}"), amount));
}
