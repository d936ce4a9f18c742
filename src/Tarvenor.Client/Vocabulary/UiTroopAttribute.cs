namespace Tarvenor.Vocabulary;

/// <summary>What a troop is and does; one troop can have several.</summary>
[Flags]
public enum UiTroopAttribute
{
    None = 0,
    Siege = 8,
    Ranged = 16,
    Cavalry = 32,
    Plunderer = 64,
    Infantry = 128,
    Undead = 256,
    Fortification = 512,
    Trap = 1024,
    All = 65535,
}
