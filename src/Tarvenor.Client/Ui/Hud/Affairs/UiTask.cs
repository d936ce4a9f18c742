using Tarvenor.Ui.Data.Affairs;
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Hud.Unlocks;
using Tarvenor.Ui.Widgets.Buttons;
using Tarvenor.Ui.Widgets.Lists;

namespace Tarvenor.Ui.Hud.Affairs;

/// An entry of the list beside the city: what, how far, how long yet. A press does what helps it most.
public sealed partial class UiTask : UiListEntry
{
    [Inject] public PremiumBuildingQueueUnlockViewModel PremiumBuildingQueueUnlockViewModel { get; set; }

    [Authored] public UiButton m_button;
    [Authored] public Image m_categoryImage;
    /// For what goes on.
    [Authored] public SceneObject m_running;
    [Authored] public Text m_text;
    [Authored] public BarPart m_progress;
    /// How long the queue stays.
    [Authored] public Text m_premiumTime;
    /// For what could.
    [Authored] public Text m_call;

    TaskRootInformationStruct m_rootTaskData;
    UiCityTaskActionViewConfig m_view;

    /// 0 for one that stays for good, or is still to be had.
    uint QueueSeconds => m_rootTaskData.m_isPremium && m_rootTaskData.GetQueueId() is var queue and not -1
        ? Data.TasksDataProvider.GetRemainingAvailabilitySeconds(queue)
        : 0;

    public void Initialize(in TaskRootInformationStruct root)
    {
        m_rootTaskData = root;
        m_view = GetViewConfig();
        m_categoryImage.Sprite = GetIcon(GetCategory(root));
        m_text.Value = m_call.Value = GetText();
        if (m_view.m_buttonLocaKey != null) m_progress.Caption!.Value = UiTextTools.Localize(m_view.m_buttonLocaKey);
        ApplyConfig(m_view.m_taskMode);
        ShowTimes();
    }

    public override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        if (updateType.HasFlag(UiLogicEventType.OneSecondUpdate) && IsOutdated()) List.NotifyDirty();
        else ShowTimes();
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        m_button.SetClickCallback(OnPressed);
        UpdateEventType(UiLogicEventType.OneSecondUpdate);
    }

    void ApplyConfig(Mode mode)
    {
        var config = s_modes[mode];
        m_running.SetActive(config.m_fill != null);
        m_call.SceneObject.SetActive(config.m_fill == null);
        if (config.m_fill is { } color) m_progress.Color = color;
        m_button.m_clickPositive = config.m_clickSound;
        Get<RowPart>()!.Mark = mode == Mode.Finish ? Theme.Positive : null;
    }

    /// By the mere passing of time, of which no news tell: a hired builder has left, the rest of a work has become free, or gear is ready.
    bool IsOutdated()
    {
        if (m_rootTaskData.m_taskType != TaskType.CityTask) return false;
        ref var task = ref m_rootTaskData.m_cityTaskData;
        return m_premiumTime.SceneObject.ActiveSelf && QueueSeconds == 0
            || Data.AffairCityDataProvider.UpdateVolatileData(ref task)
            || task is { m_category: UiAffairsCategory.Crafting, m_actionType: CityTaskActionType.SpeedUp } && task.m_progressUpdateFunction?.Invoke() >= 1;
    }

    string GetText()
    {
        var task = m_rootTaskData.m_cityTaskData;
        return m_rootTaskData.m_taskType switch
        {
            TaskType.None => UiTextTools.Localize("base.tasklist.buyable_queue_label"),
            TaskType.March => UiTextTools.GetMarchHeadline(MarchType, isOwn: true),
            TaskType.Rally => UiTextTools.Localize(IsRallyWaiting ? "base.rallies.waiting_rally" : "base.rallies.running_rally"),
            _ when task.m_actionType == CityTaskActionType.GoToBuilding => UiTextTools.GetTaskFinishedText(task.m_actionType, task.m_category, task.m_name),
            _ => task.m_name ?? "",
        };
    }

    void ShowTimes()
    {
        uint stays = QueueSeconds;
        m_premiumTime.SceneObject.SetActive(stays > 0);
        m_premiumTime.Value = UiTextTools.FormatRemainingTime(stays, twoParts: false);
        (m_progress.Value, long rest) = GetProgress();
        if (m_view.m_buttonLocaKey == null)
            m_progress.Caption!.Value = UiTextTools.FormatRemainingTime((uint)Math.Clamp(rest, 0, uint.MaxValue), twoParts: true);
    }

    (float, long) GetProgress()
    {
        var task = m_rootTaskData.m_cityTaskData;
        return m_rootTaskData.m_taskType switch
        {
            TaskType.None => (0, 0),
            TaskType.March => GetMarchProgress(),
            TaskType.Rally => GetRallyProgress(),
            _ => (task.m_progressUpdateFunction?.Invoke() ?? 0, task.m_taskEndTime - Data.ServerTimeDataProvider.CurrentTime),
        };
    }

    bool OnPressed(UiButton button)
    {
        var mode = m_view.m_taskMode;
        if (m_rootTaskData.m_taskType == TaskType.CityTask) m_rootTaskData.m_cityTaskData.m_command();
        else if (mode == Mode.QueueBuyable) OverlayStack?.Push(OverlayType.UnlockPremium, new UiPremiumUnlockContext(PremiumBuildingQueueUnlockViewModel));
        else if (mode == Mode.Rally) RallyShowDetailScreenSignal.Dispatch(RallyId);
        else if (mode == Mode.Speedup) SpeedUpMarch();
        else GoToMarch();
        return true;
    }
}
