namespace Tarvenor.WorldMap.Entities;

/// What a tile carries. The same values are the type tags of renderables.
[Flags]
public enum EntityFlags : uint
{
    City = 1,
    Doodad = 2,
    FarmingGround = 4,
    Monster = 8,
    /// The tile is covered by an area entity, or by a building that is being moved.
    Proxy = 16,
    /// Only tags terrain renderables.
    Tile = 32,
    Dungeon = 64,
    AllianceBuilding = 128,
    ThroneWarsLocation = 256,
}
