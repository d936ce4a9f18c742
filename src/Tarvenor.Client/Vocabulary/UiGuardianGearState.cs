namespace Tarvenor.Vocabulary;

/// <summary>Where a piece of gear is.</summary>
public enum UiGuardianGearState
{
    Invalid = 0,
    InCrafting = 1,
    Unequipped = 2,
    Equipped = 3,
}
