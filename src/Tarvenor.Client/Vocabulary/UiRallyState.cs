namespace Tarvenor.Vocabulary;

/// How far a rally has come.
public enum UiRallyState
{
    Invalid = 0,
    WaitingToBeLaunched = 1,
    OnWayToTarget = 2,
}
