using Tarvenor.Rules.Tables;
using static Tarvenor.Proto.Response.TerrainType;
using static Tarvenor.Proto.Shared.ResourceName;

namespace Tarvenor.Server.StaticData;

/// What lives and grows on the map.
static class MapChapter
{
    const int SECTORS = 5, MONSTER_LEVELS = 20, GROUND_LEVELS = 10, TILES = 640;

    /// Seen from above, the first row lies at the bottom.
    static readonly Resp.TerrainType[,] s_terrain =
    {
        { TerrainType_GREEN, TerrainType_GREEN, TerrainType_JUNGLE, TerrainType_JUNGLE, TerrainType_GREEN },
        { TerrainType_DESERT, TerrainType_GREEN, TerrainType_LAVA, TerrainType_JUNGLE, TerrainType_JUNGLE },
        { TerrainType_DESERT, TerrainType_LAVA, TerrainType_WONDER, TerrainType_ICE, TerrainType_JUNGLE },
        { TerrainType_DESERT, TerrainType_DESERT, TerrainType_ICE, TerrainType_ICE, TerrainType_GREEN },
        { TerrainType_GREEN, TerrainType_DESERT, TerrainType_ICE, TerrainType_GREEN, TerrainType_GREEN },
    };

    static readonly Growth s_neededPower = new(60, 1.36), s_groundAmount = new(1500, 1.5);

    public static void Write(Resp.StaticStartupData data)
    {
        for (int y = 0; y < SECTORS; y++)
            for (int x = 0; x < SECTORS; x++) data.mapSectors.Add(Sector(x, y));
        for (int level = 1; level <= MONSTER_LEVELS; level++)
        {
            data.monsterAttackNeededPower.Add(new() { monsterLevel = level, power = (int)s_neededPower.At(level) });
            data.monsterAttackCost.Add(new() { monsterLevel = level, cost = [Price.In(ResourceName_STAMINA, 5 + level / 4)] });
        }
        data.monsterAttackLootByMonster.AddRange(GuardianTable.All.Select(Loot));
        foreach (var resource in new[] { ResourceName_GOLD, ResourceName_BRICK, ResourceName_FOOD, ResourceName_WORSHIP })
            for (int level = 1; level <= GROUND_LEVELS; level++)
                data.farmingGrounds.Add(new() { resource = resource, level = level, amount = (int)s_groundAmount.At(level), gatherSpeed = 1 + 0.2 * level });
        data.throneWarsLocations.Add(new()
        {
            locationId = "base.thronewars.location_throne",
            coordinates = new() { x = TILES / 2 - 2, y = TILES / 2 - 2 },
            locationSizeX = 4,
            locationSizeY = 4,
            battleGroundSize = 20,
            battleGroundLevelLock = 10,
        });
    }

    /// The closer to the middle, the harder. Each beast is at home in several places.
    static Resp.MapSectorData Sector(int x, int y)
    {
        int fromEdge = Math.Min(Math.Min(x, SECTORS - 1 - x), Math.Min(y, SECTORS - 1 - y));
        var beasts = GuardianTable.All.Where(g => !g.IsPremium).ToArray();
        return new()
        {
            x = x,
            y = y,
            terrainType = s_terrain[y, x],
            level = 1 + fromEdge * 6,
            monsterTypes = [.. Enumerable.Range(0, 5).Select(i => beasts[(x * 3 + y * 5 + i * 4) % beasts.Length].Id).Distinct()],
        };
    }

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
                    Gift.Of("ITEM_SPEEDUP_300", 1 + level / 5).ToReward(),
                    Gift.Of(level < 8 ? "ITEM_KEY_BRONZE" : level < 15 ? "ITEM_KEY_SILVER" : "ITEM_KEY_GOLDEN").ToReward(),
                ],
            }),
        ],
    };
}
