namespace Tarvenor.Vocabulary;

/// What a cost is paid for.
public enum UiEconomyType
{
    Invalid = 0,
    Build = 1,
    Upgrade = 2,
    Research = 3,
}
