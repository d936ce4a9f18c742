namespace Tarvenor.Vocabulary;

/// The element of a guardian.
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
