/*
 * Expands compact tables of sizes, prices and factors into one flat list of item definitions.
 * Resources, speed-ups, boosts and troop packs get their ids composed from the table values,
 * whereas the entries of s_single spell theirs out. All runs these generators once during static
 * initialization and appends the chests, so the tables must be declared above it. Other tables
 * refer to items by these id strings: missions award "ITEM_SPEEDUP_300" and "ITEM_STAMINA_10", for
 * example, so changing a size here also changes an id that is used elsewhere.
 */
using static Tarvenor.Proto.Shared.BoostCategory;
using static Tarvenor.Proto.Shared.EffectType;
using static Tarvenor.Proto.Shared.ItemCategory;
using static Tarvenor.Proto.Shared.ModifierTarget;
using static Tarvenor.Proto.Shared.ResourceName;

namespace Tarvenor.Rules.Tables;

/// <summary>The definitions of all items. The end of an id contains the size: an amount, the seconds of a speed-up, or the hours of a boost.</summary>
public static class ItemTable
{
    /// <summary>
    /// In seconds, the unit of the timed values below.
    /// </summary>
    const int HOUR = 3600;

    /// <summary>The prices in ankhs by size, in ascending order.</summary>
    static readonly (Shr.ResourceName Resource, (int Size, int Ankhs)[] Packs)[] s_resources =
    [
        (ResourceName_GOLD, [(1_000, 5), (10_000, 40), (50_000, 150), (250_000, 600)]),
        (ResourceName_BRICK, [(1_000, 5), (10_000, 40), (50_000, 150), (250_000, 600)]),
        (ResourceName_FOOD, [(1_000, 5), (10_000, 40), (50_000, 150), (250_000, 600)]),
        (ResourceName_ENERGY, [(10, 10), (25, 22), (50, 40), (100, 70)]),
        (ResourceName_STAMINA, [(10, 10), (25, 22), (50, 40), (100, 70)]),
        (ResourceName_WORSHIP, [(100, 10), (500, 40), (2_500, 150), (10_000, 500)]),
        (ResourceName_DAGGERS, [(1, 20), (5, 90), (10, 160), (50, 700)]),
        (ResourceName_WAR_SCROLL, [(1, 5), (10, 45), (50, 200), (200, 700)]),
        (ResourceName_CRAFTING_TOME, [(1, 5), (10, 45), (50, 200), (200, 700)]),
        (ResourceName_ANKHS, [(10, 0), (50, 0), (200, 0), (1_000, 0)]),
    ];

    /// <summary>
    /// The seconds become both the value and the end of the id, so 3 * HOUR yields
    /// "ITEM_SPEEDUP_10800" for 75 ankhs. Missions give out the sizes 60, 300 and 900, which must
    /// therefore remain.
    /// </summary>
    static readonly (int Seconds, int Ankhs)[] s_speedUps =
        [(60, 2), (300, 5), (900, 10), (1800, 18), (HOUR, 30), (3 * HOUR, 75), (8 * HOUR, 170), (24 * HOUR, 450)];

    /// <summary>
    /// The name goes into the id and need not match the target: "TROOP_ATTACK" raises
    /// TROOP_FIELD_DAMAGE, and "ENERGY_RECOVERY" raises ENERGY_RECOVERY_RATE. The boost category
    /// also decides under which item category the boost is listed. Each row results in two items,
    /// one per duration.
    /// </summary>
    static readonly (string Name, Shr.ModifierTarget Target, Shr.BoostCategory Category, float Factor)[] s_boosts =
    [
        ("FOOD_PRODUCTION", ModifierTarget_FOOD_PRODUCTION, BoostCategory_ECONOMY, 0.25f),
        ("BRICK_PRODUCTION", ModifierTarget_BRICK_PRODUCTION, BoostCategory_ECONOMY, 0.25f),
        ("GOLD_PRODUCTION", ModifierTarget_GOLD_PRODUCTION, BoostCategory_ECONOMY, 0.25f),
        ("FIRE_DAMAGE", ModifierTarget_FIRE_DAMAGE, BoostCategory_ELEMENTAL_DAMAGE, 0.2f),
        ("ICE_DAMAGE", ModifierTarget_ICE_DAMAGE, BoostCategory_ELEMENTAL_DAMAGE, 0.2f),
        ("EARTH_DAMAGE", ModifierTarget_EARTH_DAMAGE, BoostCategory_ELEMENTAL_DAMAGE, 0.2f),
        ("FIRE_PROTECTION", ModifierTarget_FIRE_PROTECTION, BoostCategory_ELEMENTAL_PROTECTION, 0.2f),
        ("ICE_PROTECTION", ModifierTarget_ICE_PROTECTION, BoostCategory_ELEMENTAL_PROTECTION, 0.2f),
        ("EARTH_PROTECTION", ModifierTarget_EARTH_PROTECTION, BoostCategory_ELEMENTAL_PROTECTION, 0.2f),
        ("ARMY_SPEED", ModifierTarget_ARMY_SPEED, BoostCategory_MARCH, 0.25f),
        ("MARCH_SIZE", ModifierTarget_MARCH_SIZE, BoostCategory_MARCH, 0.2f),
        ("LOOT_CAPACITY", ModifierTarget_LOOT_CAPACITY, BoostCategory_MARCH, 0.25f),
        ("ENERGY_RECOVERY", ModifierTarget_ENERGY_RECOVERY_RATE, BoostCategory_REGENERATION, 0.5f),
        ("STAMINA_RECOVERY", ModifierTarget_STAMINA_RECOVERY_RATE, BoostCategory_REGENERATION, 0.5f),
        ("CONSTRUCTION_SPEED", ModifierTarget_CONSTRUCTION_SPEED, BoostCategory_TIME, 0.2f),
        ("RESEARCH_SPEED", ModifierTarget_RESEARCH_SPEED, BoostCategory_TIME, 0.2f),
        ("TRAIN_SPEED", ModifierTarget_TRAIN_SPEED, BoostCategory_TIME, 0.2f),
        ("TROOP_ATTACK", ModifierTarget_TROOP_FIELD_DAMAGE, BoostCategory_WAR, 0.2f),
        ("TROOP_DEFENSE", ModifierTarget_TROOP_DEFENSE, BoostCategory_WAR, 0.2f),
    ];

