namespace Tarvenor.Rules;

/// The values of a troop that modifiers can change.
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
