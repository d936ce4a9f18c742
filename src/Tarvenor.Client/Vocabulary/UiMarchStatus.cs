namespace Tarvenor.Vocabulary;

/// <summary>Where a march is.</summary>
public enum UiMarchStatus
{
    None = 0,
    EnRoute = 1,
    AtLocation = 2,
    Returning = 3,
    Stationed = 4,
}
