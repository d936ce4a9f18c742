namespace Tarvenor.WorldMap.Entities;

/// <summary>What a tile carries. The same values are the type tags of renderables.</summary>
[Flags]
public enum EntityFlags : uint
{
    City = 1,
    Doodad = 2,
    FarmingGround = 4,
    Monster = 8,
    /// <summary>The tile is covered by an area entity, or by a building that is being moved.</summary>
    Proxy = 16,
    /// <summary>Only tags terrain renderables.</summary>
    Tile = 32,
    Dungeon = 64,
    AllianceBuilding = 128,
    ThroneWarsLocation = 256,
}
