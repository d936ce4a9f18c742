/*
 * Translates events, missions and daily tasks from the server's values into those of the screens.
 * Daily tasks travel as words and can be read both ways through a table; the rest goes one way, by
 * a switch or by a cast of the number. MapToButtonType is a second step: it takes a trigger action
 * that Convert has already translated and picks the button for it. Unknown input ends in an
 * Invalid or None member instead of an exception.
 */
namespace Tarvenor.Vocabulary.Converters;

/// <summary>Events, missions and daily rewards.</summary>
public static partial class UiEnumHelper
{
    /// <summary>
    /// The words are compared exactly, case included, so "login" would not find the row of "LOGIN".
    /// The two sides often differ in wording, as "DIVINE_POWER_FINISHED" and FinishResearch do, so
    /// a member cannot be derived from its word and needs a row.
    /// </summary>
    static readonly EnumPairs<string, DailyRewardsTaskType> s_dailyTasks = new(
        "", DailyRewardsTaskType.Invalid,
        ("LOGIN", DailyRewardsTaskType.Login),
        ("BUILDINGS_UPGRADED", DailyRewardsTaskType.UpgradeBuilding),
        ("GOLD_FARMED", DailyRewardsTaskType.FarmGold),
        ("BRICK_FARMED", DailyRewardsTaskType.FarmBricks),
        ("FOOD_FARMED", DailyRewardsTaskType.FarmFood),
        ("WORSHIP_FARMED", DailyRewardsTaskType.FarmWorship),
        ("ALLIANCE_HELP_GIVEN", DailyRewardsTaskType.GiveAllianceHelp),
        ("RESOURCES_TRADED", DailyRewardsTaskType.TradeResources),
        ("MONSTERS_KILLED", DailyRewardsTaskType.KillMonster),
        ("APOSTATES_KILLED", DailyRewardsTaskType.KillApostate),
        ("TROOPS_TRAINED", DailyRewardsTaskType.TrainTroops),
        ("CEREMONIES_CLAIMED", DailyRewardsTaskType.ClaimCeremonies),
        ("DIVINE_POWER_FINISHED", DailyRewardsTaskType.FinishResearch),
        ("TROOPS_HEALED", DailyRewardsTaskType.HealTroops),
        ("VISITOR_CHEST_CLAIMED", DailyRewardsTaskType.OpenVisitorChest),
        ("PURCHASED_IN_BAZAAR", DailyRewardsTaskType.BuyInBazar),
        ("CHEST_OPENED", DailyRewardsTaskType.OpenChestInInventory),
        ("BOOST_USED", DailyRewardsTaskType.UseBoostItem),
        ("FORTIFICATIONS_BUILT", DailyRewardsTaskType.CreateFortifications));

    /// <summary>
    /// Members are matched by name, so the two enumerations may be numbered differently. A kind of
    /// event without an arm reads as None.
    /// </summary>
    public static UiContinuousEventType Convert(Resp.GameEventType type) => type switch
    {
        Resp.GameEventType.GameEventType_SOLO => UiContinuousEventType.Solo,
        Resp.GameEventType.GameEventType_GLOBAL => UiContinuousEventType.Global,
        Resp.GameEventType.GameEventType_ALLIANCE => UiContinuousEventType.Alliance,
        _ => UiContinuousEventType.None,
    };

    /// <summary>
    /// Unlike the event type above, this is a cast: 2 stays 2, which holds only while both
    /// enumerations use the same numbers.
    /// </summary>
    public static UiContinuousEventUpdateSource Convert(Resp.GameEventUpdateNotificationSource source) =>
        IsWithin((int)source, 1, 2) ? (UiContinuousEventUpdateSource)source : UiContinuousEventUpdateSource.Invalid;

    /// <summary>
    /// The result is what MapToButtonType expects. A number outside the range becomes Invalid,
    /// which has no arm there and so leads to the Invalid button.
    /// </summary>
    public static UiGameEventTriggerActionType Convert(Resp.GameEventTriggerActionType type) =>
        IsWithin((int)type, 1, 12) ? (UiGameEventTriggerActionType)type : UiGameEventTriggerActionType.Invalid;

    /// <summary>Where the player goes to earn points that way.</summary>
    public static UiScheduledEventStageActionButtonType MapToButtonType(UiGameEventTriggerActionType type) => type switch
    {
        UiGameEventTriggerActionType.Research => UiScheduledEventStageActionButtonType.Research,
        UiGameEventTriggerActionType.TrainTroops => UiScheduledEventStageActionButtonType.TrainTroops,
        UiGameEventTriggerActionType.TrainFortifications => UiScheduledEventStageActionButtonType.TrainFortifications,
        UiGameEventTriggerActionType.Build => UiScheduledEventStageActionButtonType.Build,
        UiGameEventTriggerActionType.KillEnemyTroops => UiScheduledEventStageActionButtonType.KillEnemyTroops,
        UiGameEventTriggerActionType.CollectFromFarmingGround or UiGameEventTriggerActionType.CollectFromShrine => UiScheduledEventStageActionButtonType.Gather,
        UiGameEventTriggerActionType.KillMonster or UiGameEventTriggerActionType.MonsterMaterialLootFromMonsterAttack =>
            UiScheduledEventStageActionButtonType.KillMonsters,
        _ => UiScheduledEventStageActionButtonType.Invalid,
    };

    /// <summary>
    /// A state without an arm reads as None, so a caller can tell it from Open.
    /// </summary>
    public static UiMissionState Convert(Resp.MissionState state) => state switch
    {
        Resp.MissionState.OPEN => UiMissionState.Open,
        Resp.MissionState.CLAIMABLE => UiMissionState.Claimable,
        Resp.MissionState.CLAIMED => UiMissionState.Claimed,
        _ => UiMissionState.None,
    };

    /// <summary>
    /// Shares its result type with the overload for MissionAction, so the screens handle one set of
    /// mission types whichever of the two the server sends.
    /// </summary>
    public static UiMissionType Convert(Resp.MissionType type) => type switch
    {
        Resp.MissionType.BUILD => UiMissionType.Build,
        Resp.MissionType.TRAIN => UiMissionType.Train,
        Resp.MissionType.RESEARCH => UiMissionType.Research,
        Resp.MissionType.HUNT => UiMissionType.Hunt,
        _ => UiMissionType.None,
    };

    /// <summary>
    /// Must stay in step with the overload for MissionType: a new kind of mission needs an arm in
    /// both, or it reads as None from one of them.
    /// </summary>
    public static UiMissionType Convert(Resp.MissionAction action) => action switch
    {
        Resp.MissionAction.BUILD_ACTION => UiMissionType.Build,
        Resp.MissionAction.TRAIN_ACTION => UiMissionType.Train,
        Resp.MissionAction.RESEARCH_ACTION => UiMissionType.Research,
        Resp.MissionAction.HUNT_ACTION => UiMissionType.Hunt,
        _ => UiMissionType.None,
    };

    /// <summary>Of a word of the server, like "TROOPS_TRAINED".</summary>
    public static DailyRewardsTaskType Convert(string? task) => task == null ? DailyRewardsTaskType.Invalid : s_dailyTasks.Right(task);
    /// <summary>
    /// The way back to the server's word. Each listed task has a single word, so the result
    /// converts to the same task again. A task without a row gives the table's default text.
    /// </summary>
    public static string Convert(DailyRewardsTaskType type) => s_dailyTasks.Left(type);
}
