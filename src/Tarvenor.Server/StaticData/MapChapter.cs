/*
 * Describes the world map in the startup data: its sectors, what attacking monsters needs and
 * yields, the farming grounds and the throne. Write builds these lists in turn, with Sector and
 * Loot supplying the larger entries. Nothing is random, so the same tables, layout and pace give
 * the same map data.
 */
using Tarvenor.Rules;
using Tarvenor.Rules.Tables;
using static Tarvenor.Proto.Shared.ResourceName;

namespace Tarvenor.Server.StaticData;

/// <summary>The monsters and farming grounds of the map.</summary>
static class MapChapter
{
    /// <summary>
    /// MONSTER_LEVELS bounds the needed power, the attack cost and the loot alike, so that each
    /// monster level has an entry in all three.
    /// </summary>
    public const int MONSTER_LEVELS = 20, GROUND_LEVELS = 10, SECTOR_LEVELS = 5;

    static readonly Growth s_neededPower = new(60, 1.36), s_groundAmount = new(1500, 1.5);

    public static void Write(Resp.StaticStartupData data, Pace pace)
    {
        for (int y = 0; y < WorldLayout.Sectors; y++)
            for (int x = 0; x < WorldLayout.Sectors; x++) data.mapSectors.Add(Sector(x, y));
        for (int level = 1; level <= MONSTER_LEVELS; level++)
        {
            data.monsterAttackNeededPower.Add(new() { monsterLevel = level, power = (int)s_neededPower.At(level) });
            // The integer division raises the cost by one every four levels: 5 stamina up to level
            // 3, 6 from level 4, and 10 at level 20.
            data.monsterAttackCost.Add(new() { monsterLevel = level, cost = [Price.In(ResourceName_STAMINA, 5 + level / 4)] });
        }
        data.monsterAttackLootByMonster.AddRange(GuardianTable.All.Select(Loot));
        foreach (var resource in new[] { ResourceName_GOLD, ResourceName_BRICK, ResourceName_FOOD, ResourceName_WORSHIP })
            for (int level = 1; level <= GROUND_LEVELS; level++)
                data.farmingGrounds.Add(new()
                {
                    resource = resource,
                    level = level,
                    amount = (int)s_groundAmount.At(level),
                    gatherSpeed = (1 + 0.2 * level) * pace.Times,
                });
        // The 2 is half of the size of 4, which centres a site that extends from these
        // coordinates: with a side of 100 it covers 48 to 51. Change the two together.
        data.throneWarsLocations.Add(new()
        {
            locationId = "base.thronewars.location_throne",
            coordinates = new() { x = WorldLayout.Side / 2 - 2, y = WorldLayout.Side / 2 - 2 },
            locationSizeX = 4,
            locationSizeY = 4,
            battleGroundSize = 20,
            battleGroundLevelLock = 10,
        });
    }

    /// <summary>Each kind of monster lives in several sectors.</summary>
    static Resp.MapSectorData Sector(int x, int y)
    {
        // Premium guardians cannot be hunted, so they are left out before the picks. Five picks
        // step through the rest by 4 from a start that depends on the sector. With 10 kinds,
        // sector (1, 2) starts at 13 and takes the indexes 3, 7, 1, 5 and 9. With 8 kinds the
        // picks repeat, and Distinct leaves only two.
        var beasts = GuardianTable.All.Where(g => !g.IsPremium).ToArray();
        return new()
        {
            x = x,
            y = y,
            terrainType = (Resp.TerrainType)WorldLayout.TerrainOf(x, y),
            level = WorldLayout.LevelOf(x, y),
            monsterTypes = [.. Enumerable.Range(0, 5).Select(i => beasts[(x * 3 + y * 5 + i * 4) % beasts.Length].Id).Distinct()],
        };
    }

    /// <summary>
    /// At level 10 the loot is 5 materials, 2000 gold, 3 war scrolls, 3 speed-ups and a silver key.
    /// The material gift uses the same formula as the second number of materialAmount, so keep both
    /// equal.
    /// </summary>
    static Resp.MonsterAttackLootTableByMonsterType Loot(GuardianKind kind) => new()
    {
        monsterType = kind.Id,
        lootTable =
        [
            .. Enumerable.Range(1, MONSTER_LEVELS).Select(level => new Resp.MonsterAttackLootTable
            {
                monsterLevel = level,
                materialAmount = [1 + level / 4, 2 + level / 3],
                loot =
                [
                    Gift.Of(kind.Material, 2 + level / 3).ToReward(),
                    Gift.Of(ResourceName_GOLD, 200 * level).ToReward(),
                    Gift.Of(ResourceName_WAR_SCROLL, 1 + level / 5).ToReward(),
                    Gift.Of("ITEM_SPEEDUP_300", 1 + level / 5).ToReward(),
                    Gift.Of(level < 8 ? "ITEM_KEY_BRONZE" : level < 15 ? "ITEM_KEY_SILVER" : "ITEM_KEY_GOLDEN").ToReward(),
                ],
            }),
        ],
    };
}
