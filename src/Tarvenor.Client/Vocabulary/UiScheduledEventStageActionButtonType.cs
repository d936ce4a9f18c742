namespace Tarvenor.Vocabulary;

/// <summary>Where the button of an event stage leads.</summary>
public enum UiScheduledEventStageActionButtonType
{
    Invalid = 0,
    Research = 1,
    TrainTroops = 2,
    TrainFortifications = 3,
    Build = 4,
    KillEnemyTroops = 5,
    Gather = 6,
    KillMonsters = 7,
}
