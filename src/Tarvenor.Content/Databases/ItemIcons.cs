/*
 * Chooses the picture of an item by testing four cases in turn: boosts, visitor chests, the prefix
 * table, and icons that depend on size. IconRecords calls Of for the path and IdOf for the id
 * under which the icon is stored. An item that fits no case stops the command with an exception,
 * so a new kind of item needs an entry in the table or in DataToIconNameMapping.
 */
using Tarvenor.Rules.Tables;
using Tarvenor.Services.Assets.Records;
using Tarvenor.Vocabulary.Converters;

namespace Tarvenor.Content.Databases;

/// <summary>Finds the icons of items, except those that `DataToIconNameMapping` selects by size.</summary>
static class ItemIcons
{
    /// <summary>Icons by the prefix of the item's id after "ITEM_". The first matching entry is used.</summary>
    static readonly (string Start, string Icon)[] s_families =
    [
        ("SPEEDUP_FREE", "item/speedup_free"),
        ("SPECIAL_NICKNAME", "item/change_nickname"), ("SPECIAL_AVATAR", "item/change_avatar"), ("SPECIAL_TELEPORT", "item/unlimited_teleport"),
        ("SPECIAL_ALLIANCE_TELEPORT", "item/alliance_teleport"), ("SPECIAL_RESHUFFLECEREMONIES", "item/ITEM_SPECIAL_RESHUFFLECEREMONIES"),
        ("SPECIAL_CRAFTING_PLAN", "item/crafting_plan"), ("GUARDIAN_RESURRECT", "item/guardian_resurrect"),
        ("KEY_BRONZE", "item/key_common"), ("KEY_SILVER", "item/key_epic"), ("KEY_GOLDEN", "item/key_legendary"),
        ("ALLIANCE_TOKEN", "item/ITEM_ALLIANCE_TOKEN"), ("ALLIANCE_XP", "item/ITEM_ALLIANCE_XP"),
        ("TROOPS_", "item/troops"), ("FORTIFICATIONS_", "item/fortifications"),
        ("CHEST_DAILY_1", "reward/daily_1_closed"), ("CHEST_DAILY_2", "reward/daily_2_closed"), ("CHEST_DAILY_3", "reward/daily_3_closed"),
        ("CHEST_DAILY_4", "reward/daily_4_closed"), ("CHEST_DAILY_5", "reward/daily_5_closed"),
        ("CHEST_RANDOM_SUMMONGUARDIAN_ASSASSIN", "reward/guardian_Assassin"), ("CHEST_RANDOM_SUMMONGUARDIAN_ELEMENTAL", "reward/guardian_Elemental"),
        ("CHEST_RANDOM_SUMMONGUARDIAN_HEALER", "reward/guardian_Healer"), ("CHEST_RANDOM_SUMMONGUARDIAN_SIEGE", "reward/guardian_Siege"),
        ("CHEST_RANDOM_SUMMONGUARDIAN_UNDERWORLD", "reward/guardian_Underworld"),
        ("CHEST_BRONZE", "item/chest_bronze"), ("CHEST_SILVER", "item/chest_silver"), ("CHEST_GOLDEN", "item/chest_legendary"),
        ("CHEST_", "item/chest_common"),
    ];

    /// <summary>The client requests the icon of a boost without its duration.</summary>
    public static string IdOf(ItemKind item) => item.Modifier == null ? item.Id : item.Id[..item.Id.LastIndexOf('_')];

    /// <summary>Returns null for items whose icon depends on their size.</summary>
    public static string? Of(ItemKind item)
    {
        // IconOf returns a path from the root, such as icons/modifier/x, but the other cases
        // return paths below icons/, and IconRecords adds that prefix again. Hence it is cut off
        // here.
        if (item.Modifier is { } boost) return ModifierRecords.IconOf(UiEnumHelper.Convert(boost.Target))["icons/".Length..];
        // The last character of the id selects the picture: an id that ends in _3 gives
        // reward/visitor_3.
        if (item.Id.StartsWith("CONTINUOUS_REWARD_CHEST_", StringComparison.Ordinal)) return $"reward/visitor_{item.Id[^1]}";
        // Without a match, Array.Find returns a default tuple whose Icon is null, so the pattern
        // fails and the next line decides. Specific prefixes must precede general ones:
        // ITEM_CHEST_BRONZE matches CHEST_BRONZE only because CHEST_ comes last.
        if (Array.Find(s_families, f => item.Id.StartsWith($"ITEM_{f.Start}", StringComparison.Ordinal)).Icon is { } icon) return icon;
        return DataToIconNameMapping.GetIconName(item.Id, item.Value) != null ? null : throw new InvalidDataException($"The item {item.Id} has no icon.");
    }
}
