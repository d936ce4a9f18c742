namespace Tarvenor.Vocabulary;

/// <summary>What a building lets its owner have more of.</summary>
public enum UiSupportedType
{
    INVALID = 0,
    FORTIFICATIONS = 1,
    CEREMONIES = 2,
    HELPS = 3,
    TRADE_CARTS = 4,
    REINFORCEMENT = 5,
    TELEPORT_DISTANCE = 6,
    SLOTS = 7,
    RALLY_ATTACK_CAPACITY = 8,
    TRADE_LOAD = 9,
}
