namespace Tarvenor.Services.Assets.Records;

/// <summary>Chooses the icon of items that come in several sizes by the beginning of their id and by their value. So a new size needs no
/// record of its own. The content build adds an icon record for each target name, which is the group and key of the picture.</summary>
public static class DataToIconNameMapping
{
    /// <param name="m_dataPrefix">The item id up to and including its last underscore.</param>
    /// <param name="m_toValue">The largest effect value of the entry, in minutes for speed-ups; 0 for no limit.</param>
    public readonly record struct DataToIconName(string m_dataPrefix, string m_targetIconName, long m_toValue = 0);

    const int HOUR = 60, DAY = 24 * HOUR;

    /// <summary>The first entry that fits an item counts.</summary>
    public static readonly DataToIconName[] m_inventoryItems =
    [
        .. Sizes("ITEM_GOLD_", "item/gold", 10_000, 250_000), .. Sizes("ITEM_FOOD_", "item/food", 10_000, 250_000),
        .. Sizes("ITEM_BRICK_", "item/brick", 10_000, 250_000), .. Sizes("ITEM_ENERGY_", "item/energy", 25, 100),
        new("ITEM_SPEEDUP_", "item/speedup_minutes", HOUR - 1), new("ITEM_SPEEDUP_", "item/speedup_hours", DAY - 1), new("ITEM_SPEEDUP_", "item/speedup_days"),
        new("ITEM_STAMINA_", "resource/m_stamina"), new("ITEM_WORSHIP_", "resource/m_worship"), new("ITEM_DAGGERS_", "resource/m_daggers"),
        new("ITEM_ANKHS_", "resource/m_ankh"), new("ITEM_WAR_SCROLL_", "resource/m_warScroll"), new("ITEM_CRAFTING_TOME_", "resource/m_craftingTome"),
        new("ITEM_BUILDER_", "item/add_building_queue"), new("ITEM_EXTRA_MARCH_", "item/add_extra_march"),
        new("ITEM_MARCH_SPEEDUP_", "item/speedup_march"), new("ITEM_SHIELD_", "item/shield"), new("ITEM_GUARDIAN_XP_", "item/guardian_xp"),
        new("ITEM_VIP_POINTS_", "item/add_vip_points"), new("ITEM_VIP_TIME_", "item/activate_vip_mode"),
    ];

    /// <summary>Returns null for items that have an icon record of their own.</summary>
    public static string? GetIconName(string itemId, double value)
    {
        string prefix = itemId[..(itemId.LastIndexOf('_') + 1)];
        return Array.Find(m_inventoryItems, entry => entry.m_dataPrefix.Equals(prefix, StringComparison.OrdinalIgnoreCase)
            && (entry.m_toValue == 0 || entry.m_toValue >= value)).m_targetIconName;
    }

    static DataToIconName[] Sizes(string prefix, string icon, int medium, int large) =>
        [new(prefix, icon + "_small", medium - 1), new(prefix, icon + "_medium", large - 1), new(prefix, icon + "_large")];
}
