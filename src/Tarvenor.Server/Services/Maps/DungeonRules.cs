using Tarvenor.Rules.Tables;
using Tarvenor.Server.StaticData;
using static Tarvenor.Proto.Shared.ResourceName;

namespace Tarvenor.Server.Services.Maps;

/// <summary>The enemies in dungeons with their armies, costs and rewards.</summary>
static class DungeonRules
{
    const int ICONS = 5, LEVELS_PER_TIER = 3;

    /// <summary>Saved worlds contain indices of this list, so add new entries only at the end.</summary>
    static readonly string[] s_characters =
        ["SCRIBE", "ARCHER", "SMITH", "ORACLE", "GENERAL", "TREASURER", "BEASTMASTER", "ALCHEMIST", "SINGER", "VIZIER"];
    static readonly TroopKind[] s_troops = [.. TroopTable.All.Where(kind => kind.Type != Shr.TroopType.TroopType_FORTIFICATION)];
    /// <summary>A full rally of strong allies can just beat the highest apostates, and their gold pays for the losses.</summary>
    static readonly Growth s_armySize = new(600, 1.35), s_gold = new(2000, 1.85);

    public static int CharacterCount => s_characters.Length;

    public static bool HasOneApostateLeft(MapThingRow dungeon) => dungeon.Apostates.Count(apostate => apostate.KilledAt == 0) == 1;

    /// <summary>The message also lists killed apostates.</summary>
    public static Resp.DungeonInfo Info(MapThingRow dungeon) => new()
    {
        id = dungeon.Id,
        level = dungeon.Level,
        expiresAt = dungeon.ExpiresAt,
        initialApostateCount = dungeon.Apostates.Count,
        apostates = [.. dungeon.Apostates.Select(apostate => Info(dungeon, apostate))],
    };

    /// <summary>Returns null if the object is not a dungeon or does not contain the apostate.</summary>
    public static Shr.DungeonApostateInfo? FindApostate(MapThingRow? thing, long id) =>
        thing is { Kind: MapThingKind.Dungeon } ? Info(thing).apostates.Find(apostate => apostate.id == id) : null;

    static Shr.DungeonApostateInfo Info(MapThingRow dungeon, Apostate apostate) => new()
    {
        id = apostate.Id,
        level = apostate.Level,
        dungeonLevel = dungeon.Level,
        killedAt = apostate.KilledAt,
        armyName = $"APOSTATE_{s_characters[apostate.Character]}",
        armyIcon = $"apostate_{1 + apostate.Character % ICONS}",
        army = Army(apostate),
        costs = [Price.In(ResourceName_STAMINA, 10 + apostate.Level)],
        rewards =
        [
            Gift.Of(ResourceName_GOLD, s_gold.At(apostate.Level)).ToReward(),
            Gift.Of(ResourceName_WORSHIP, 100 * apostate.Level).ToReward(),
            Gift.Of("ITEM_SPEEDUP_300", apostate.Level).ToReward(),
            Gift.Of(apostate.Level < 5 ? "ITEM_KEY_SILVER" : "ITEM_KEY_GOLDEN").ToReward(),
        ],
    };

    /// <summary>Three kinds of troops. The character's preferred one makes up half of the army.</summary>
    static Shr.Army Army(Apostate apostate)
    {
        int tier = Math.Min(1 + (apostate.Level - 1) / LEVELS_PER_TIER, TroopTable.TIERS);
        int size = (int)s_armySize.At(apostate.Level);
        return new() { troops = [Troop(0, size / 2), Troop(1, size / 4), Troop(2, size / 4)] };

        Resp.Troop Troop(int rank, int amount) => new() { troopId = s_troops[(apostate.Character + rank) % s_troops.Length].IdOf(tier), amount = amount };
    }
}
