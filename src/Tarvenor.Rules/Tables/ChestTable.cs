/*
 * Defines the chests as items with a list of gifts and a number of picks. `Chest` creates the
 * common form, and `with` then sets what differs, such as the key, the category or the id. The
 * summoning chests are derived from the guardian table, so that table is read while this list is
 * being initialized. Contents name other items by their string ids, which the compiler does not
 * check.
 */
using static Tarvenor.Proto.Shared.EffectType;
using static Tarvenor.Proto.Shared.ItemCategory;
using static Tarvenor.Proto.Shared.ResourceName;

namespace Tarvenor.Rules.Tables;

/// <summary>Items that contain other items or resources.</summary>
public static class ChestTable
{
    /// <summary>
    /// Must stay above `All`, which spreads it into the welcome and bronze chests during
    /// initialization; further down it would still be null there and the class would fail to load.
    /// </summary>
    static readonly Gift[] s_basic = [Gift.Of(ResourceName_GOLD, 1_000), Gift.Of(ResourceName_BRICK, 1_000), Gift.Of(ResourceName_FOOD, 1_000)];

    /// <summary>
    /// The numbered chests grow linearly with n: DAILY_3 holds 1500 gold, 3 speedups and 3 stamina
    /// items. New guardian types get their summoning chest without a change here.
    /// </summary>
    public static IReadOnlyList<ItemKind> All { get; } =
    [
        Chest("WELCOME", [.. s_basic, Gift.Of("ITEM_SPEEDUP_900", 3), Gift.Of("ITEM_BUILDER_24"), Gift.Of("ITEM_KEY_BRONZE")]),
        Chest("RESOURCES", [Gift.Of(ResourceName_GOLD, 10_000), Gift.Of(ResourceName_BRICK, 10_000), Gift.Of(ResourceName_FOOD, 10_000)]),
        Chest("SPEEDUPS", [Gift.Of("ITEM_SPEEDUP_300", 5), Gift.Of("ITEM_SPEEDUP_900", 2), Gift.Of("ITEM_SPEEDUP_3600")]),
        Chest("CRAFTING",
        [
            Gift.Of(ResourceName_CRAFTING_MATERIAL_INGREDIENT_COMMON, 5), Gift.Of(ResourceName_CRAFTING_MATERIAL_MYSTICAL_COMMON, 5),
            Gift.Of(ResourceName_CRAFTING_MATERIAL_ORE_COMMON, 5),
            Gift.Of(ResourceName_CRAFTING_MATERIAL_INGREDIENT_EPIC, 2), Gift.Of(ResourceName_CRAFTING_MATERIAL_MYSTICAL_EPIC, 2),
            Gift.Of(ResourceName_CRAFTING_MATERIAL_ORE_EPIC, 2),
        ], picks: 3),
        Chest("BOOSTS",
            [
                Gift.Of("ITEM_BOOST_FOOD_PRODUCTION_8"),
                Gift.Of("ITEM_BOOST_GOLD_PRODUCTION_8"),
                Gift.Of("ITEM_BOOST_CONSTRUCTION_SPEED_8"),
                Gift.Of("ITEM_BOOST_TROOP_ATTACK_8"),
            ], picks: 2)
            with { Category = ItemCategory_BOOST_CHEST },

        Chest("BRONZE", [.. s_basic, Gift.Of("ITEM_SPEEDUP_300", 3), Gift.Of("ITEM_STAMINA_25"), Gift.Of("ITEM_ENERGY_25")], picks: 2) with
        {
            Key = "ITEM_KEY_BRONZE",
        },
        Chest("SILVER",
            [
                Gift.Of("ITEM_GOLD_10000"), Gift.Of("ITEM_BRICK_10000"), Gift.Of("ITEM_SPEEDUP_3600", 2),
                Gift.Of("ITEM_BOOST_MARCH_SIZE_8"), Gift.Of(ResourceName_ANKHS, 20),
            ], picks: 3)
            with { Key = "ITEM_KEY_SILVER" },
        Chest("GOLDEN",
            [
                Gift.Of("ITEM_GOLD_50000"), Gift.Of("ITEM_SPEEDUP_28800"), Gift.Of("ITEM_BUILDER_24"),
                Gift.Of("ITEM_SHIELD_24"), Gift.Of(ResourceName_ANKHS, 100),
            ], picks: 3)
            with { Key = "ITEM_KEY_GOLDEN" },

        .. Enumerable.Range(1, 5)
            .Select(n => Chest($"DAILY_{n}", [Gift.Of(ResourceName_GOLD, 500 * n), Gift.Of("ITEM_SPEEDUP_300", n), Gift.Of("ITEM_STAMINA_10", n)])),
        .. GuardianTable.Types.Select(type => Chest($"RANDOM_SUMMONGUARDIAN_{type}", Materials(type), picks: 1)),
        Chest("RANDOM_SUMMONGUARDIAN_ANY", Materials(""), picks: 1),
        // The chests of the visitor's ship, in the order of increasing value.
        .. Enumerable.Range(1, 5).Select(n => Chest("",
            [Gift.Of(ResourceName_GOLD, 400 * n), Gift.Of(ResourceName_FOOD, 400 * n), Gift.Of(ResourceName_BRICK, 400 * n), Gift.Of("ITEM_SPEEDUP_300", n)],
            picks: 1)
            with { Id = $"CONTINUOUS_REWARD_CHEST_{n}" }),
    ];

    /// <summary>
    /// The prefix makes "BRONZE" the id "ITEM_CHEST_BRONZE", which the palace rewards use, so
    /// renaming a chest also affects those references.
    /// </summary>
    static ItemKind Chest(string name, IReadOnlyList<Gift> contents, int picks = 0) =>
        new($"ITEM_CHEST_{name}", ItemCategory_CHEST, EffectType_INVALID, 0, 0) { Contents = contents, Picks = picks };

    /// <summary>
    /// Ids have the form MONSTER_type_name, and the underscore ties the match to the start of a
    /// word. Each match adds one unit of its material. `Material` parses an enum name and throws if
    /// there is no such resource, which would make the whole table unusable.
    /// </summary>
    static Gift[] Materials(string type) =>
        [.. GuardianTable.All.Where(g => g.Id.Contains($"_{type}", StringComparison.Ordinal)).Select(g => Gift.Of(g.Material, 1))];
}
