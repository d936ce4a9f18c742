using Tarvenor.Model.Buildings;
using Tarvenor.Model.Tasks;
using Tarvenor.Ui.Data.Buildings;
using Tarvenor.Ui.Data.Queues;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Signals;
using Tarvenor.Ui.Framework.States;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Hud.Unlocks;

namespace Tarvenor.Ui.Hud.Works;

/// <summary>Starts building work in a free queue. If none is available for long enough, offers a temporary one and starts
/// the work when the player has it.</summary>
public sealed class UiStartBuildingTaskCommand : Command
{
    /// <summary>Null unless the work waits for a temporary queue.</summary>
    UiPremiumUnlockContext? m_premiumUnlockContext;

    /// <summary>`CreateBuilding`, `UpgradeBuilding` or `DestroyBuilding`.</summary>
    [Inject] public UiActionButtonType Action { get; set; }
    [Inject] public UiBuildingType Type { get; set; }
    [Inject] public long SlotId { get; set; }
    /// <summary>The level after the work; for a building that is torn down, its present level.</summary>
    [Inject] public int TargetLevel { get; set; }
    [Inject] public IBuildingProgressProvider BuildingProgressProvider { get; set; }
    [Inject] public IBuildingDataProvider BuildingDataProvider { get; set; }
    [Inject] public ITasksDataProvider TasksDataProvider { get; set; }
    [Inject] public BuildingOrders Orders { get; set; }
    [Inject] public UiStateModel StateModel { get; set; }
    [Inject] public PremiumBuildingQueueUnlockViewModel BuildingQueueUnlockViewModel { get; set; }
    [Inject] public UiOpenedDialogChangedSignal OpenedDialogChanged { get; set; }
    [Inject] public UiOverlayClosedSignal OverlayClosed { get; set; }
    [Inject] public TasksModelChangedSignal TasksModelChanged { get; set; }

    bool Destroys => Action == UiActionButtonType.DestroyBuilding;

    public override void Execute()
    {
        if (StartAction(StateModel.PreferPremiumQueueForNextBuildAction)) return;
        // if all queues are busy, extending one would not help
        if (BuildingDataProvider.GetNonIdleCount() < BuildingProgressProvider.GetMaximumQueueCount()) OpenUsePremiumQueueOverlay();
        else UiView.MessageBox?.ShowInfo("base.errors.headline", "base.buildings.toomanytasksactive");
    }

    /// <summary>Returns false if no queue is available for long enough.</summary>
    bool StartAction(bool usePremiumQueue)
    {
        long queue = BuildingProgressProvider.GetValidQueueForTask(Type, TargetLevel, Destroys, usePremiumQueue);
        if (queue == -1 || !TasksDataProvider.IsDefaultQueue(queue) && GetTaskDuration() >= TasksDataProvider.GetRemainingAvailabilitySeconds(queue))
            return false;
        StateModel.PreferPremiumQueueForNextBuildAction = false;
        if (Action == UiActionButtonType.CreateBuilding) Orders.Create((int)SlotId, Type, 0, queue);
        else if (Action == UiActionButtonType.UpgradeBuilding) Orders.Upgrade((int)SlotId, Type, 0, queue);
        else if (Destroys) Orders.Destruct((int)SlotId, Type, queue);
        return true;
    }

    long GetTaskDuration() => Destroys
        ? BuildingDataProvider.GetDestructionDurationSecs(Type, BuildingDataProvider.GetLevel((int)SlotId))
        : BuildingDataProvider.GetConstructionDurationInSecs(Type, TargetLevel);

    void OpenUsePremiumQueueOverlay()
    {
        Retain();
        m_premiumUnlockContext = new(BuildingQueueUnlockViewModel) { m_taskDuration = GetTaskDuration(), Failed = StopWaiting };
        UiView.OverlayStack?.Push(OverlayType.UnlockPremium, m_premiumUnlockContext);
        OpenedDialogChanged.AddListener(OnOpenedDialogChanged);
        OverlayClosed.AddListener(OnOverlayClosed);
        TasksModelChanged.AddListener(OnTasksModelChanged);
    }

    void OnOpenedDialogChanged(DialogType type) => StopWaiting();

    void OnOverlayClosed(OverlayType type)
    {
        if (type == OverlayType.UnlockPremium && !m_premiumUnlockContext!.IsOrdered) StopWaiting();
    }

    /// <summary>Tries once. If there is still no suitable queue, the work is dropped.</summary>
    void OnTasksModelChanged()
    {
        if (!m_premiumUnlockContext!.IsOrdered) return;
        StartAction(usePremiumQueue: true);
        StopWaiting();
    }

    void StopWaiting()
    {
        OpenedDialogChanged.RemoveListener(OnOpenedDialogChanged);
        OverlayClosed.RemoveListener(OnOverlayClosed);
        TasksModelChanged.RemoveListener(OnTasksModelChanged);
        m_premiumUnlockContext!.Failed = null;      // the pooled command may serve other work by then
        m_premiumUnlockContext = null;
        Release();
    }
}
