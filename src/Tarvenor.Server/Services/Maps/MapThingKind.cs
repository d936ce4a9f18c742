namespace Tarvenor.Server.Services.Maps;

/// <summary>The kinds of objects on the map, except players' cities. Saved worlds contain these values.</summary>
public enum MapThingKind
{
    Monster = 1,
    FarmingGround = 2,
    Dungeon = 3,
    BotCity = 4,
    AllianceBuilding = 5,
    Throne = 6,
}