    /// <summary>
    /// Nothing checks the number in an id against the value, so both must be edited together. Their
    /// units often differ: "ITEM_BUILDER_24" names hours but has the value 24 * 3600 = 86400
    /// seconds, and "ITEM_MARCH_SPEEDUP_25" names a percentage but has the value 0.25. Items with
    /// EffectType_INVALID, such as the keys, have no effect of their own. A price of 0 keeps an
    /// item such as the crafting plan out of the shop.
    /// </summary>
    static readonly (string Id, Shr.ItemCategory Category, Shr.EffectType Effect, double Value, int Ankhs)[] s_single =
    [
        ("ITEM_SPEEDUP_FREE", ItemCategory_SPEEDUP, EffectType_FREE_SPEED_UP, 0, 0),
        ("ITEM_BUILDER_24", ItemCategory_SPECIAL, EffectType_ADD_BUILDING_QUEUE, 24 * HOUR, 100),
        ("ITEM_BUILDER_168", ItemCategory_SPECIAL, EffectType_ADD_BUILDING_QUEUE, 168 * HOUR, 500),
        ("ITEM_EXTRA_MARCH_24", ItemCategory_SPECIAL, EffectType_ADD_EXTRA_MARCH, 24 * HOUR, 100),
        ("ITEM_EXTRA_MARCH_168", ItemCategory_SPECIAL, EffectType_ADD_EXTRA_MARCH, 168 * HOUR, 500),
        ("ITEM_SPECIAL_NICKNAME", ItemCategory_SPECIAL, EffectType_CHANGE_NICKNAME, 1, 200),
        ("ITEM_SPECIAL_AVATAR", ItemCategory_SPECIAL, EffectType_CHANGE_AVATAR, 1, 100),
        ("ITEM_SPECIAL_TELEPORT", ItemCategory_SPECIAL, EffectType_UNLIMITED_TELEPORT, 1, 300),
        ("ITEM_SPECIAL_ALLIANCE_TELEPORT", ItemCategory_SPECIAL, EffectType_ALLIANCE_TELEPORT, 1, 200),
        ("ITEM_SPECIAL_RESHUFFLECEREMONIES", ItemCategory_SPECIAL, EffectType_RESHUFFLE_CEREMONIES, 1, 20),
        ("ITEM_SPECIAL_CRAFTING_PLAN", ItemCategory_SPECIAL, EffectType_UNLOCK_CRAFTING_PLAN, 1, 0),
        ("ITEM_GUARDIAN_RESURRECT", ItemCategory_SPECIAL, EffectType_GUARDIAN_INSTANT_RESURRECT, 1, 150),
        ("ITEM_SHIELD_8", ItemCategory_WAR, EffectType_ACTIVATE_SHIELD, 8 * HOUR, 100),
        ("ITEM_SHIELD_24", ItemCategory_WAR, EffectType_ACTIVATE_SHIELD, 24 * HOUR, 250),
        ("ITEM_SHIELD_72", ItemCategory_WAR, EffectType_ACTIVATE_SHIELD, 72 * HOUR, 600),
        ("ITEM_MARCH_SPEEDUP_25", ItemCategory_WAR, EffectType_RELATIVE_SPEED_UP, 0.25, 30),
        ("ITEM_MARCH_SPEEDUP_50", ItemCategory_WAR, EffectType_RELATIVE_SPEED_UP, 0.5, 50),
        ("ITEM_GUARDIAN_XP_100", ItemCategory_SPECIAL, EffectType_XP, 100, 10),
        ("ITEM_GUARDIAN_XP_1000", ItemCategory_SPECIAL, EffectType_XP, 1_000, 80),
        ("ITEM_GUARDIAN_XP_10000", ItemCategory_SPECIAL, EffectType_XP, 10_000, 600),
        ("ITEM_GUARDIAN_XP_50000", ItemCategory_SPECIAL, EffectType_XP, 50_000, 2_500),
        ("ITEM_VIP_POINTS_100", ItemCategory_VIP, EffectType_ADD_VIP_POINTS, 100, 50),
        ("ITEM_VIP_POINTS_500", ItemCategory_VIP, EffectType_ADD_VIP_POINTS, 500, 225),
        ("ITEM_VIP_POINTS_1000", ItemCategory_VIP, EffectType_ADD_VIP_POINTS, 1_000, 400),
        ("ITEM_VIP_POINTS_5000", ItemCategory_VIP, EffectType_ADD_VIP_POINTS, 5_000, 1_800),
        ("ITEM_VIP_TIME_24", ItemCategory_VIP, EffectType_ACTIVATE_VIP_MODE, 24 * HOUR, 50),
        ("ITEM_VIP_TIME_168", ItemCategory_VIP, EffectType_ACTIVATE_VIP_MODE, 168 * HOUR, 250),
        ("ITEM_VIP_TIME_720", ItemCategory_VIP, EffectType_ACTIVATE_VIP_MODE, 720 * HOUR, 800),
        ("ITEM_KEY_BRONZE", ItemCategory_KEY, EffectType_INVALID, 0, 30),
        ("ITEM_KEY_SILVER", ItemCategory_KEY, EffectType_INVALID, 0, 80),
        ("ITEM_KEY_GOLDEN", ItemCategory_KEY, EffectType_INVALID, 0, 200),
        ("ITEM_ALLIANCE_TOKEN", ItemCategory_OTHER, EffectType_INVALID, 0, 0),
        ("ITEM_ALLIANCE_XP", ItemCategory_OTHER, EffectType_INVALID, 0, 0),
    ];

