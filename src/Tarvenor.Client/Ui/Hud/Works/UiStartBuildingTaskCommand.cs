using Tarvenor.Model.Buildings;
using Tarvenor.Ui.Data.Buildings;
using Tarvenor.Ui.Data.Queues;
using Tarvenor.Ui.Framework.States;
using Tarvenor.Ui.Framework.Views;

namespace Tarvenor.Ui.Hud.Works;

/// Finds a queue that can take the work on a building, and asks the server for it.
public sealed class UiStartBuildingTaskCommand : Command
{
    [Inject] public UiActionButtonType Action { get; set; }
    [Inject] public UiBuildingType Type { get; set; }
    [Inject] public long SlotId { get; set; }
    [Inject] public int TargetLevel { get; set; }
    [Inject] public IBuildingProgressProvider BuildingProgressProvider { get; set; }
    [Inject] public IBuildingDataProvider BuildingDataProvider { get; set; }
    [Inject] public ITasksDataProvider TasksDataProvider { get; set; }
    [Inject] public BuildingOrders Orders { get; set; }
    [Inject] public UiStateModel StateModel { get; set; }

    public override void Execute()
    {
        long queue = BuildingProgressProvider.GetValidQueueForTask(Type, TargetLevel, Action == UiActionButtonType.DestroyBuilding, StateModel.PreferPremiumQueueForNextBuildAction);
        if (queue != -1 && (TasksDataProvider.IsDefaultQueue(queue) || GetTaskDuration() < TasksDataProvider.GetRemainingAvailabilitySeconds(queue))) Send((int)SlotId, queue);
        else UiView.MessageBox?.ShowInfo("base.errors.headline", "base.buildings.toomanytasksactive");
    }

    long GetTaskDuration() => Action == UiActionButtonType.DestroyBuilding
        ? BuildingDataProvider.GetDestructionDurationSecs(Type, BuildingDataProvider.GetLevel((int)SlotId))
        : BuildingDataProvider.GetConstructionDurationInSecs(Type, TargetLevel);

    void Send(int slot, long queue)
    {
        StateModel.PreferPremiumQueueForNextBuildAction = false;
        switch (Action)
        {
            case UiActionButtonType.CreateBuilding:
                Orders.Create(slot, Type, 0, queue);
                break;
            case UiActionButtonType.UpgradeBuilding:
                Orders.Upgrade(slot, Type, 0, queue);
                break;
            case UiActionButtonType.DestroyBuilding:
                Orders.Destruct(slot, Type, queue);
                break;
        }
    }
}
