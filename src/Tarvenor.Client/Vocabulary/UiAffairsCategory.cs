/*
 * Tells running works apart by group, with None at 0 as the value of an unset field.
 */
namespace Tarvenor.Vocabulary;

/// <summary>Groups of running works.</summary>
public enum UiAffairsCategory
{
    None = 0,
    Building = 1,
    TroopTraining = 2,
    Fortifications = 3,
    TroopHealing = 4,
    Ceremony = 5,
    Crafting = 6,
    ResurrectGuardian = 7,
    DivinePower = 8,
}
