namespace Tarvenor.Vocabulary;

/// <summary>What a cost is paid for.</summary>
public enum UiEconomyType
{
    Invalid = 0,
    Build = 1,
    Upgrade = 2,
    Research = 3,
}
