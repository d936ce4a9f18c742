namespace Tarvenor.Vocabulary;

/// <summary>Places to gather at.</summary>
public enum UiFarmingGroundType
{
    Invalid = 0,
    Farm = 1,
    Mine = 2,
    Quarry = 3,
    Shrine = 4,
}
