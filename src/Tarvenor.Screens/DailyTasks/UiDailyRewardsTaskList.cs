/*
 * Filters and sorts the indexes of the tasks at each update, then gives every row the index of its
 * task in the data, which can differ from the row's position.
 */
using Tarvenor.Model.DailyRewards;
using Tarvenor.Ui.Widgets.Lists;

namespace Tarvenor.Ui.Screens.DailyTasks;

/// <summary>The tasks of the day. Finished ones come last, and those that the player cannot do are left out.</summary>
public sealed class UiDailyRewardsTaskList : UiList
{
    readonly List<int> m_sortingList = [];
    /// <summary>
    /// Overwritten by each call of IsShown and IsFinished, so it holds a task only until the next
    /// call.
    /// </summary>
    readonly DailyRewardsTask m_task = new();

    public override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        m_sortingList.Clear();
        // False sorts before true and OrderBy is stable: if only task 1 of 0 to 3 is finished, the
        // order is 0, 2, 3, 1.
        m_sortingList.AddRange(Enumerable.Range(0, Data.DailyRewardsDataProvider.GetTaskCount()).Where(IsShown).OrderBy(IsFinished));
        BeginRefill();
        foreach (int task in m_sortingList) ((UiDailyRewardsTask)AddEntry()).SetTaskIndex(task);
        EndRefill();
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        UpdateEventType(UiLogicEventType.DailyRewardsData);
    }

    bool IsShown(int index) => Data.DailyRewardsDataProvider.GetTask(m_task, index) && m_task.m_type switch
    {
        DailyRewardsTaskType.UpgradeBuilding => Data.BuildingDataProvider.CanCreateOrUpgradeAnyBuilding(),
        DailyRewardsTaskType.FinishResearch => !Data.DivinePowersDataProvider.AllDivinePowersResearched(),
        _ => true,
    };

    bool IsFinished(int index) => Data.DailyRewardsDataProvider.GetTask(m_task, index) && m_task.IsFinished;
}
