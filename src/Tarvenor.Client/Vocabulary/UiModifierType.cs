namespace Tarvenor.Vocabulary;

/// Whom a bonus helps or hurts.
public enum UiModifierType
{
    Invalid = 0,
    Buff = 1,
    EnemyDebuff = 2,
    SelfDebuff = 3,
    TroopImprovement = 4,
}
