/*
 * Holds the records of the merged asset databases in one table per kind and looks them up by key.
 * `Merge` fills the tables, and the getters pass their key to a table, which picks the winning
 * record and remembers it. To pick, a table reads `ActiveEvents` from here, so the order of that
 * list decides which event wins. Whatever changes the events or the records must also call
 * `ClearCaches`, or the tables go on returning earlier winners.
 */
using Tarvenor.Core;
using Tarvenor.Services.Assets.Records;
using Tarvenor.Services.Trackers;
using Tarvenor.Ui.Framework.Wording;

namespace Tarvenor.Services.Assets;

/// <summary>Finds the records that name the icons and models of game objects. Returns null for unknown keys.</summary>
public static class GameAssetDatabaseManager
{
    /// <summary>While an event is active, its records replace the regular ones.</summary>
    public readonly record struct Event(ushort Priority, string Name);

    static readonly StringComparer s_anyCase = StringComparer.OrdinalIgnoreCase;

    /// <summary>
    /// The key is 0 for every record, so all of them compete for one place and `Get(0)` returns the
    /// winner.
    /// </summary>
    static readonly GameAssetTable<int, BuildingEnvironmentAsset> s_buildingEnvironments = new(_ => 0);
    static readonly GameAssetTable<UiBuildingType, BuildingAsset> s_buildings = new(a => a.Type);
    static readonly GameAssetTable<string, DivinePowerAsset> s_divinePowers = new(a => a.Id);
    static readonly GameAssetTable<string, MonsterAsset> s_monsters = new(a => a.Type);
    static readonly GameAssetTable<string, GuardianAsset> s_guardians = new(a => a.Type);
    static readonly GameAssetTable<string, GuardianChestAsset> s_guardianChests = new(a => a.GaurdianAttribute, s_anyCase);
    static readonly GameAssetTable<string, CustomAsset> s_guardianSkills = new(a => a.Name, s_anyCase);
    static readonly GameAssetTable<string, TroopAsset> s_troops = new(a => a.Type, s_anyCase);
    static readonly GameAssetTable<string, IconAsset> s_icons = new(a => a.Id, s_anyCase);
    static readonly GameAssetTable<string, ContinuousEventBannerAsset> s_continuousEventBanners = new(a => a.Id, s_anyCase);
    static readonly GameAssetTable<string, CustomAsset> s_modifiers = new(a => a.Name, s_anyCase);
    static readonly GameAssetTable<UiReportHeader, ReportHeaderAsset> s_reportHeaders = new(a => a.Id);
    static readonly GameAssetTable<UiGuardianGearSlot, GuardianGearIconAsset> s_guardianGearIcons = new(a => a.Slot);

    /// <summary>
    /// `ClearCaches` and `Clear` reach the tables only through this list. A table left out would
    /// keep stale winners after an event change and old records after a reset.
    /// </summary>
    static readonly IGameAssetTable[] s_tables =
    [
        s_buildingEnvironments, s_buildings, s_divinePowers, s_monsters, s_guardians, s_guardianChests, s_guardianSkills, s_troops, s_icons,
        s_continuousEventBanners, s_modifiers, s_reportHeaders, s_guardianGearIcons,
    ];

    /// <summary>
    /// Filled on demand by `GetModifierKey`. The keys depend only on the enum names, not on records
    /// or events, so `Clear` leaves them.
    /// </summary>
    static readonly Dictionary<UiModifierTarget, string> s_modifierKeys = [];
    static readonly HashSet<string> s_mergedDatabases = [];
    static readonly List<Event> s_activeEvents = [];

    static GameAssetDatabaseManager() => Statics.OnReset(Clear);

    /// <summary>Sorted by descending priority.</summary>
    public static IReadOnlyList<Event> ActiveEvents => s_activeEvents;

