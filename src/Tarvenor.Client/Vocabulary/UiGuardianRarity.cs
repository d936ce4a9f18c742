namespace Tarvenor.Vocabulary;

/// <summary>How hard a guardian is to get.</summary>
public enum UiGuardianRarity
{
    Invalid = 0,
    Common = 1,
    Epic = 2,
    Legendary = 3,
}
