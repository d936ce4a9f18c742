/*
 * Pins down the complete order in which the task list ranks its entries. The table s_order lists
 * sample tasks from most to least welcome, and the test holds the result of CompareTasks for two
 * entries against the order of their indices. To change the ranking, move or add rows in the
 * table; the test itself needs no change.
 */
using Tarvenor.Ui.Data.Affairs;
using Tarvenor.Ui.Hud.Affairs;
using Tarvenor.Vocabulary;
using static Tarvenor.Ui.Data.Affairs.CityTaskActionType;
using static Tarvenor.Vocabulary.UiAffairsCategory;

namespace Tarvenor.Client.Tests.Ui;

public class TaskOrderTests
{
    /// <summary>The expected order: the player's own queues, finished tasks, tasks for which others can help, tasks that
    /// end soon, and idle buildings.</summary>
    static readonly TaskRootInformationStruct[] s_order =
    [
        City(SpeedUp, Building, 900, isPremium: true),
        new() { m_queueType = UiTaskQueueType.Building, m_isPremium = true, m_premiumState = PremiumQueueState.Buyable },
        City(GoToBuilding, Building, isPremium: true),
        City(Finish, Building, 5000),
        City(RequestHelp, Building, 9000),
        new() { m_taskType = TaskType.March, m_marchData = new() { march = new() { arrivalAt = 8000 } } },
        new() { m_taskType = TaskType.Rally, m_rallyData = new() { expiresAt = 7000 } },
        City(SpeedUp, TroopTraining, 300),
        City(SpeedUp, Building, 900),
        City(GoToBuilding, Crafting),
        City(GoToBuilding, Building),
        City(GoToBuilding, DivinePower),
    ];

    [Fact]
    public void The_most_welcome_comes_first()
    {
        // Both loops run over the whole table, so 12 entries give 144 comparisons: each pair in
        // both directions, and each entry with itself, which must yield 0. As int.CompareTo
        // returns -1, 0 or 1, CompareTasks must return exactly these values and not just a number
        // with the right sign.
        for (int a = 0; a < s_order.Length; a++)
            for (int b = 0; b < s_order.Length; b++)
                Assert.Equal(a.CompareTo(b), UiTaskListViewModel.CompareTasks(s_order[a], s_order[b]));
    }

    /// <summary>
    /// Sets the premium flag on the task and on its city data alike, so the two cannot contradict
    /// each other.
    /// </summary>
    static TaskRootInformationStruct City(CityTaskActionType action, UiAffairsCategory category, long end = 0, bool isPremium = false) =>
        new()
        {
            m_taskType = TaskType.CityTask,
            m_isPremium = isPremium,
            m_cityTaskData = new() { m_actionType = action, m_category = category, m_taskEndTime = end, m_isPremium = isPremium },
        };
}
