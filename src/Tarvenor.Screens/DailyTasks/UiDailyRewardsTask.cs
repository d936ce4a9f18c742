/*
 * Shows one task, which its list assigns by index through SetTaskIndex. UpdateContent reads the
 * task into m_taskData, and the texts, the state and the click handlers all work from that copy.
 * While the visitor is on the way, the row also asks for a tick each second to count down. A click
 * on the button claims the visitor's chest or dispatches the type of the task, and a click
 * elsewhere on the row opens a tooltip.
 */
using Tarvenor.Model.Cities;
using Tarvenor.Model.DailyRewards;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Widgets.Buttons;
using Tarvenor.Ui.Widgets.Lists;

namespace Tarvenor.Ui.Screens.DailyTasks;

/// <summary>A task of the day: what it takes, the points that it has brought, and a button that leads to where it is done.
/// The visitor's chest is opened at once.</summary>
public sealed class UiDailyRewardsTask : UiListEntry
{
    const string LOCAKEY_FORMAT_POINTS = "base.dailyrewards.format_task_points";
    const string LOCAKEY_TASK_NAME_PREFIX = "base.dailyrewards.type_", LOCAKEY_TASK_DESCRIPTION_PREFIX = "base.dailyrewards.desc_";
    const string LOCAKEY_TASK_TOOLTIP_PREFIX = "base.dailyrewards.tooltip_";

    /// <summary>
    /// GetTask fills this one object again and again, so the handlers see the task as it was last
    /// read.
    /// </summary>
    readonly DailyRewardsTask m_taskData = new();
    /// <summary>
    /// -1 means that no task is assigned yet. It differs from the indexes that the list hands out,
    /// so the first SetTaskIndex takes effect.
    /// </summary>
    int m_taskIndex = -1;

    [Inject] public DailyRewardsExcuteActionSignal GoToSignal { get; set; }
    [Inject] public VisitorOrders VisitorOrders { get; set; }

    [Authored] public UiDailyRewardsDialog m_dialog;
    [Authored] public RowPart m_row;
    [Authored] public Text m_points, m_task, m_description, m_remainingTime;
    [Authored] public Image m_image;
    [Authored] public SceneObject m_completedContainer;
    [Authored] public UiButton m_btGoTo, m_clickArea;

    public void SetTaskIndex(int index)
    {
        // The list assigns indexes at each refill, and a row that keeps its task need not be
        // marked dirty for that.
        if (index == m_taskIndex) return;
        m_taskIndex = index;
        NotifyDirty();
    }

    public override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        // `&&` binds before `||`: a row without a task stops here, a pure tick goes on with the
        // data already read, and other updates stop if GetTask fails.
        if (m_taskIndex < 0 || updateType != UiLogicEventType.OneSecondUpdate && !Data.DailyRewardsDataProvider.GetTask(m_taskData, m_taskIndex)) return;
        bool isWaiting = UpdateVisitorChest();
        // Asks for ticks only while there is a countdown. The tick that finds no time left swaps
        // the time for the button, and this line then drops the ticks.
        UpdateEventType(UiLogicEventType.DailyRewardsData | UiLogicEventType.VisitorChanged | (isWaiting ? UiLogicEventType.OneSecondUpdate : 0));
        if (updateType == UiLogicEventType.OneSecondUpdate) return;
        m_points.Value = UiTextTools.Fill(LOCAKEY_FORMAT_POINTS, m_taskData.m_pointsReached, m_taskData.m_pointsPerStep, m_taskData.m_pointsTotal);
        m_task.Value = GetTaskString(LOCAKEY_TASK_NAME_PREFIX);
        m_description.Value = GetTaskString(LOCAKEY_TASK_DESCRIPTION_PREFIX);
        m_image.Show(UiDailyRewardsDialog.GetTaskSprite(m_taskData.m_type));
        m_completedContainer.SetActive(m_taskData.IsFinished);
        m_row.Closed = m_taskData.IsFinished;
        // Other tasks get null, so that a row which changes its task does not keep the visitor's
        // key.
        m_btGoTo.SetOrder(m_taskData.m_type == DailyRewardsTaskType.OpenVisitorChest ? VisitorOrders.Key : null);
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        m_btGoTo.SetClickCallback(OnBtGoTo);
        m_clickArea.SetClickCallback(OnBtTooltip);
    }

    /// <summary>True while the visitor is on the way. Then there is a time in place of the button.</summary>
    bool UpdateVisitorChest()
    {
        bool isWaiting = m_taskData is { IsFinished: false, m_type: DailyRewardsTaskType.OpenVisitorChest } && Data.VisitorDataProvider.GetRemainingTime() > 0;
        m_remainingTime.SceneObject.SetActive(isWaiting);
        if (isWaiting) m_remainingTime.Value = UiTextTools.FormatRemainingTime(Data.VisitorDataProvider.GetRemainingTime(), twoParts: true);
        // An unfinished login task shows neither time nor button.
        m_btGoTo.SceneObject.SetActive(!isWaiting && !m_taskData.IsFinished && m_taskData.m_type != DailyRewardsTaskType.Login);
        return isWaiting;
    }

    string GetTaskString(string prefix)
    {
        var task = m_taskData;
        // With 100 actions per step, 5 points per step and 20 points in total, a point takes 20
        // actions and the task 100 * 20 / 5 = 400. Fractions are cut off, and a step of 0 points
        // gives 0 for both.
        long perPoint = task.m_pointsPerStep == 0 ? 0 : task.m_actionsPerStep / task.m_pointsPerStep;
        long needed = task.m_pointsPerStep == 0 ? 0 : (long)task.m_actionsPerStep * task.m_pointsTotal / task.m_pointsPerStep;
        // The name of the enum member is part of the key, so renaming it changes which text is
        // found. Name, description and tooltip get the same seven numbers in this order. Actions
        // beyond the need are capped: 450 of 400 appear as 400.
        return UiTextTools.Fill(prefix + task.m_type, Number(task.m_actionsPerStep), Number(task.m_pointsPerStep), Number(perPoint),
            Number(task.m_pointsReached), Number(task.m_pointsTotal), Number(Math.Min(task.m_actionsReached, needed)), Number(needed));

        static string Number(long value) => UiTextTools.FormatResourceValue(value);
    }

    bool OnBtGoTo(UiButton button)
    {
        if (m_taskData.m_type == DailyRewardsTaskType.OpenVisitorChest) return VisitorOrders.ClaimReward(Data.VisitorDataProvider.GetVisitorId());
        GoToSignal.Dispatch(m_taskData.m_type);
        return true;
    }

    bool OnBtTooltip(UiButton button)
    {
        // The title is the text already shown in the row, hence no further localization.
        ToolTip?.Open(m_task.Value, GetTaskString(LOCAKEY_TASK_TOOLTIP_PREFIX), null, null, localize: false);
        return true;
    }
}
