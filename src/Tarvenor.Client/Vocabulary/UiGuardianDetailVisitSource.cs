namespace Tarvenor.Vocabulary;

/// <summary>From where the guardian screen was opened.</summary>
public enum UiGuardianDetailVisitSource
{
    Default = 0,
    EvolveSummonShortcut = 1,
    GuardianLink = 2,
}
