namespace Tarvenor.Vocabulary;

/// How far a mission has come.
public enum UiMissionState
{
    None = 0,
    Claimable = 1,
    Claimed = 2,
    Open = 3,
}
