namespace Tarvenor.Vocabulary;

/// <summary>Where a guardian wears a piece of gear.</summary>
public enum UiGuardianGearSlot
{
    Invalid = 0,
    Trinket = 1,
    Weapon = 2,
    Armor = 3,
    Helmet = 4,
    Ring = 5,
    Amulet = 6,
}
