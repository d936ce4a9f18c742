/*
 * Turns the city's building slots and build queues into entries of the affairs list, and carries
 * out what the player picks for them. AddBuildingTasks makes an entry for a slot being built,
 * upgraded or torn down, and AddFreeQueues adds entries for queues that can take more work. Name,
 * end time and action type are read when an entry is made, while its progress function and command
 * ask the data providers again when they run. IsFree decides here and in UpdateVolatileData when a
 * work may be finished for free.
 */
using System.Globalization;
using Tarvenor.Model.Buildings;
using Tarvenor.Model.Items;
using Tarvenor.Ui.Data.Queues;
using Tarvenor.Ui.Framework.Signals;
using Tarvenor.Ui.Framework.Wording;

namespace Tarvenor.Ui.Data.Affairs;

/// <summary>Works on buildings, and the queues that are free for more.</summary>
public sealed partial class AffairCityDataProvider
{
    /// <summary>Missing goods can be had, so they keep nobody from being led to a building.</summary>
    const UiBuildingRestriction PREVENTS = ~(UiBuildingRestriction.NotEnoughResources | UiBuildingRestriction.IsMandatory);

    /// <summary>
    /// Filled in AddFreeQueues and read at once. The entries take the queue id by value, so using
    /// the list again does not disturb them.
    /// </summary>
    readonly List<long> m_queueIds = [];

    [Inject] public ItemOrders ItemOrders { get; set; }
    [Inject] public BuildingOrders BuildingOrders { get; set; }
    [Inject] public UiScrollToBuildingSlotSignal ScrollToBuildingSlotSignal { get; set; }
    [Inject] public UiGoToMissionSignal GoToMissionSignal { get; set; }

    /// <summary>In its last minutes for free, else with the alliance's help, else with items.</summary>
    public CityTaskActionType GetBuildingAction(int slotId) => IsFree(Data.BuildingProgressProvider.GetFinishedTime(slotId)) ? CityTaskActionType.Finish
        : Data.HelpRequestsDataProvider.CanRequestBuildingHelp(slotId) ? CityTaskActionType.RequestHelp
        : CityTaskActionType.SpeedUp;

    /// <summary>
    /// Decides anew at the moment of the click. An entry listed as a speed-up that has meanwhile
    /// come into its free time is therefore finished for free instead of opening the inventory.
    /// </summary>
    public void ExecuteBuildingAction(int slotId)
    {
        string target = slotId.ToString(CultureInfo.InvariantCulture);
        switch (GetBuildingAction(slotId))
        {
            case CityTaskActionType.Finish:
                var key = ItemOrders.KeyOfFreeFinish(UiInventoryContext.SpeedUpBuilding, slotId);
                ItemOrders.FinishForFree(key, Data.ItemsDataProvider.GetFreeSpeedUpId(), target, Req.ItemTargetType.ItemTargetType_BUILDING_LEVEL_CHANGE, 1);
                break;
            case CityTaskActionType.RequestHelp:
                BuildingOrders.RequestHelp(slotId);
                break;
            default:
                // Stands for SpeedUp, the one other value that GetBuildingAction returns. The slot
                // goes along as the target, so that the items are used on this building.
                OpenInventory(UiInventoryContext.SpeedUpBuilding, target);
                break;
        }
    }

    void AddBuildingTasks(List<CityTaskInformationStruct> tasks)
    {
        // A slot can be non-idle in other states too. Those get no entry here, yet still count as
        // busy in AddFreeQueues.
        foreach (int slot in Data.BuildingDataProvider.GetNonIdleSlots())
            if (Data.BuildingDataProvider.GetStatus(slot) is UiBuildingState.Upgrading or UiBuildingState.Constructing or UiBuildingState.Destructing)
                tasks.Add(BuildingTask(slot));
    }

    string GetWorkName(int slot)
    {
        var buildings = Data.BuildingDataProvider;
        string name = UiTextTools.GetBuildingName(buildings.GetType(slot));
        // A demolition is named by its action. Other work is named by the level it leads to: a
        // building of level 4 under upgrade shows a 5.
        return buildings.GetStatus(slot) == UiBuildingState.Destructing
            ? UiTextTools.Fill("base.buildings.building_with_action", UiTextTools.Localize("base.buildings.DESTROYING"), name)
            : $"{name} {buildings.GetLevel(slot) + 1}";
    }

