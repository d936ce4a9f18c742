namespace Tarvenor.Vocabulary;

/// <summary>What can stand on a tile of the world map.</summary>
public enum WmEntityType
{
    None = 0,
    FarmingGround = 1,
    City = 2,
    Monster = 3,
    March = 4,
    Dungeon = 5,
    Tile = 6,
    AllianceBuilding = 7,
    ThroneWarsLocation = 8,
}
