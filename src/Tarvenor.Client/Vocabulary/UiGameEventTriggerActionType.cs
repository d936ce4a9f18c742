/*
 * Numbers the deeds that events count, with Invalid at 0, so an unset field doesn't pass for a
 * real deed.
 */
namespace Tarvenor.Vocabulary;

/// <summary>Deeds that earn points in events.</summary>
public enum UiGameEventTriggerActionType
{
    Invalid = 0,
    Research = 1,
    TrainTroops = 2,
    TrainFortifications = 3,
    Build = 4,
    KillEnemyTroops = 5,
    CollectFromFarmingGround = 6,
    CollectFromShrine = 7,
    KillMonster = 8,
    RaidDungeon = 9,
    MonsterMaterialLootFromMonsterAttack = 10,
    GuardianEvolve = 11,
    GuardianLevelUp = 12,
}
