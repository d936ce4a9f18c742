/*
 * Holds the shop's fixed contents, which ProductBook turns into messages. Offers and AnkhPacks
 * make up the general catalogue, OffersOf builds the special shops by tag, and Personal is timed
 * by OfferBook, so it sets no Days. An unknown tag matches no guardian and yields an empty list
 * instead of an error.
 */
using Tarvenor.Rules.Tables;
using static Tarvenor.Proto.Shared.ResourceName;

namespace Tarvenor.Server.Services.Payments;

/// <summary>The products that the shop displays. They cannot be bought, because this server accepts no payments.</summary>
static class ProductTable
{
    public static readonly IReadOnlyList<(int Ankhs, int Price)> AnkhPacks = [(100, 1), (600, 5), (1_300, 10), (2_800, 20), (7_500, 50), (16_000, 100)];

    /// <summary>
    /// Entries without Days are permanent, and those without Quantity have no limit. PaymentService
    /// plans its notice for the earliest end among these offers, so it relies on at least one entry
    /// having Days above 0.
    /// </summary>
    public static readonly IReadOnlyList<ProductBundle> Offers =
    [
        new("HUNTER", 5, 600, "hunter", Gift.Of("ITEM_STAMINA_50", 4), Gift.Of("ITEM_ENERGY_50", 4),
            Gift.Of("ITEM_MARCH_SPEEDUP_50", 5)) { Days = 1, Quantity = 1, PercentOff = 50 },
        new("BUILDER", 10, 1_300, "builder", Gift.Of("ITEM_BUILDER_168"), Gift.Of("ITEM_SPEEDUP_3600", 10), Gift.Of("ITEM_BRICK_50000", 4),
            Gift.Of("ITEM_FOOD_50000", 4), Gift.Of("ITEM_BOOST_CONSTRUCTION_SPEED_24", 2)) { Days = 7, Quantity = 3, PercentOff = 30 },
        new("WARLORD", 20, 2_800, "warlord", Gift.Of("ITEM_SHIELD_24", 2), Gift.Of("ITEM_BOOST_TROOP_ATTACK_24", 3), Gift.Of("ITEM_BOOST_MARCH_SIZE_24", 3),
            Gift.Of("ITEM_EXTRA_MARCH_168")),
        new("FORGE", 10, 1_300, "forge", Gift.Of("ITEM_CRAFTING_TOME_50", 2), Gift.Of("ITEM_CHEST_CRAFTING", 10)),
        new("VIP", 5, 600, "vip", Gift.Of("ITEM_VIP_TIME_168"), Gift.Of("ITEM_VIP_POINTS_1000")),
    ];

    /// <summary>The personal offer.</summary>
    public static readonly ProductBundle Personal = new("GUARDIAN", 5, 1_300, "guardian",
        Gift.Of("ITEM_GUARDIAN_XP_10000", 2), Gift.Of("ITEM_GUARDIAN_RESURRECT", 2),
        Gift.Of("ITEM_DAGGERS_10"), Gift.Of("ITEM_KEY_GOLDEN", 3)) { Quantity = 1, PercentOff = 60 };

    /// <summary>Returns the offers of a special shop, for crafting materials of one rarity or for a guardian's material.</summary>
    public static IEnumerable<ProductBundle> OffersOf(string tag) => tag switch
    {
        "CM_COMMON" => Materials("common", 20, ResourceName_CRAFTING_MATERIAL_INGREDIENT_COMMON, ResourceName_CRAFTING_MATERIAL_MYSTICAL_COMMON,
            ResourceName_CRAFTING_MATERIAL_ORE_COMMON),
        "CM_EPIC" => Materials("epic", 10, ResourceName_CRAFTING_MATERIAL_INGREDIENT_EPIC, ResourceName_CRAFTING_MATERIAL_MYSTICAL_EPIC,
            ResourceName_CRAFTING_MATERIAL_ORE_EPIC),
        "CM_LEGENDARY" => Materials("legendary", 5, ResourceName_CRAFTING_MATERIAL_INGREDIENT_LEGENDARY, ResourceName_CRAFTING_MATERIAL_MYSTICAL_LEGENDARY,
            ResourceName_CRAFTING_MATERIAL_ORE_LEGENDARY),
        _ => GuardianTable.All.Where(kind => kind.Id == tag).Select(kind => new ProductBundle("GUARDIAN", 10, 1_300, "guardian", Gift.Of(kind.Material, 50))),
    };

    /// <summary>
    /// Makes a small and a triple bundle with the same contents in proportion. For epic materials,
    /// with an amount of 10, that is 10 of each material and 600 ankhs for 5, then 30 of each and
    /// 1,800 ankhs for 15. The theme is the rarity's name, while the id is shared with the forge
    /// offer.
    /// </summary>
    static IEnumerable<ProductBundle> Materials(string theme, int amount, params Shr.ResourceName[] materials) =>
        new[] { 1, 3 }.Select(size => new ProductBundle("FORGE", 5 * size, 600 * size, theme, [.. materials.Select(each => Gift.Of(each, amount * size))]));
}
