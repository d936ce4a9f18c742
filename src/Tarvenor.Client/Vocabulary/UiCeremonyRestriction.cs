namespace Tarvenor.Vocabulary;

/// <summary>Why a ceremony cannot be started now.</summary>
[Flags]
public enum UiCeremonyRestriction
{
    None = 0,
    TooManyTasksRunning = 1,
    NeedsToClaimFirst = 2,
    AlreadyRunning = 4,
}
