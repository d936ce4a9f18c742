namespace Tarvenor.Vocabulary;

/// Places to gather at.
public enum UiFarmingGroundType
{
    Invalid = 0,
    Farm = 1,
    Mine = 2,
    Quarry = 3,
    Shrine = 4,
}
