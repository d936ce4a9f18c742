namespace Tarvenor.Vocabulary;

/// <summary>What has become of a guardian.</summary>
public enum UiGuardianState
{
    Invalid = -1,
    NotSummoned = 0,
    Summoned = 1,
    Captured = 2,
    ToBeSacrificed = 3,
    Sacrificed = 4,
    Released = 5,
}
