using Tarvenor.Rules.Tables;
using Tarvenor.Vocabulary.Converters;

namespace Tarvenor.Content.Databases;

/// Which icon belongs to an item. Many share one: the amount stands beside it.
static class ItemIcons
{
    const int HOUR = 3600, DAY = 24 * HOUR;

    /// By the beginning of the id, after "ITEM_"; the first that fits counts.
    static readonly (string Start, string Icon)[] s_families =
    [
        ("GOLD_", "item/gold"), ("FOOD_", "item/food"), ("BRICK_", "item/brick"), ("ENERGY_", "item/energy"),
        ("STAMINA_", "resource/m_stamina"), ("WORSHIP_", "resource/m_worship"), ("DAGGERS_", "resource/m_daggers"), ("ANKHS_", "resource/m_ankh"),
        ("WAR_SCROLL_", "resource/m_warScroll"), ("CRAFTING_TOME_", "resource/m_craftingTome"),
        ("SPEEDUP_FREE", "item/speedup_free"), ("SPEEDUP_", "item/speedup"),
        ("BUILDER_", "item/add_building_queue"), ("EXTRA_MARCH_", "item/add_extra_march"), ("MARCH_SPEEDUP_", "item/speedup_march"), ("SHIELD_", "item/shield"),
        ("SPECIAL_NICKNAME", "item/change_nickname"), ("SPECIAL_AVATAR", "item/change_avatar"), ("SPECIAL_TELEPORT", "item/unlimited_teleport"),
        ("SPECIAL_ALLIANCE_TELEPORT", "item/alliance_teleport"), ("SPECIAL_RESHUFFLECEREMONIES", "item/ITEM_SPECIAL_RESHUFFLECEREMONIES"),
        ("SPECIAL_CRAFTING_PLAN", "item/crafting_plan"),
        ("GUARDIAN_RESURRECT", "item/guardian_resurrect"), ("GUARDIAN_XP_", "item/guardian_xp"),
        ("VIP_POINTS_", "item/add_vip_points"), ("VIP_TIME_", "item/activate_vip_mode"),
        ("KEY_BRONZE", "item/key_common"), ("KEY_SILVER", "item/key_epic"), ("KEY_GOLDEN", "item/key_legendary"),
        ("ALLIANCE_TOKEN", "item/ITEM_ALLIANCE_TOKEN"), ("ALLIANCE_XP", "item/ITEM_ALLIANCE_XP"),
        ("TROOPS_", "item/troops"), ("FORTIFICATIONS_", "item/fortifications"),
        ("CHEST_DAILY_1", "reward/daily_1_closed"), ("CHEST_DAILY_2", "reward/daily_2_closed"), ("CHEST_DAILY_3", "reward/daily_3_closed"),
        ("CHEST_DAILY_4", "reward/daily_4_closed"), ("CHEST_DAILY_5", "reward/daily_5_closed"),
        ("CHEST_RANDOM_SUMMONGUARDIAN_ASSASSIN", "reward/guardian_Assassin"), ("CHEST_RANDOM_SUMMONGUARDIAN_ELEMENTAL", "reward/guardian_Elemental"),
        ("CHEST_RANDOM_SUMMONGUARDIAN_HEALER", "reward/guardian_Healer"), ("CHEST_RANDOM_SUMMONGUARDIAN_SIEGE", "reward/guardian_Siege"),
        ("CHEST_RANDOM_SUMMONGUARDIAN_UNDERWORLD", "reward/guardian_Underworld"),
        ("CHEST_SILVER", "item/chest_epic"), ("CHEST_GOLDEN", "item/chest_legendary"), ("CHEST_", "item/chest_common"),
    ];

    /// Screens ask for a boost without its length.
    public static string IdOf(ItemKind item) => item.Modifier == null ? item.Id : item.Id[..item.Id.LastIndexOf('_')];

    public static string Of(ItemKind item)
    {
        if (item.Modifier is { } boost) return ModifierRecords.IconOf(UiEnumHelper.Convert(boost.Target))["icons/".Length..];
        if (item.Id.StartsWith("CONTINUOUS_REWARD_CHEST_", StringComparison.Ordinal)) return $"reward/visitor_{item.Id[^1]}";
        string icon = s_families.First(f => item.Id.StartsWith($"ITEM_{f.Start}", StringComparison.Ordinal)).Icon;
        return icon switch
        {
            "item/speedup" => icon + (item.Value < HOUR ? "_minutes" : item.Value < DAY ? "_hours" : "_days"),
            "item/energy" => icon + SizeOf(item.Value, 25, 100),
            "item/gold" or "item/food" or "item/brick" => icon + SizeOf(item.Value, 10_000, 250_000),
            _ => icon,
        };
    }

    static string SizeOf(double value, double medium, double large) => value < medium ? "_small" : value < large ? "_medium" : "_large";
}
