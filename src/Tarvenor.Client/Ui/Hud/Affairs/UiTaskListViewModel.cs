/*
 * Builds the list of tasks that UiTaskList displays. ReInitialize empties the list, gathers city
 * tasks, marches, rallies and buyable queues from the data providers, and sorts them by Rank. The
 * count of premium entries relies on that order, so it is valid only after the sort. The same list
 * object is refilled each time, and whoever holds TaskList sees the new contents.
 */
using Tarvenor.Ui.Data;
using Tarvenor.Ui.Data.Affairs;

namespace Tarvenor.Ui.Hud.Affairs;

/// <summary>Collects and sorts the entries of the task list. Entries with which the player can do something come first.</summary>
public sealed class UiTaskListViewModel
{
    /// <summary>Categories that are missing here sort before all others.</summary>
    static readonly UiAffairsCategory[] s_affairsOrder =
    [
        UiAffairsCategory.Building, UiAffairsCategory.DivinePower, UiAffairsCategory.Ceremony,
        UiAffairsCategory.TroopTraining, UiAffairsCategory.Fortifications, UiAffairsCategory.TroopHealing,
    ];
    /// <summary>
    /// TaskType.None is missing, so IndexOf gives -1 and it precedes these types when the earlier
    /// keys are equal.
    /// </summary>
    static readonly TaskType[] s_typeOrder = [TaskType.March, TaskType.Rally, TaskType.CityTask];

    readonly List<TaskRootInformationStruct> m_tasks = new(20);
    /// <summary>
    /// Kept between calls and therefore cleared before each use.
    /// </summary>
    readonly List<CityTaskInformationStruct> m_cityTaskBuffer = new(20);
    readonly List<long> m_queueIdsBuffer = new(20);

    [Inject] public IUiLogicData Data { get; set; }

    public List<TaskRootInformationStruct> TaskList => m_tasks;

    public void ReInitialize()
    {
        m_tasks.Clear();
        AddCityTasks();
        AddMarches();
        AddRallies();
        AddBuyableQueues();
        // List.Sort is not stable, so entries with equal ranks may come out in any order.
        m_tasks.Sort(CompareTasks);
    }

    /// <summary>The number of entries for temporary queues, which are sorted to the top.</summary>
    public int GetPremiumTasksCount() => m_tasks.FindIndex(task => !task.m_isPremium) is >= 0 and var first ? first : m_tasks.Count;

    public static int CompareTasks(TaskRootInformationStruct a, TaskRootInformationStruct b) => Rank(a).CompareTo(Rank(b));

    /// <summary>The sort key. False sorts before true.</summary>
    static (bool, bool, bool, bool, int, long) Rank(in TaskRootInformationStruct task)
    {
        // Covers marches, rallies and city tasks that are under way, as opposed to entries that
        // wait for the player.
        bool isTimed = task.m_taskType is TaskType.March or TaskType.Rally
            || task.m_taskType == TaskType.CityTask && task.m_cityTaskData.m_actionType is CityTaskActionType.RequestHelp or CityTaskActionType.SpeedUp;
        // The last key is a time for timed entries, so an end at 500 precedes one at 900. For the
        // others it is the place of the category: Building gives 0, Ceremony 2, and an unlisted
        // category -1.
        long last = task.m_taskType switch
        {
            TaskType.March => task.m_marchData?.march?.arrivalAt ?? 0,
            TaskType.Rally => task.m_rallyData?.expiresAt ?? 0,
            _ => isTimed ? task.m_cityTaskData.m_taskEndTime : Array.IndexOf(s_affairsOrder, task.m_cityTaskData.m_category),
        };
        // Tuples compare from left to right, so a later key counts only when all earlier ones are
        // equal. The flags are negated because false comes first: premium entries lead, then
        // claimable ones, then those that can request help.
        return (!task.m_isPremium, !task.IsClaimable(), !task.IsHelpRequestable(), !isTimed, Array.IndexOf(s_typeOrder, task.m_taskType), last);
    }

    void AddCityTasks()
    {
        m_cityTaskBuffer.Clear();
        Data.AffairCityDataProvider.AddActiveTasks(m_cityTaskBuffer);
        foreach (var task in m_cityTaskBuffer)
            if (task.m_actionType != CityTaskActionType.None)
                m_tasks.Add(new() { m_taskType = TaskType.CityTask, m_isPremium = task.m_isPremium, m_cityTaskData = task });
    }

    void AddMarches()
    {
        // No marches at all may be reported as null, which is treated as an empty list.
        foreach (var march in Data.AffairMarchDataProvider.GetMarchesOfPlayer(Data.PlayerDataProvider.GetId()) ?? [])
            if (IsShown(march.march)) m_tasks.Add(new() { m_taskType = TaskType.March, m_marchData = march });
    }

    /// <summary>True for marches on their way, and for those stationed at an ally's city or building.</summary>
    static bool IsShown(Resp.March? march) => march != null && march.marchType != Shr.MarchType.MarchType_RETURNING_GUARDIAN
        && (march.arrivalAt != -1 || march.marchType
        is Shr.MarchType.MarchType_REINFORCEMENT or Shr.MarchType.MarchType_CONSTRUCT or Shr.MarchType.MarchType_GARRISON
        or Shr.MarchType.MarchType_DESTRUCT or Shr.MarchType.MarchType_REPAIR);

    /// <summary>Skips rallies in which the player has a march, because that march has an entry.</summary>
    void AddRallies()
    {
        var marches = Data.AffairMarchDataProvider.GetRunningMarchIdsOfPlayer(Data.PlayerDataProvider.GetId());
        foreach (var rally in Data.RallyInfoDataProvider.GetPlayerRalliesWithoutOwnRunningMarches(marches))
            m_tasks.Add(new() { m_taskType = TaskType.Rally, m_rallyData = rally });
    }

    void AddBuyableQueues()
    {
        Data.TasksDataProvider.GetPremiumQueueIds(UiTaskQueueType.Building, m_queueIdsBuffer);
        // Adds one entry for each queue still to be had: with 1 id in the buffer and a maximum of
        // 2, the loop runs once. m_taskType is not set, so the entry relies on the default being
        // TaskType.None, which UiTask shows as buyable.
        for (int i = m_queueIdsBuffer.Count; i < Data.TasksDataProvider.GetMaxPremiumTasksCount(UiTaskQueueType.Building); i++)
            m_tasks.Add(new() { m_queueType = UiTaskQueueType.Building, m_isPremium = true, m_premiumState = PremiumQueueState.Buyable });
    }
}
