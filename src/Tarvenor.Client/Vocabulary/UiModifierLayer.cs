namespace Tarvenor.Vocabulary;

/// <summary>In which round a bonus is counted.</summary>
public enum UiModifierLayer
{
    Invalid = 0,
    First = 1,
    Second = 2,
    Third = 3,
}
