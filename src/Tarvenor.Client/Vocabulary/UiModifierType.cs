namespace Tarvenor.Vocabulary;

/// <summary>Whom a bonus helps or hurts.</summary>
public enum UiModifierType
{
    Invalid = 0,
    Buff = 1,
    EnemyDebuff = 2,
    SelfDebuff = 3,
    TroopImprovement = 4,
}
