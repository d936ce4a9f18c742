namespace Tarvenor.Vocabulary;

/// <summary>Values of a troop that screens compare.</summary>
public enum UiTroopStat
{
    BattleDamage = 0,
    SiegeDamage = 1,
    Defense = 2,
    ElementalForce = 3,
    Loot = 4,
    MarchSpeed = 5,
    Upkeep = 6,
    Power = 7,
    ConstructionPoints = 8,
}
