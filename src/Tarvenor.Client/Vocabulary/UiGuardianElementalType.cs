namespace Tarvenor.Vocabulary;

/// <summary>The element of a guardian.</summary>
public enum UiGuardianElementalType
{
    Invalid = -1,
    None = 0,
    Earth = 1,
    Fire = 2,
    Ice = 3,
    Thunder = 4,
    Venom = 5,
}
