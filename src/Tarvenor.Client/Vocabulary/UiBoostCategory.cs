namespace Tarvenor.Vocabulary;

/// <summary>Groups of boosts, of which one can be active at a time.</summary>
public enum UiBoostCategory
{
    INVALID = 0,
    ECONOMY = 1,
    ELEMENTAL_DAMAGE = 2,
    ELEMENTAL_PROTECTION = 3,
    MARCH = 4,
    REGENERATION = 5,
    SHIELD = 6,
    TIME = 7,
    WAR = 8,
}
