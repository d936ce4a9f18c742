/*
 * Holds the lookup tables that turn task data into looks: action type to mode, caption key and
 * optional button colour, then mode to colours, sound and click effect. GetCategory sorts a task
 * into the category that stands for its picture, and Captions gives the text key for that
 * category. Captions has no entry for marches or for queues on offer. The strings are keys to be
 * localized, not texts to be shown as they are.
 */
using Tarvenor.Services.Sounds;
using Tarvenor.Ui.Data.Affairs;
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Styles;

namespace Tarvenor.Ui.Hud.Affairs;

/// <summary>How the task list shows each kind of task and action.</summary>
static class TaskViews
{
    public const string GO_THERE = "base.affairs.button_goto";

    public static readonly UiTextStyle Time = new() { Color = Color.White }, TimeOnYellow = new() { Color = Theme.Caption(ButtonKind.Yellow) };

    /// <summary>
    /// Reading a mode without an entry through the indexer throws, so a new UiTask.Mode needs a
    /// line here. A null colour means that the mode sets none for the progress bar.
    /// </summary>
    public static readonly Dictionary<UiTask.Mode, UiTaskModeConfig> Modes = new()
    {
        [UiTask.Mode.Goto] = new(ButtonKind.LightBlue, null),
        [UiTask.Mode.Speedup] = new(ButtonKind.Yellow, Theme.Gold400),
        [UiTask.Mode.Finish] = new(ButtonKind.Green, Theme.Positive, GameSound.FreeFinish, m_hasClickEffect: true),
        [UiTask.Mode.Help] = new(ButtonKind.LightBlue, Theme.Sky, GameSound.AskForHelp, m_hasClickEffect: true),
        [UiTask.Mode.GotoMarch] = new(ButtonKind.LightBlue, Theme.Turquoise400),
        [UiTask.Mode.Rally] = new(ButtonKind.LightBlue, Theme.Negative),
        [UiTask.Mode.QueueBuyable] = new(ButtonKind.Instant, null),
    };

    /// <summary>
    /// Claim shares the Finish mode, and with it the sound and the click effect, but replaces its
    /// green button with a yellow one. SpeedUp names no caption, so its button has room for the
    /// remaining time.
    /// </summary>
    public static readonly Dictionary<CityTaskActionType, UiCityTaskActionViewConfig> Actions = new()
    {
        [CityTaskActionType.Finish] = new(UiTask.Mode.Finish, "base.label.finish_free"),
        [CityTaskActionType.Claim] = new(UiTask.Mode.Finish, "base.ui.claim", ButtonKind.Yellow),
        [CityTaskActionType.RequestHelp] = new(UiTask.Mode.Help, "base.tasklist.ask_for_help"),
        [CityTaskActionType.SpeedUp] = new(UiTask.Mode.Speedup),
        [CityTaskActionType.GoToBuilding] = new(UiTask.Mode.Goto, GO_THERE),
    };

    /// <summary>What a suggestion is called below its picture.</summary>
    public static readonly Dictionary<UiTask.Category, string> Captions = new()
    {
        [UiTask.Category.Construct] = "base.tasklist.build",
        [UiTask.Category.Research] = "base.tasklist.research",
        [UiTask.Category.Ceremony] = "enums.visitbuilding.Sanctuary",
        [UiTask.Category.Training] = "base.tasklist.train",
        [UiTask.Category.Fortification] = "base.troops.on_the_walls",
        [UiTask.Category.Heal] = "base.tasklist.heal",
        [UiTask.Category.Crafting] = "base.label.craft",
    };

    /// <summary>
    /// The order of the arms matters: the task type is judged first, so a rally counts as March
    /// whatever its category field holds. The city category is reached when the type is neither a
    /// march, a rally nor an offer. An offer whose queue type is neither Training nor Research
    /// falls to EmptyPremiumBuilding, and an unlisted category to Construct.
    /// </summary>
    public static UiTask.Category GetCategory(in TaskRootInformationStruct task) => (task.m_taskType, task.m_queueType, task.m_cityTaskData.m_category) switch
    {
        (TaskType.March or TaskType.Rally, _, _) => UiTask.Category.March,
        (TaskType.None, UiTaskQueueType.Training, _) => UiTask.Category.EmptyPremiumTraining,
        (TaskType.None, UiTaskQueueType.Research, _) => UiTask.Category.EmptyPremiumResearch,
        (TaskType.None, _, _) => UiTask.Category.EmptyPremiumBuilding,
        (_, _, UiAffairsCategory.TroopTraining) => UiTask.Category.Training,
        (_, _, UiAffairsCategory.Fortifications) => UiTask.Category.Fortification,
        (_, _, UiAffairsCategory.TroopHealing or UiAffairsCategory.ResurrectGuardian) => UiTask.Category.Heal,
        (_, _, UiAffairsCategory.Ceremony) => UiTask.Category.Ceremony,
        (_, _, UiAffairsCategory.Crafting) => UiTask.Category.Crafting,
        (_, _, UiAffairsCategory.DivinePower) => UiTask.Category.Research,
        _ => UiTask.Category.Construct,
    };
}
