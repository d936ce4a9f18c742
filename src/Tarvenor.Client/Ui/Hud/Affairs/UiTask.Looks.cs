using Tarvenor.Services.Sounds;
using Tarvenor.Ui.Data.Affairs;
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Kit;

namespace Tarvenor.Ui.Hud.Affairs;

/// How each kind of entry is dressed.
public sealed partial class UiTask
{
    /// What a press does.
    public enum Mode
    {
        Goto = 0,
        Speedup = 1,
        Finish = 2,
        Help = 3,
        GotoMarch = 4,
        Rally = 5,
        QueueBuyable = 6,
    }

    /// What it is about. Its icon bears the same name.
    public enum Category
    {
        March = 0,
        Construct = 1,
        Research = 2,
        Ceremony = 3,
        Training = 4,
        Fortification = 5,
        Heal = 6,
        EmptyPremiumBuilding = 7,
        EmptyPremiumTraining = 8,
        EmptyPremiumResearch = 9,
        Hunt = 10,
        Crafting = 11,
    }

    static readonly Dictionary<Mode, UiTaskModeConfig> s_modes = new()
    {
        [Mode.Goto] = new(null),
        [Mode.Speedup] = new(Theme.Gold400),
        [Mode.Finish] = new(Theme.Positive, GameSound.FreeFinish),
        [Mode.Help] = new(Theme.Sky, GameSound.AskForHelp),
        [Mode.GotoMarch] = new(Theme.Turquoise400),
        [Mode.Rally] = new(Theme.Negative),
        [Mode.QueueBuyable] = new(null),
    };

    static readonly Dictionary<CityTaskActionType, UiCityTaskActionViewConfig> s_actions = new()
    {
        [CityTaskActionType.Finish] = new(Mode.Finish, "base.label.finish_free"),
        [CityTaskActionType.Claim] = new(Mode.Finish, "base.ui.claim"),
        [CityTaskActionType.RequestHelp] = new(Mode.Help, "base.tasklist.ask_for_help"),
        [CityTaskActionType.SpeedUp] = new(Mode.Speedup),
        [CityTaskActionType.GoToBuilding] = new(Mode.Goto),
    };

    public static Sprite? GetIcon(Category category) => Art.Icon($"task/{category}");

    static Category GetCategory(in TaskRootInformationStruct task) => (task.m_taskType, task.m_queueType, task.m_cityTaskData.m_category) switch
    {
        (TaskType.March or TaskType.Rally, _, _) => Category.March,
        (TaskType.None, UiTaskQueueType.Training, _) => Category.EmptyPremiumTraining,
        (TaskType.None, UiTaskQueueType.Research, _) => Category.EmptyPremiumResearch,
        (TaskType.None, _, _) => Category.EmptyPremiumBuilding,
        (_, _, UiAffairsCategory.TroopTraining) => Category.Training,
        (_, _, UiAffairsCategory.Fortifications) => Category.Fortification,
        (_, _, UiAffairsCategory.TroopHealing or UiAffairsCategory.ResurrectGuardian) => Category.Heal,
        (_, _, UiAffairsCategory.Ceremony) => Category.Ceremony,
        (_, _, UiAffairsCategory.Crafting) => Category.Crafting,
        (_, _, UiAffairsCategory.DivinePower) => Category.Research,
        _ => Category.Construct,
    };

    UiCityTaskActionViewConfig GetViewConfig() => m_rootTaskData.m_taskType switch
    {
        TaskType.None => new(Mode.QueueBuyable),
        TaskType.CityTask => s_actions[m_rootTaskData.m_cityTaskData.m_actionType],
        _ when RallyId > 0 => new(Mode.Rally),
        _ when IsMarchMoving && MarchType != UiMarchType.RallyAttack => new(Mode.Speedup),
        _ when MarchType is UiMarchType.RallySupport or UiMarchType.Reinforcement or UiMarchType.Garrison => new(Mode.GotoMarch, "base.affairs.button_goto"),
        _ => new(Mode.GotoMarch),
    };
}
