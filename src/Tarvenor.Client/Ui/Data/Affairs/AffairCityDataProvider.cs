/*
 * Gathers the city's works and idle places into one sorted list for the player. AddActiveTasks
 * calls a method for each kind of work, and these append entries whose commands end in an order, a
 * dialog or the inventory. The helpers here for idle places, dialogs and the inventory are shared
 * by all kinds.
 */
using Tarvenor.Ui.Framework.Selections;
using Tarvenor.Ui.Framework.Signals;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Framework.Wording;

namespace Tarvenor.Ui.Data.Affairs;

/// <summary>Lists what is being done in the city, what waits for the player, and where nobody works.</summary>
public sealed partial class AffairCityDataProvider : IAffairCityDataProvider
{
    /// <summary>
    /// Progress of work that is complete and waits to be claimed.
    /// </summary>
    static readonly Func<float> s_done = static () => 1;

    [Inject] public IUiLogicData Data { get; set; }
    [Inject] public IUiSelectionModel SelectionModel { get; set; }
    [Inject] public UiOpenInventorySignal OpenInventorySignal { get; set; }

    public void AddActiveTasks(List<CityTaskInformationStruct> tasks)
    {
        AddBuildingTasks(tasks);
        AddFreeQueues(tasks);
        AddTraining(tasks);
        AddHealing(tasks);
        AddCeremony(tasks);
        AddGuardians(tasks);
        AddResearch(tasks);
        AddCrafting(tasks);
        // Sorts by action first, then by end: a Finish (1) stands before a SpeedUp (4), and of two
        // speed-ups the one ending at 500 before the one ending at 900. Entries already in the
        // list are sorted along.
        tasks.Sort(static (a, b) => (a.m_actionType, a.m_taskEndTime).CompareTo((b.m_actionType, b.m_taskEndTime)));
    }

    public bool UpdateVolatileData(ref CityTaskInformationStruct task)
    {
        // Only building work changes this way. The entry is altered in place, but the list is not
        // sorted again.
        if (task.m_category != UiAffairsCategory.Building || task.m_actionType != CityTaskActionType.SpeedUp || !IsFree(task.m_taskEndTime)) return false;
        task.m_actionType = CityTaskActionType.Finish;
        return true;
    }

    void AddIdle(List<CityTaskInformationStruct> tasks, UiBuildingType type, UiAffairsCategory category, string? name = null) => tasks.Add(new()
    {
        m_actionType = CityTaskActionType.GoToBuilding,
        m_category = category,
        m_name = name ?? UiTextTools.GetBuildingName(type),
        m_command = () => Enter(type),
    });

    void Enter(UiBuildingType type)
    {
        // The dialog is opened by type alone, so the slot with the highest level is selected
        // beforehand.
        SelectionModel.BuildingSlotId = Data.BuildingDataProvider.GetSlotIdWithHighestLevel(type);
        UiView.DialogManager?.OpenByBuildingType(type, closeOthers: true, overrideAddToHistory: false);
    }

    /// <param name="target">On what the items are used.</param>
    void OpenInventory(UiInventoryContext context, string? target = null)
    {
        // Without a target the earlier ItemTargetId stays as it is.
        if (target != null) SelectionModel.ItemTargetId = target;
        OpenInventorySignal.Dispatch(context, UiResourceType.Invalid, false, 0);
    }
}
