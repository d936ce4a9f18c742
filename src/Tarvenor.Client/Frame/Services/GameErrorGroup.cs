namespace Tarvenor.Frame.Services;

/// <summary>Which part of the game server refused a request: `errorGroup` of `GameError`.</summary>
public enum GameErrorGroup
{
    UNKNOWN = -1,
    GENERIC = 1,
    INVENTORY = 2,
    ILLEGAL_ACTION_REQUEST = 3,
    VISITOR = 4,
    MAP = 5,
    ALLIANCE = 6,
    MESSAGE = 7,
    NICKNAME = 8,
    EMAIL = 9,
    PASSWORD = 10,
    ACCOUNT = 11,
    STARTER_REWARDS = 12,
    AVATAR = 13,
    CITY_GUARDIAN = 14,
    RALLY = 15,
    SOCKET_SERVER = 20,
    FATAL_SERVER = 10001,
}
