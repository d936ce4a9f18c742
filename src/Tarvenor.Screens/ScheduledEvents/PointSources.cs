namespace Tarvenor.Ui.Screens.ScheduledEvents;

/// <summary>The order in which the deeds of a stage are explained.</summary>
public static class PointSources
{
    /// <summary>Priorities, the highest first. Deeds without one are not explained.</summary>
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

    /// <summary>Shrines are explained together with farming grounds, and fortifications together with troops.</summary>
    public static List<UiGameEventTriggerActionType> Sort(IEnumerable<UiGameEventTriggerActionType> deeds) =>
        [.. deeds.Select(Merge).Distinct().Where(s_triggerTypePrios.ContainsKey).OrderByDescending(deed => s_triggerTypePrios[deed])];

    static UiGameEventTriggerActionType Merge(UiGameEventTriggerActionType deed) => deed switch
    {
        UiGameEventTriggerActionType.CollectFromShrine => UiGameEventTriggerActionType.CollectFromFarmingGround,
        UiGameEventTriggerActionType.TrainFortifications => UiGameEventTriggerActionType.TrainTroops,
        _ => deed,
    };
}
