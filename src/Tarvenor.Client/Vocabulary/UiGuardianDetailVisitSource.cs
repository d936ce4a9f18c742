namespace Tarvenor.Vocabulary;

/// From where the guardian screen was opened.
public enum UiGuardianDetailVisitSource
{
    Default = 0,
    EvolveSummonShortcut = 1,
    GuardianLink = 2,
}
