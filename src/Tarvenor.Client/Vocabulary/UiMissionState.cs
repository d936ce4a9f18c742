namespace Tarvenor.Vocabulary;

/// <summary>How far a mission has come.</summary>
public enum UiMissionState
{
    None = 0,
    Claimable = 1,
    Claimed = 2,
    Open = 3,
}