    /// <summary>
    /// The spreads are evaluated immediately, so the queries run once and later reads return the
    /// finished list. ChestTable is initialized before this property is assigned; if its
    /// initializer read All, it would get null.
    /// </summary>
    public static IReadOnlyList<ItemKind> All { get; } = [.. Resources(), .. SpeedUps(), .. Boosts(), .. Single(), .. Troops(), .. ChestTable.All];

    /// <summary>
    /// Four packs for each resource. The enum's prefix is cut off for the id: ResourceName_GOLD
    /// with size 1_000 becomes "ITEM_GOLD_1000", because the digit separator exists only in the
    /// source.
    /// </summary>
    static IEnumerable<ItemKind> Resources() =>
        from r in s_resources
        from p in r.Packs
        let name = r.Resource.ToString()
        select new ItemKind($"ITEM_{name["ResourceName_".Length..]}_{p.Size}", ItemCategory_RESOURCE, EffectType_ADD_RESOURCE, p.Size, p.Ankhs)
        {
            // The full enum name, including "ResourceName_", unlike in the id.
            Parameter = name,
        };

    static IEnumerable<ItemKind> SpeedUps() =>
        s_speedUps.Select(s => new ItemKind($"ITEM_SPEEDUP_{s.Seconds}", ItemCategory_SPEEDUP, EffectType_SPEED_UP, s.Seconds, s.Ankhs));

    /// <summary>
    /// Economy, regeneration and time boosts are listed as special items, and the other categories
    /// as war items, which is also where a new category would land. The price depends only on the
    /// duration: 60 ankhs for 8 hours and 150 for 24. Any further duration would cost 150 as well,
    /// unless the condition is extended.
    /// </summary>
    static IEnumerable<ItemKind> Boosts() =>
        from b in s_boosts
        from hours in new[] { 8, 24 }
        let category = b.Category is BoostCategory_ECONOMY or BoostCategory_REGENERATION or BoostCategory_TIME ? ItemCategory_SPECIAL : ItemCategory_WAR
        select new ItemKind($"ITEM_BOOST_{b.Name}_{hours}", category, EffectType_BOOST, b.Factor, hours == 8 ? 60 : 150)
        {
            // The duration is kept in hours here, not in seconds as in the timed items of
            // s_single. The factor is also the item's value, where widening to double turns 0.2f
            // into slightly more than 0.2.
            Modifier = new(b.Target, b.Category, b.Factor, hours),
        };

    static IEnumerable<ItemKind> Single() => s_single.Select(s => new ItemKind(s.Id, s.Category, s.Effect, s.Value, s.Ankhs));

    /// <summary>
    /// Two packs per tier, both of the damager role and not for sale. The parameter is the troop's
    /// name without the "TroopId_" prefix, such as "TROOP_T2_DAMAGER". The tiers are listed
    /// literally, so they do not follow TroopTable.TIERS.
    /// </summary>
    static IEnumerable<ItemKind> Troops() =>
        from tier in new[] { 1, 2, 3, 4 }
        from item in new ItemKind[]
        {
            new($"ITEM_TROOPS_T{tier}_100", ItemCategory_WAR, EffectType_ADD_TROOPS, 100, 0) { Parameter = $"TROOP_T{tier}_DAMAGER" },
            new($"ITEM_FORTIFICATIONS_T{tier}_50", ItemCategory_WAR, EffectType_ADD_FORTIFICATIONS, 50, 0) { Parameter = $"FORTIFICATION_T{tier}_DAMAGER" },
        }
        select item;
}
