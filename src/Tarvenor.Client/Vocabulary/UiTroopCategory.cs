namespace Tarvenor.Vocabulary;

/// <summary>Groups of troops by how they die.</summary>
[Flags]
public enum UiTroopCategory
{
    Invalid = 0,
    Mortal = 1,
    Special = 2,
    Immortal = 4,
    Fortification = 8,
    All = 65535,
}
