using Tarvenor.Ui.Data.Affairs;
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Formatters;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Hud.Unlocks;
using Tarvenor.Ui.Widgets.Buttons;
using Tarvenor.Ui.Widgets.Lists;

namespace Tarvenor.Ui.Hud.Affairs;

/// An entry of the task list: an icon, a text above a progress bar, and a button with the most useful action or the remaining time.
public sealed partial class UiTask : UiListEntry
{
    [Inject] public PremiumBuildingQueueUnlockViewModel PremiumBuildingQueueUnlockViewModel { get; set; }

    /// The text area is the whole row except for the button.
    [Authored] public UiButton m_button, m_textAreaButton;
    [Authored] public ButtonPart m_buttonType;
    [Authored] public Text m_text, m_buttonText;
    [Authored] public UiTimeFormatter m_timeFormatter;
    [Authored] public BarPart m_progress;
    [Authored] public Image m_categoryImage;
    [Authored] public Plate m_frame;
    [Authored] public ParticleSystem[] m_clickEffects = [];
    /// The remaining time of a temporary queue.
    [Authored] public Text m_premiumTime;
    [Authored] public SceneObject m_premiumTimeParent;

    TaskRootInformationStruct m_rootTaskData;
    UiCityTaskActionViewConfig m_view;
    UiTaskModeConfig m_currentConfig;

    /// 0 for permanent queues, and for queues that are for sale.
    uint QueueSeconds => m_rootTaskData.m_isPremium && m_rootTaskData.GetQueueId() is var queue and not -1
        ? Data.TasksDataProvider.GetRemainingAvailabilitySeconds(queue)
        : 0;

    public void Initialize(in TaskRootInformationStruct root)
    {
        m_rootTaskData = root;
        m_view = GetViewConfig();
        m_categoryImage.Sprite = GetIcon(GetCategory(root));
        m_text.Value = GetText();
        StyleAsPremium(root.m_isPremium);
        ApplyConfig(m_view.m_taskMode);
        EnableTime(m_view.m_buttonLocaKey == null);
        if (m_view.m_buttonLocaKey is { } key) m_buttonText.Value = UiTextTools.Localize(key);
        m_timeFormatter.SetHighlighted(root.m_taskType == TaskType.Rally || root.m_taskType == TaskType.March && !IsMarchMoving);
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
        m_textAreaButton.SetClickCallback(OnPressed);
        UpdateEventType(UiLogicEventType.OneSecondUpdate);
    }

    /// True after changes that raise no event: a temporary queue has expired, the remaining work can be finished for free, or gear is ready.
    bool IsOutdated()
    {
        if (m_rootTaskData.m_taskType != TaskType.CityTask) return false;
        ref var task = ref m_rootTaskData.m_cityTaskData;
        return m_premiumTimeParent.ActiveSelf && QueueSeconds == 0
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
        m_premiumTimeParent.SetActive(stays > 0);
        if (stays > 0) m_premiumTime.Value = UiTextTools.FormatRemainingTime(stays, twoParts: false);
        (float progress, long rest) = GetProgress();
        m_progress.SceneObject.SetActive(m_currentConfig.m_fill != null && progress > 0);
        m_progress.Value = progress;
        if (m_view.m_buttonLocaKey == null) m_timeFormatter.RemainingSeconds = rest;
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

    /// Button and text area differ only for a moving march: the button speeds it up, the text area leads to its target.
    bool OnPressed(UiButton button)
    {
        var mode = m_view.m_taskMode;
        if (m_currentConfig.m_hasClickEffect)
            foreach (var effect in m_clickEffects) effect.Play();
        if (m_rootTaskData.m_taskType == TaskType.CityTask) m_rootTaskData.m_cityTaskData.m_command();
        else if (mode == Mode.QueueBuyable) OverlayStack?.Push(OverlayType.UnlockPremium, new UiPremiumUnlockContext(PremiumBuildingQueueUnlockViewModel));
        else if (mode == Mode.Rally) RallyShowDetailScreenSignal.Dispatch(RallyId);
        else if (mode == Mode.Speedup && button == m_button) SpeedUpMarch();
        else GoToMarch();
        return true;
    }
}
