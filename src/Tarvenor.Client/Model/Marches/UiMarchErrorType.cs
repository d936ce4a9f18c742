namespace Tarvenor.Model.Marches;

/// Refusals after which the army setup closes, unless the player can change his army. The numbers are the server's error codes.
public enum UiMarchErrorType
{
    None = -1,
    RallyDuplicate = 800,
    RallyNotFound = 801,
    RallyAlreadyJoined = 802,
    RallyAlreadyFull = 805,
    RallyTroopSizeExceeded = 806,
    DungeonExpiresBeforeArrival = 808,
    DungeonExpired = 38,
    ReinforcementCapacityExceeded = 47,
    ReinforcingInvalidPlayer = 48,
    MapTargetNotAvailable = 10002,
}
