namespace Tarvenor.Ui.Screens.ScheduledEvents;

/// Which deeds of a stage are explained, and in which order.
public static class PointSources
{
    /// The highest first. Deeds that are not named are not explained.
    static readonly Dictionary<UiGameEventTriggerActionType, int> s_triggerTypePrios = new()
    {
        [UiGameEventTriggerActionType.CollectFromFarmingGround] = 20,
        [UiGameEventTriggerActionType.Build] = 15,
        [UiGameEventTriggerActionType.Research] = 14,
        [UiGameEventTriggerActionType.MonsterMaterialLootFromMonsterAttack] = 10,
        [UiGameEventTriggerActionType.KillMonster] = 9,
        [UiGameEventTriggerActionType.TrainTroops] = 5,
        [UiGameEventTriggerActionType.KillEnemyTroops] = 3,
    };

    /// Shrines are explained together with farming grounds, and fortifications together with troops.
    public static List<UiGameEventTriggerActionType> Sort(IEnumerable<UiGameEventTriggerActionType> deeds) =>
        [.. deeds.Select(Merge).Distinct().Where(s_triggerTypePrios.ContainsKey).OrderByDescending(deed => s_triggerTypePrios[deed])];

    static UiGameEventTriggerActionType Merge(UiGameEventTriggerActionType deed) => deed switch
    {
        UiGameEventTriggerActionType.CollectFromShrine => UiGameEventTriggerActionType.CollectFromFarmingGround,
        UiGameEventTriggerActionType.TrainFortifications => UiGameEventTriggerActionType.TrainTroops,
        _ => deed,
    };
}
