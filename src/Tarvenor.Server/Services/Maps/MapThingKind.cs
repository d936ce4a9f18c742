namespace Tarvenor.Server.Services.Maps;

/// What stands on the map beside the players' cities. Saved worlds store these numbers.
public enum MapThingKind
{
    Monster = 1,
    FarmingGround = 2,
    Dungeon = 3,
    BotCity = 4,
    AllianceBuilding = 5,
    Throne = 6,
}
