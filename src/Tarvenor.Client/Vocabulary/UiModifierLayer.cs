namespace Tarvenor.Vocabulary;

/// In which round a bonus is counted.
public enum UiModifierLayer
{
    Invalid = 0,
    First = 1,
    Second = 2,
    Third = 3,
}
