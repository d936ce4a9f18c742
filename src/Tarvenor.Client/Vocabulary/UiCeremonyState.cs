namespace Tarvenor.Vocabulary;

/// How far a ceremony has come.
public enum UiCeremonyState
{
    Open = 0,
    Running = 1,
    Claimable = 2,
    Claimed = 3,
    Invalid = 4,
}
