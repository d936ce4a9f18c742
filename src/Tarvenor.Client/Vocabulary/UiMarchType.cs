/*
 * Invalid is -1 and Farming is 0, so an unset field reads as a farming march, not as Invalid.
 */
namespace Tarvenor.Vocabulary;

/// <summary>What a march is out for.</summary>
public enum UiMarchType
{
    Invalid = -1,
    Farming = 0,
    Plundering = 1,
    Trade = 2,
    Espionage = 3,
    MonsterAttack = 4,
    Occupying = 5,
    Returning = 6,
    ReturningEspionage = 7,
    RallyAttack = 8,
    RallySupport = 9,
    Reinforcement = 10,
    Construct = 11,
    Garrison = 12,
    Destruct = 13,
    Repair = 14,
}
