using Tarvenor.Ui.Data.Affairs;
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Signals;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Hud.Unlocks;
using Tarvenor.Ui.Widgets.Buttons;
using Tarvenor.Ui.Widgets.Lists;

namespace Tarvenor.Ui.Hud.Affairs;

/// An entry of the list beside the city: what, how far, how long yet. A press does what helps it most.
public sealed class UiTask : UiListEntry
{
    [Inject] public UiOpenInventorySignal OpenInventorySignal { get; set; }
    [Inject] public PremiumBuildingQueueUnlockViewModel PremiumBuildingQueueUnlockViewModel { get; set; }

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
    bool m_saysWhatToDo;

    long MarchId => m_rootTaskData.m_marchData?.march?.id ?? 0;
    long RallyId => m_rootTaskData.m_rallyData?.id ?? 0;
    bool IsRallyWaiting => Data.RallyInfoDataProvider.GetRallyState(RallyId) == UiRallyState.WaitingToBeLaunched;
    bool IsMarchMoving => Data.AffairMarchDataProvider.GetMarchStatus(MarchId) is UiMarchStatus.EnRoute or UiMarchStatus.Returning;

    public void Initialize(in TaskRootInformationStruct root)
    {
        m_rootTaskData = root;
        var look = TaskLook.Of(root);
        m_categoryImage.Sprite = Art.Icon($"task/{look.Icon}");
        m_running.SetActive(look.BarColor != null);
        m_call.SceneObject.SetActive(look.BarColor == null);
        m_progress.Color = look.BarColor ?? Theme.Gold400;
        m_text.Value = m_call.Value = GetText();
        m_saysWhatToDo = look.Caption != null;
        if (look.Caption != null) m_progress.Caption!.Value = UiTextTools.Localize(look.Caption);
        Get<RowPart>()!.Mark = root.IsClaimable() ? Theme.Positive : null;
        ShowTimes();
    }

    public override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        bool isOver = m_rootTaskData.m_taskType == TaskType.CityTask && Data.AffairCityDataProvider.UpdateVolatileData(ref m_rootTaskData.m_cityTaskData);
        if (isOver) List.NotifyDirty();
        else ShowTimes();
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        Get<UiButton>()!.SetClickCallback(OnPressed);
        UpdateEventType(UiLogicEventType.OneSecondUpdate);
    }

    string GetText()
    {
        var task = m_rootTaskData.m_cityTaskData;
        return m_rootTaskData.m_taskType switch
        {
            TaskType.None => UiTextTools.Localize("base.tasklist.buyable_queue_label"),
            TaskType.March => UiTextTools.GetMarchHeadline(Data.AffairMarchDataProvider.GetMarchType(MarchId), isOwn: true),
            TaskType.Rally => UiTextTools.Localize(IsRallyWaiting ? "base.rallies.waiting_rally" : "base.rallies.running_rally"),
            _ => task.m_actionType == CityTaskActionType.GoToBuilding ? UiTextTools.GetTaskFinishedText(task.m_actionType, task.m_category, task.m_name) : task.m_name ?? "",
        };
    }

    void ShowTimes()
    {
        long queue = m_rootTaskData.GetQueueId();
        uint stays = m_rootTaskData.m_isPremium && queue != -1 ? Data.TasksDataProvider.GetRemainingAvailabilitySeconds(queue) : 0;
        m_premiumTime.SceneObject.SetActive(stays > 0);
        m_premiumTime.Value = UiTextTools.FormatRemainingTime(stays, twoParts: false);
        (m_progress.Value, long rest) = GetProgress();
        if (!m_saysWhatToDo) m_progress.Caption!.Value = UiTextTools.FormatRemainingTime((uint)Math.Clamp(rest, 0, uint.MaxValue), twoParts: true);
    }

    (float, long) GetProgress()
    {
        var task = m_rootTaskData.m_cityTaskData;
        var (marches, rallies) = (Data.AffairMarchDataProvider, Data.RallyInfoDataProvider);
        return m_rootTaskData.m_taskType switch
        {
            TaskType.None => (0, 0),
            TaskType.March => (marches.GetDurationProgress(MarchId), marches.GetRemainingDuration(MarchId)),
            TaskType.Rally when IsRallyWaiting => (rallies.GetExpiryDurationProgress(RallyId), rallies.GetRemainingExpiryDuration(RallyId)),
            TaskType.Rally => (rallies.GetMarchDurationProgress(RallyId), rallies.GetRemainingMarchDuration(RallyId)),
            _ => (task.m_progressUpdateFunction?.Invoke() ?? 0, task.m_taskEndTime - Data.ServerTimeDataProvider.CurrentTime),
        };
    }

    bool OnPressed(UiButton button)
    {
        if (m_rootTaskData.m_taskType == TaskType.CityTask) m_rootTaskData.m_cityTaskData.m_command();
        else if (m_rootTaskData.m_taskType == TaskType.None) OverlayStack?.Push(OverlayType.UnlockPremium, new UiPremiumUnlockContext(PremiumBuildingQueueUnlockViewModel));
        else if (IsMarchMoving)
        {
            SelectionModel.SetSelectedMarchId(MarchId);
            OpenInventorySignal.Dispatch(UiInventoryContext.SpeedUpMarch, UiResourceType.Invalid, true, 0);
        }
        return true;
    }
}
