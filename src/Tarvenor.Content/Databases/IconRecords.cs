/*
 * Collects a map from icon id to asset path out of fixed lists, enums and the item table, then
 * resolves each path through MadeAssets into one IconAsset per id. Item pictures come from two
 * sources that complement each other: DataToIconNameMapping for those selected by size, and
 * ItemIcons for the rest.
 */
using Tarvenor.Rules.Tables;
using Tarvenor.Services.Assets.Records;
using Tarvenor.Vocabulary;

namespace Tarvenor.Content.Databases;

/// <summary>The icons that code requests by id: items, boost categories and others.</summary>
static class IconRecords
{
    /// <summary>The event families, each of which has a banner.</summary>
    public static readonly string[] Events =
        [
            "under_construction", "divine_assistance", "military_might", "hunt_beasts", "offensive_fury",
            "fortify", "plundering_prosperity", "worship_at_shrines",
        ];

    static readonly string[] s_single =
    [
        "icon_farmingground_Gold", "icon_farmingground_Food", "icon_farmingground_Brick", "icon_farmingground_Worship", "hero",
        "apostate_1", "apostate_2", "apostate_3", "apostate_4", "apostate_5", "gift_common", "gift_epic", "gift_legendary",
    ];

    /// <summary>Each picture is shared by two ceremonies.</summary>
    static readonly Dictionary<string, string[]> s_ceremonies = new()
    {
        ["harvest"] = ["HARVEST_FEAST", "GREAT_PROCESSION"],
        ["sun"] = ["SUNRISE_SONG", "BELL_CHORUS"],
        ["moon"] = ["LANTERN_NIGHT", "STAR_WATCH"],
        ["river"] = ["RIVER_BLESSING", "BOAT_PARADE"],
        ["lotus"] = ["FLOWER_OFFERING", "INCENSE_WALK"],
        ["beast"] = ["DRUM_DANCE", "GOLDEN_MASKS"],
    };

    public static List<IconAsset> All(MadeAssets made)
    {
        // Keyed by id, so that an id which occurs twice gives one record. A later assignment
        // replaces an earlier one, which makes the order of the loops below significant.
        var icons = new Dictionary<string, string>();
        foreach (string id in s_single) icons[id] = $"icons/other/{id}";
        foreach (var (picture, ceremonies) in s_ceremonies)
            foreach (string ceremony in ceremonies) icons[$"CEREMONY_{ceremony}"] = $"icons/other/ceremony_{picture}";
        foreach (var category in Enum.GetValues<UiBoostCategory>().Except([UiBoostCategory.INVALID]))
        {
            // The lower-case name serves as both the requested id and the file name, so pictures
            // of boosts need lower-case names.
            string id = category.ToString().ToLowerInvariant();
            icons[id] = $"icons/boost/{id}";
        }
        foreach (var size in DataToIconNameMapping.m_inventoryItems) icons[size.m_targetIconName] = $"icons/{size.m_targetIconName}";
        // Items for which Of returns null are skipped, because the loop above covers their icons
        // by size. Boosts that differ only in duration share an id and simply write the same entry
        // again.
        foreach (var item in ItemTable.All)
            if (ItemIcons.Of(item) is { } icon) icons[ItemIcons.IdOf(item)] = $"icons/{icon}";
        return [.. icons.Select(i => new IconAsset { Id = i.Key, IconLocation = made.Find(i.Value) })];
    }
}
