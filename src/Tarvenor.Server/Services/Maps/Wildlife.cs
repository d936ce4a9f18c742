using Tarvenor.Rules.Tables;
using Tarvenor.Server.Core.Worlds;
using Tarvenor.Server.StaticData;
using static Tarvenor.Proto.Shared.ResourceName;

namespace Tarvenor.Server.Services.Maps;

/// <summary>Creates the objects that expire: monsters, farming grounds and dungeons. They have no tile yet.</summary>
sealed class Wildlife(World world, StaticDataBook definitions)
{
    const int LEVELS_PER_EVOLUTION = 4, EASY_MONSTER_LEVELS = 5, MIN_APOSTATES = 3, MAX_APOSTATES = 5, DUNGEON_LEVELS = 10;
    const double EASY_MONSTER_SHARE = 0.4;

    static readonly Shr.ResourceName[] s_resources = [ResourceName_GOLD, ResourceName_BRICK, ResourceName_FOOD];

    /// <summary>The number of each kind per sector, and its lifetime in seconds.</summary>
    public static IReadOnlyDictionary<MapThingKind, (int Count, long Lifetime)> Population { get; } = new Dictionary<MapThingKind, (int, long)>
    {
        [MapThingKind.Monster] = (120, 6 * HOUR),
        [MapThingKind.FarmingGround] = (96, 2 * DAY),
        [MapThingKind.Dungeon] = (6, DAY),
    };

    /// <summary>Returns a random level from 1 to `highest`, which is higher in sectors with a higher level.</summary>
    public static int LevelAround(MapSector sector, int highest, Random dice)
    {
        int perSectorLevel = highest / MapChapter.SECTOR_LEVELS;
        return Math.Clamp(sector.Level * perSectorLevel + dice.Next(-perSectorLevel, 2), 1, highest);
    }

    /// <summary>Returns an object for the sector's regular population.</summary>
    public MapThingRow Inhabitant(MapThingKind kind, MapSector sector, Random dice)
    {
        var thing = kind switch
        {
            MapThingKind.Monster => Monster(sector, MonsterLevel(sector, dice), dice),
            MapThingKind.FarmingGround => FarmingGround(LevelAround(sector, MapChapter.GROUND_LEVELS, dice), dice),
            _ => Dungeon(LevelAround(sector, DUNGEON_LEVELS, dice), dice),
        };
        thing.IsRenewed = true;
        return thing;
    }

    /// <summary>Returns the types of monsters that live in the sector.</summary>
    public IReadOnlyList<string> MonstersOf(MapSector sector) => definitions.Data.mapSectors[sector.Index].monsterTypes;

    /// <summary>Returns a monster of a random type that lives in the sector.</summary>
    public MapThingRow Monster(MapSector sector, int level, Random dice)
    {
        var types = MonstersOf(sector);
        return Monster(types[dice.Next(types.Count)], level);
    }

    public MapThingRow Monster(string type, int level)
    {
        var monster = Create(MapThingKind.Monster, level);
        monster.Type = type;
        monster.Evolution = Math.Min(1 + (level - 1) / LEVELS_PER_EVOLUTION, GuardianTable.HIGHEST_EVOLUTION);
        monster.Health = 100;
        return monster;
    }

    public MapThingRow FarmingGround(int level, Random dice) => FarmingGround(s_resources[dice.Next(s_resources.Length)], level);

    public MapThingRow FarmingGround(Shr.ResourceName resource, int level)
    {
        var ground = Create(MapThingKind.FarmingGround, level);
        ground.Resource = resource;
        ground.Amount = FullAmount(resource, level);
        return ground;
    }

    /// <summary>Returns the shrine that replaces a killed beast: a farming ground for worship, which only a guardian of the beast's kind can use.</summary>
    public MapThingRow Shrine(MapThingRow beast)
    {
        var shrine = FarmingGround(ResourceName_WORSHIP, ShrineLevel(beast));
        shrine.Type = beast.Type;
        return shrine;
    }

    public static int ShrineLevel(MapThingRow beast) => Math.Clamp((beast.Level + 1) / 2, 1, MapChapter.GROUND_LEVELS);

    /// <summary>Returns 0 if there is no such farming ground.</summary>
    public int FullAmount(Shr.ResourceName resource, int level) =>
        definitions.Data.farmingGrounds.Find(ground => ground.resource == resource && ground.level == level)?.amount ?? 0;

    public MapThingRow Dungeon(int level, Random dice)
    {
        int[] characters = [.. Enumerable.Range(0, DungeonRules.CharacterCount)];
        dice.Shuffle(characters);
        var dungeon = Create(MapThingKind.Dungeon, level);
        foreach (int character in characters.Take(dice.Next(MIN_APOSTATES, MAX_APOSTATES + 1)))
            dungeon.Apostates.Add(new() { Id = world.NextId(), Character = character, Level = level + dungeon.Apostates.Count / 2 });
        return dungeon;
    }

    static int MonsterLevel(MapSector sector, Random dice) =>
        dice.NextDouble() < EASY_MONSTER_SHARE ? dice.Next(1, EASY_MONSTER_LEVELS + 1) : LevelAround(sector, MapChapter.MONSTER_LEVELS, dice);

    MapThingRow Create(MapThingKind kind, int level) => new() { Kind = kind, Level = level, ExpiresAt = world.Now + Population[kind].Lifetime };
}
