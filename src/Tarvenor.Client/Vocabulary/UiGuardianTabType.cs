namespace Tarvenor.Vocabulary;

/// Pages of the guardian screen.
public enum UiGuardianTabType
{
    Invalid = 0,
    Info = 1,
    Skills = 2,
    Equipment = 3,
}