    CityTaskInformationStruct BuildingTask(int slot) => new()
    {
        m_actionType = GetBuildingAction(slot),
        m_progressUpdateFunction = () => Data.BuildingProgressProvider.GetProgress(slot),
        m_taskEndTime = Data.BuildingProgressProvider.GetFinishedTime(slot),
        m_category = UiAffairsCategory.Building,
        m_name = GetWorkName(slot),
        m_command = () => ExecuteBuildingAction(slot),
        m_queueId = Data.BuildingProgressProvider.GetUsedQueue(slot),
        m_isPremium = Data.BuildingProgressProvider.IsPremiumQueueUsed(slot),
    };

    void AddFreeQueues(List<CityTaskInformationStruct> tasks)
    {
        var queues = Data.TasksDataProvider;
        if (!queues.AreTaskQueuesSupported())
        {
            // Without task queues there is no queue to name, so a single entry with queue id 0
            // stands for the idle builders. It needs a city without any busy slot and a
            // recommended build mission.
            if (Data.BuildingDataProvider.GetNonIdleCount() == 0
                && Data.MissionsDataProvider.GetStartableBuildMission(recommendedOnly: true, UiBuildingRestriction.None) != null)
                tasks.Add(FreeQueue(0, isPremium: false));
            return;
        }
        // With two queues and two busy slots nothing is added. With one busy slot the unused
        // queues are listed, default and premium alike.
        if (Data.BuildingProgressProvider.GetMaximumQueueCount() <= Data.BuildingDataProvider.GetNonIdleCount()) return;
        queues.GetQueueIds(UiTaskQueueType.Building, m_queueIds, QueueFilter.Default | QueueFilter.Premium | QueueFilter.UnusedOnly);
        foreach (long queue in m_queueIds) tasks.Add(FreeQueue(queue, !queues.IsDefaultQueue(queue)));
    }

    /// <summary>
    /// Name, progress and end time stay unset. With an end time of 0 the entry sorts level with the
    /// other idle places.
    /// </summary>
    CityTaskInformationStruct FreeQueue(long queue, bool isPremium) => new()
    {
        m_actionType = CityTaskActionType.GoToBuilding,
        m_category = UiAffairsCategory.Building,
        m_command = () => Build(isPremium),
        m_queueId = queue,
        m_isPremium = isPremium,
    };

    /// <summary>To what a mission asks for, else to the building that can grow, else to a free place, else to where work goes on.</summary>
    void Build(bool preferPremium)
    {
        if (Data.MissionsDataProvider.GetStartableBuildMission(recommendedOnly: true, PREVENTS) is { } mission)
        {
            GoToMissionSignal.Dispatch(mission, preferPremium);
            return;
        }
        var buildings = Data.BuildingDataProvider;
        // From here on -1 means that nothing was found, and each line runs only if the one before
        // it came up empty.
        int slot = buildings.GetLowestUpgradableBuilding(PREVENTS);
        if (slot == -1) slot = buildings.GetFirstEmptySlot(UiBuildingType.Invalid);
        // Takes the first busy slot. If there is none either, the slot stays -1 and the click does
        // nothing.
        if (slot == -1) slot = buildings.GetNonIdleSlots() is [var first, ..] ? first : -1;
        if (slot == -1) return;
        ScrollToBuildingSlotSignal.Dispatch(slot, 0, true, preferPremium ? UiScrollToSlotAction.SetPremiumBuildQueueAsPreferred : UiScrollToSlotAction.None);
    }

    /// <summary>
    /// With an end at 1000 and 300 free seconds this holds from 700 on, and goes on holding once
    /// the end has passed.
    /// </summary>
    bool IsFree(long end) => Data.ServerTimeDataProvider.CurrentTime + Data.StartupDataProvider.GetBuildingFreeSpeedUpDurationSecs() >= end;
}
