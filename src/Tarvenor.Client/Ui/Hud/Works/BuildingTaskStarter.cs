/*
 * Sends building work to a queue at once if one fits, and otherwise remembers it while the player
 * is offered a premium queue. Start tries first, then either reports that too many tasks are
 * active or stores the task in m_waiting and pushes the unlock overlay. When the tasks model
 * changes after the offer was ordered, OnTasksModelChanged takes the task out and tries once more.
 * One task can wait at a time.
 */
using Tarvenor.Model.Buildings;
using Tarvenor.Model.Tasks;
using Tarvenor.Ui.Data.Buildings;
using Tarvenor.Ui.Data.Queues;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.States;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Hud.Unlocks;

namespace Tarvenor.Ui.Hud.Works;

/// Finds a builder for a work. If none has time, the player may hire one, and the work begins when he has come.
public sealed class BuildingTaskStarter : IPostConstruct
{
    BuildingTask? m_waiting;
    UiPremiumUnlockContext m_offer = new();

    [Inject] public IBuildingProgressProvider BuildingProgressProvider { get; set; }
    [Inject] public IBuildingDataProvider BuildingDataProvider { get; set; }
    [Inject] public ITasksDataProvider TasksDataProvider { get; set; }
    [Inject] public BuildingOrders Orders { get; set; }
    [Inject] public UiStateModel StateModel { get; set; }
    [Inject] public TasksModelChangedSignal TasksModelChanged { get; set; }

    public void PostConstruct() => TasksModelChanged.AddListener(OnTasksModelChanged);

    public void Start(BuildingTask task)
    {
        // A new request replaces the waiting one, even if the new one is sent at once or refused.
        m_waiting = null;
        if (TrySend(task, StateModel.PreferPremiumQueueForNextBuildAction)) return;
        // With a maximum of 2 queues and 2 slots at work, another queue cannot be offered, so the
        // player gets a message instead.
        if (BuildingDataProvider.GetNonIdleCount() >= BuildingProgressProvider.GetMaximumQueueCount())
        {
            UiView.MessageBox?.ShowInfo("base.errors.headline", "base.buildings.toomanytasksactive");
            return;
        }
        m_waiting = task;
        m_offer = new() { TaskDuration = GetDuration(task) };
        UiView.OverlayStack?.Push(OverlayType.UnlockPremium, m_offer);
    }

    /// Only once: a builder who still has no time is not offered again.
    void OnTasksModelChanged()
    {
        // Changes that come before the order leave the task waiting; m_offer is the same object
        // the overlay received, so its IsOrdered tells of the player's choice.
        if (m_waiting is not { } task || !m_offer.IsOrdered) return;
        // Cleared before sending, so a further change finds nothing to send a second time.
        m_waiting = null;
        TrySend(task, preferPremium: true);
    }

    bool TrySend(BuildingTask task, bool preferPremium)
    {
        long queue = BuildingProgressProvider.GetValidQueueForTask(task.Type, task.TargetLevel, task.Action == UiActionButtonType.DestroyBuilding, preferPremium);
        // A default queue passes without a time check. Another one must stay available for longer
        // than the work takes: with 600 seconds left, work of 599 fits and work of 600 does not.
        if (queue == -1 || !TasksDataProvider.IsDefaultQueue(queue) && GetDuration(task) >= TasksDataProvider.GetRemainingAvailabilitySeconds(queue)) return false;
        // The preference holds for one order and is used up only when a queue was found.
        StateModel.PreferPremiumQueueForNextBuildAction = false;
        switch (task.Action)
        {
            case UiActionButtonType.CreateBuilding:
                Orders.Create(task.SlotId, task.Type, 0, queue);
                break;
            case UiActionButtonType.UpgradeBuilding:
                Orders.Upgrade(task.SlotId, task.Type, 0, queue);
                break;
            case UiActionButtonType.DestroyBuilding:
                Orders.Destruct(task.SlotId, task.Type, queue);
                break;
        }
        return true;
    }

    long GetDuration(BuildingTask task) => task.Action == UiActionButtonType.DestroyBuilding
        ? BuildingDataProvider.GetDestructionDurationSecs(task.Type, BuildingDataProvider.GetLevel(task.SlotId))
        : BuildingDataProvider.GetConstructionDurationInSecs(task.Type, task.TargetLevel);
}
