namespace Tarvenor.Vocabulary;

/// Where a piece of gear is.
public enum UiGuardianGearState
{
    Invalid = 0,
    InCrafting = 1,
    Unequipped = 2,
    Equipped = 3,
}