    public static IBuildingEnvironmentAsset? GetBuildingEnvironment() => s_buildingEnvironments.Get(0);
    public static IBuildingAsset? GetBuilding(UiBuildingType type) => s_buildings.Get(type);
    public static IDivinePowerAsset? GetDivinePower(string id) => s_divinePowers.Get(id);
    public static IMonsterAsset? GetMonster(string type) => s_monsters.Get(type);
    public static IGuardianAsset? GetGuardian(string type) => s_guardians.Get(type);
    /// <summary>
    /// Holds one record per guardian type. A type whose records all belong to inactive events is
    /// left out.
    /// </summary>
    public static List<IGuardianAsset> GetGuardians() => [.. s_guardians.GetAll()];
    public static IGuardianChestAsset? GetGuardianChest(string attribute) => s_guardianChests.Get(attribute);
    public static ICustomAsset? GetGuardianSkillAsset(string name) => s_guardianSkills.Get(name);
    public static ITroopAsset? GetTroop(string type) => s_troops.Get(type);
    public static IIconAsset? GetIcon(string id) => s_icons.Get(id);
    public static ISpriteAsset<string>? GetContinuousEventBanner(string id) => s_continuousEventBanners.Get(id);
    public static ISpriteAsset<UiReportHeader>? GetReportHeaderAsset(UiReportHeader header) => s_reportHeaders.Get(header);
    public static IGuardianGearIconAsset? GetGuardianGearIconAsset(UiGuardianGearSlot slot) => s_guardianGearIcons.Get(slot);

    public static ICustomAsset? GetModifierAsset(string name) => s_modifiers.Get(name);
    /// <summary>
    /// Goes through the name of the target, so it finds a record only if that record's `Name`
    /// equals the generated key, ignoring case.
    /// </summary>
    public static ICustomAsset? GetModifierAssetByTarget(UiModifierTarget target) => GetModifierAsset(GetModifierKey(target));
    public static bool IsModifierTargetCityModifier(UiModifierTarget target) => GetModifierAssetByTarget(target) is { IsCityModifier: true };

    /// <summary>Returns a key such as "MODIFIER_BRICK_PRODUCTION".</summary>
    public static string GetModifierKey(UiModifierTarget target)
    {
        if (s_modifierKeys.TryGetValue(target, out string? key)) return key;
        string name = EnumValuesCache.Instance.GetStringValue<UiModifierTarget>((int)target);
        return s_modifierKeys[target] = $"MODIFIER_{UiTextTools.ConvertCamelCaseToUnderscore(name)}";
    }

    /// <summary>Adds the records of a database, unless it was added before. Null, the result of a failed load, is logged.</summary>
    public static void Merge(GameAssetDatabase? database)
    {
        if (database == null) ErrorTracking.Log("A game asset database is missing");
        // `Add` returns false for a Guid that is already in the set, so a repeated merge ends here
        // and does not insert the records twice.
        if (database == null || !s_mergedDatabases.Add(database.Guid)) return;
        // A new record may outrank a winner that a table has remembered, so the next lookup has to
        // choose again.
        ClearCaches();
        s_buildingEnvironments.Merge(database.BuildingEnvironments);
        s_buildings.Merge(database.Buildings);
        s_divinePowers.Merge(database.DivinePowers);
        s_monsters.Merge(database.Monsters);
        s_guardians.Merge(database.Guardians);
        s_guardianChests.Merge(database.GuardianChests);
        s_guardianSkills.Merge(database.GuardianSkills);
        s_troops.Merge(database.Troops);
        s_icons.Merge(database.Icons);
        s_continuousEventBanners.Merge(database.ContinuousEventBanners);
        s_modifiers.Merge(database.Modifiers);
        s_reportHeaders.Merge(database.ReportHeaderses);
        s_guardianGearIcons.Merge(database.GuardianGearIcons);
    }

    public static void SetEvent(Event active)
    {
        // Finds the last event of at least the same priority and inserts behind it, so among
        // equals the one set first wins. With priorities 30, 20, 10, a new 20 finds index 1 and
        // goes to index 2; a new 40 finds -1 and goes to index 0.
        int after = s_activeEvents.FindLastIndex(e => e.Priority >= active.Priority);
        s_activeEvents.Insert(after + 1, Normalize(active));
        ClearCaches();
    }

    /// <summary>
    /// Events are compared by value, so both the priority and the name must match those given to
    /// `SetEvent`, apart from case and surrounding spaces in the name. One call removes one entry;
    /// an event that was set twice needs two calls.
    /// </summary>
    public static void RemoveEvent(Event active)
    {
        s_activeEvents.Remove(Normalize(active));
        ClearCaches();
    }

    public static void ClearCaches()
    {
        foreach (var table in s_tables) table.ClearCache();
    }

    /// <summary>
    /// Also forgets the Guids of the merged databases; otherwise `Merge` would skip them afterwards
    /// and the tables would stay empty.
    /// </summary>
    public static void Clear()
    {
        foreach (var table in s_tables) table.Clear();
        s_activeEvents.Clear();
        s_mergedDatabases.Clear();
    }

    /// <summary>Event names in records are lower-case.</summary>
    static Event Normalize(Event active) => active with { Name = active.Name.Trim().ToLowerInvariant() };
}
