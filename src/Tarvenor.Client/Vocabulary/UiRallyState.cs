namespace Tarvenor.Vocabulary;

/// <summary>How far a rally has come.</summary>
public enum UiRallyState
{
    Invalid = 0,
    WaitingToBeLaunched = 1,
    OnWayToTarget = 2,
}
