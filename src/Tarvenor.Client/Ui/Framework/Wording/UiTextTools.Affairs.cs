/*
 * Chooses text keys for marches and city tasks and has them localised by the class's shared
 * `Localize`. For tasks the action type decides first: anything but `GoToBuilding` gives
 * `task_finished`, whatever the category. Otherwise the category names what can be started, and
 * `name` matters only for `DivinePower`, where it completes the key: "x" gives `research_x`.
 */
using Tarvenor.Ui.Data.Affairs;

namespace Tarvenor.Ui.Framework.Wording;

/// <summary>Texts about running and possible tasks.</summary>
public static partial class UiTextTools
{
    /// <summary>
    /// `isOwn` makes a difference only for reinforcements. Farming and occupying share one
    /// headline, and a type without a line of its own, including a newly added one, is shown as
    /// plundering.
    /// </summary>
    public static string GetMarchHeadline(UiMarchType marchType, bool isOwn) => Localize("base.affairs", marchType switch
    {
        UiMarchType.Farming or UiMarchType.Occupying => "type_farmingGround",
        UiMarchType.Trade => "type_trading",
        UiMarchType.Espionage => "type_espionage",
        UiMarchType.MonsterAttack => "type_attacking",
        UiMarchType.Returning => "type_returning",
        UiMarchType.ReturningEspionage => "type_returning_espionage",
        UiMarchType.RallyAttack => "type_rally_attack",
        UiMarchType.RallySupport => "type_rally_support",
        UiMarchType.Reinforcement => isOwn ? "type_reinforcement_own" : "type_reinforcement_foreign",
        UiMarchType.Construct => "type_ab_construct",
        UiMarchType.Garrison => "type_ab_garrison",
        UiMarchType.Destruct => "type_ab_destruct",
        UiMarchType.Repair => "type_ab_repair",
        _ => "type_plundering",
    }, false);

    /// <summary>
    /// The amount is formatted by `FormatTroopAmount` and put in brackets after the localised
    /// words.
    /// </summary>
    public static string FormatHealingTroops(int amount) => $"{Localize("base.buildings", "healing_troops", false)} ({FormatTroopAmount(amount)})";

    /// <summary>The text for a finished task, or for what can be started in an idle place.</summary>
    /// <param name="name">Of a research, where it is done.</param>
    public static string GetTaskFinishedText(CityTaskActionType actionType, UiAffairsCategory category, string? name) => Localize("base.affairs",
        actionType != CityTaskActionType.GoToBuilding ? "task_finished" : category switch
        {
            UiAffairsCategory.Building => "create_a_building",
            UiAffairsCategory.TroopTraining => "train_more_troops",
            UiAffairsCategory.Fortifications => "create_more_fortifications",
            UiAffairsCategory.TroopHealing => "heal_your_troops",
            UiAffairsCategory.Ceremony => "start_a_ceremony",
            UiAffairsCategory.Crafting => "start_crafting",
            UiAffairsCategory.ResurrectGuardian => "resurrect_a_guardian",
            UiAffairsCategory.DivinePower => $"research_{name}",
            _ => "task_finished",
        }, false);
}
