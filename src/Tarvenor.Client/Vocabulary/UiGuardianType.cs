/*
 * Numbers the guardian families from 1, leaving 0 for none.
 */
namespace Tarvenor.Vocabulary;

/// <summary>Families of guardians.</summary>
public enum UiGuardianType
{
    None = 0,
    Assassin = 1,
    Elemental = 2,
    Healer = 3,
    Siege = 4,
    Underworld = 5,
}
