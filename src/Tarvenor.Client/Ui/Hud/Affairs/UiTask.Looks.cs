/*
 * Decides how an entry looks from the data in m_rootTaskData. GetViewConfig picks a mode, a
 * caption key and perhaps a button colour; ApplyConfig then looks the mode up in s_modes and
 * dresses the bar, the button, the sounds and the time. ApplyConfig also reads m_view, so that
 * field has to hold the matching view config before the call. GetCategory and GetIcon choose the
 * picture separately from the mode.
 */
using Tarvenor.Services.Sounds;
using Tarvenor.Ui.Data.Affairs;
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Styles;

namespace Tarvenor.Ui.Hud.Affairs;

/// The look of each kind of entry.
public sealed partial class UiTask
{
    /// What a click on the button does.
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

    /// The kind of work. Its icon has the same name.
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

    const string GO_THERE = "base.affairs.button_goto";

    static readonly UiTextStyle s_time = new() { Color = Color.White }, s_timeOnYellow = new() { Color = Theme.Caption(ButtonKind.Yellow) };

    /// <summary>
    /// ApplyConfig reads this through the indexer, which throws for a mode without an entry.
    /// </summary>
    static readonly Dictionary<Mode, UiTaskModeConfig> s_modes = new()
    {
        [Mode.Goto] = new(ButtonKind.LightBlue, null),
        [Mode.Speedup] = new(ButtonKind.Yellow, Theme.Gold400),
        [Mode.Finish] = new(ButtonKind.Green, Theme.Positive, GameSound.FreeFinish, m_hasClickEffect: true),
        [Mode.Help] = new(ButtonKind.LightBlue, Theme.Sky, GameSound.AskForHelp, m_hasClickEffect: true),
        [Mode.GotoMarch] = new(ButtonKind.LightBlue, Theme.Turquoise400),
        [Mode.Rally] = new(ButtonKind.LightBlue, Theme.Negative),
        [Mode.QueueBuyable] = new(ButtonKind.Instant, null),
    };

    static readonly Dictionary<CityTaskActionType, UiCityTaskActionViewConfig> s_actions = new()
    {
        [CityTaskActionType.Finish] = new(Mode.Finish, "base.label.finish_free"),
        [CityTaskActionType.Claim] = new(Mode.Finish, "base.ui.claim", ButtonKind.Yellow),
        [CityTaskActionType.RequestHelp] = new(Mode.Help, "base.tasklist.ask_for_help"),
        [CityTaskActionType.SpeedUp] = new(Mode.Speedup),
        [CityTaskActionType.GoToBuilding] = new(Mode.Goto, GO_THERE),
    };

    /// <summary>
    /// The member's name becomes part of the path: Category.Heal loads "task/Heal". Renaming a
    /// member therefore needs a matching change to the icon's name.
    /// </summary>
    public static Sprite? GetIcon(Category category) => Art.Icon($"task/{category}");

    /// <summary>
    /// For example, a city task in DivinePower passes the march and offer arms and ends as
    /// Research.
    /// </summary>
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

    /// <summary>
    /// A march in a rally gets the Rally mode even while it moves. Outside a rally, a moving
    /// garrison march gets Speedup without a caption, and a stationed one gets GotoMarch with
    /// GO_THERE. The caption is chosen apart from the mode, so a rally support march that is not
    /// moving has the Rally mode and GO_THERE together. City actions must have an entry in
    /// s_actions, or the lookup throws.
    /// </summary>
    UiCityTaskActionViewConfig GetViewConfig() => m_rootTaskData.m_taskType switch
    {
        TaskType.None => new(Mode.QueueBuyable, "base.tasklist.buyable_queue_button_label"),
        TaskType.CityTask => s_actions[m_rootTaskData.m_cityTaskData.m_actionType],
        TaskType.Rally => new(Mode.Rally),
        _ => new(RallyId > 0 ? Mode.Rally : IsMarchMoving && MarchType != UiMarchType.RallyAttack ? Mode.Speedup : Mode.GotoMarch,
            !IsMarchMoving && MarchType is UiMarchType.RallySupport or UiMarchType.Reinforcement or UiMarchType.Garrison ? GO_THERE : null),
    };

    void ApplyConfig(Mode mode)
    {
        m_currentConfig = s_modes[mode];
        // Modes without a fill leave the bar in the colour it had.
        if (m_currentConfig.m_fill is { } color) m_progress.Color = color;
        // The view's own colour wins over the mode's. It has to be set before the time styles
        // below, which read Kind to pick a colour that suits the button.
        m_buttonType.Kind = m_view.m_buttonType ?? m_currentConfig.m_buttonType;
        // The sign exists because TaskListBuilder creates this button with Sign.Speedup; a button
        // built without one would fail here.
        m_buttonType.Sign!.SceneObject.SetActive(mode == Mode.Speedup);
        m_button.m_clickPositive = m_textAreaButton.m_clickPositive = m_currentConfig.m_clickSound;
        m_timeFormatter.m_valueStyleRegular = m_timeFormatter.m_unitStyleRegular = m_buttonType.Kind == ButtonKind.Yellow ? s_timeOnYellow : s_time;
    }

    /// The button shows either the time or its caption.
    void EnableTime(bool enabled)
    {
        // Both texts lie in the same button, so they are switched in opposite directions to keep
        // them from overlapping.
        m_timeFormatter.SceneObject.SetActive(enabled);
        m_buttonText.SceneObject.SetActive(!enabled);
    }

    void StyleAsPremium(bool isPremium) => m_frame.Look = isPremium ? TaskLooks.Premium : TaskLooks.Plain;
}
