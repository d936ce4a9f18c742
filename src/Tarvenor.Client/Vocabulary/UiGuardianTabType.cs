namespace Tarvenor.Vocabulary;

/// <summary>Pages of the guardian screen.</summary>
public enum UiGuardianTabType
{
    Invalid = 0,
    Info = 1,
    Skills = 2,
    Equipment = 3,
}
