namespace Tarvenor.Vocabulary;

/// Why a ceremony cannot be started now.
[Flags]
public enum UiCeremonyRestriction
{
    None = 0,
    TooManyTasksRunning = 1,
    NeedsToClaimFirst = 2,
    AlreadyRunning = 4,
}
