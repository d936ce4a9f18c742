namespace Tarvenor.Rules;

/// <summary>The values of a troop that modifiers can change.</summary>
public enum TroopValue
{
    FieldDamage,
    SiegeDamage,
    Defense,
    ElementalForce,
    Loot,
    Speed,
    Upkeep,
    Cost,
    FortificationDamage,
    FortificationDefense,
}
