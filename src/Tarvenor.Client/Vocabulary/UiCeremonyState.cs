namespace Tarvenor.Vocabulary;

/// <summary>How far a ceremony has come.</summary>
public enum UiCeremonyState
{
    Open = 0,
    Running = 1,
    Claimable = 2,
    Claimed = 3,
    Invalid = 4,
}
