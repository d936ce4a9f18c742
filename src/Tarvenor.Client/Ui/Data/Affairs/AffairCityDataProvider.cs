using System.Globalization;
using Tarvenor.Model.Items;
using Tarvenor.Ui.Data.Queues;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Selections;
using Tarvenor.Ui.Framework.Signals;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Framework.Wording;

namespace Tarvenor.Ui.Data.Affairs;

/// Lists the work on buildings, and the queues that are free for more.
public sealed class AffairCityDataProvider : IAffairCityDataProvider
{
    /// Missing goods can be had, so they keep nobody from being led to a building.
    const UiBuildingRestriction PREVENTS = ~(UiBuildingRestriction.NotEnoughResources | UiBuildingRestriction.IsMandatory);

    readonly List<long> m_queueIds = [];

    [Inject] public IUiLogicData Data { get; set; }
    [Inject] public IItemsService ItemsService { get; set; }
    [Inject] public IUiSelectionModel SelectionModel { get; set; }
    [Inject] public UiOpenInventorySignal OpenInventorySignal { get; set; }
    [Inject] public UiGoToSlotSignal GoToSlotSignal { get; set; }

    public void AddActiveTasks(List<CityTaskInformationStruct> tasks)
    {
        foreach (int slot in Data.BuildingDataProvider.GetNonIdleSlots())
            if (Data.BuildingDataProvider.GetStatus(slot) is UiBuildingState.Upgrading or UiBuildingState.Constructing) tasks.Add(BuildingTask(slot));
        AddFreeQueues(tasks);
        tasks.Sort(static (a, b) => (a.m_actionType, a.m_taskEndTime).CompareTo((b.m_actionType, b.m_taskEndTime)));
    }

    public bool UpdateVolatileData(ref CityTaskInformationStruct task)
    {
        if (task.m_category != UiAffairsCategory.Building || task.m_actionType != CityTaskActionType.SpeedUp || !IsFree(task.m_taskEndTime)) return false;
        task.m_actionType = CityTaskActionType.Finish;
        return true;
    }

    CityTaskInformationStruct BuildingTask(int slot)
    {
        long end = Data.BuildingProgressProvider.GetFinishedTime(slot);
        return new()
        {
            m_actionType = IsFree(end) ? CityTaskActionType.Finish : CityTaskActionType.SpeedUp,
            m_progressUpdateFunction = () => Data.BuildingProgressProvider.GetProgress(slot),
            m_taskEndTime = end,
            m_category = UiAffairsCategory.Building,
            m_name = $"{UiTextTools.GetBuildingName(Data.BuildingDataProvider.GetType(slot))} {Data.BuildingDataProvider.GetLevel(slot) + 1}",
            m_command = () => Hurry(slot),
            m_queueId = Data.BuildingProgressProvider.GetUsedQueue(slot),
            m_isPremium = Data.BuildingProgressProvider.IsPremiumQueueUsed(slot),
        };
    }

    void AddFreeQueues(List<CityTaskInformationStruct> tasks)
    {
        var queues = Data.TasksDataProvider;
        if (!queues.AreTaskQueuesSupported() || Data.BuildingProgressProvider.GetMaximumQueueCount() <= Data.BuildingDataProvider.GetNonIdleCount()) return;
        queues.GetQueueIds(UiTaskQueueType.Building, m_queueIds, QueueFilter.Default | QueueFilter.Premium | QueueFilter.UnusedOnly);
        foreach (long queue in m_queueIds)
            tasks.Add(new()
            {
                m_actionType = CityTaskActionType.GoToBuilding,
                m_category = UiAffairsCategory.Building,
                m_command = Build,
                m_queueId = queue,
                m_isPremium = !queues.IsDefaultQueue(queue),
            });
    }

    /// In its last minutes for free, else with items.
    void Hurry(int slot)
    {
        string target = slot.ToString(CultureInfo.InvariantCulture);
        if (IsFree(Data.BuildingProgressProvider.GetFinishedTime(slot)))
        {
            ItemsService.Consume(Data.StartupDataProvider.GetFreeSpeedUpId(), target, Req.ItemTargetType.ItemTargetType_BUILDING_LEVEL_CHANGE, 1, useDiscount: false);
            return;
        }
        if (UiView.DialogManager?.Exists(DialogType.Inventory) != true)
        {
            GoToSlotSignal.Dispatch(slot, UiActionButtonType.UpgradeBuilding);
            return;
        }
        SelectionModel.ItemTargetId = target;
        OpenInventorySignal.Dispatch(UiInventoryContext.SpeedUpBuilding, UiResourceType.Invalid, false, 0);
    }

    /// To the building that can grow, else to a free place, else to where work goes on.
    void Build()
    {
        var buildings = Data.BuildingDataProvider;
        int slot = buildings.GetLowestUpgradableBuilding(PREVENTS);
        if (slot == -1) slot = buildings.GetFirstEmptySlot(UiBuildingType.Invalid);
        if (slot == -1) slot = buildings.GetNonIdleSlots() is [var first, ..] ? first : -1;
        if (slot != -1) GoToSlotSignal.Dispatch(slot, UiActionButtonType.UpgradeBuilding);
    }

    bool IsFree(long end) => Data.ServerTimeDataProvider.CurrentTime + Data.StartupDataProvider.GetBuildingFreeSpeedUpDurationSecs() >= end;
}
