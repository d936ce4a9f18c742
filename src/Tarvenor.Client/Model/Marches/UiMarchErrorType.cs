using Tarvenor.Rules;

namespace Tarvenor.Model.Marches;

/// <summary>Refusals after which the army setup closes, unless the player can change his army. The numbers are the server's error codes.</summary>
public enum UiMarchErrorType
{
    None = -1,
    RallyDuplicate = RefusalCode.RALLY_DUPLICATE,
    RallyNotFound = RefusalCode.RALLY_GONE,
    RallyAlreadyJoined = RefusalCode.RALLY_ALREADY_JOINED,
    RallyAlreadyFull = RefusalCode.RALLY_FULL,
    RallyTroopSizeExceeded = RefusalCode.RALLY_TOO_LARGE,
    DungeonExpiresBeforeArrival = RefusalCode.DUNGEON_CLOSES_BEFORE,
    DungeonExpired = 38,
    ReinforcementCapacityExceeded = RefusalCode.HOST_HAS_NO_ROOM,
    ReinforcingInvalidPlayer = RefusalCode.WRONG_HOST,
    MapTargetNotAvailable = RefusalCode.TARGET_GONE,
    NotAllowed = RefusalCode.NOT_ALLOWED,
    WrongState = RefusalCode.WRONG_STATE,
    TargetIsAlly = RefusalCode.TARGET_IS_ALLY,
    NoThroneWar = RefusalCode.NO_WAR,
}
