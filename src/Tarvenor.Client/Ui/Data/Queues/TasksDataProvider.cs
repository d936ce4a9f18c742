/*
 * Lists the player's work queues, filters them and chooses one for a new task. The queues come
 * from TasksModel, judged at the current server time, while BuildingProgress tells whether a queue
 * is occupied. GetQueueIds is the base of the other lookups, which narrow its result by the
 * default queue, by use or by remaining time.
 */
using Tarvenor.Model.Tasks;
using Tarvenor.Ui.Data.Buildings;
using Tarvenor.Ui.Data.Definitions;
using Tarvenor.Ui.Data.Items;
using Tarvenor.Ui.Data.Times;
using Tarvenor.Vocabulary.Converters;

namespace Tarvenor.Ui.Data.Queues;

/// <summary>Reads the player's queues.</summary>
public sealed class TasksDataProvider : ITasksDataProvider
{
    /// <summary>
    /// Scratch list that several methods refill, so its content holds only until the next such
    /// call. Code that loops over it must not call GetActiveQueue, GetDefaultQueueIdCount or
    /// GetValidQueueForTask.
    /// </summary>
    readonly List<long> m_queueIds = [];

    [Inject] public TasksModel Tasks { get; set; }
    [Inject] public IStartupDataProvider StartupData { get; set; }
    [Inject] public IItemsDataProvider Items { get; set; }
    [Inject] public IServerTimeDataProvider ServerTime { get; set; }
    [Inject] public IBuildingProgressProvider BuildingProgress { get; set; }

    public bool AreTaskQueuesSupported() => Tasks.AreTaskQueuesSupported;

    /// <summary>
    /// DontFilter overrides the other flags. Otherwise a queue stays only if the flag for its kind
    /// is set, so UnusedOnly has to be combined with Default or Premium; alone it empties the list.
    /// </summary>
    public void GetQueueIds(UiTaskQueueType type, List<long> queueIds, QueueFilter filter)
    {
        Tasks.GetQueueIds(UiEnumHelper.Convert(type), queueIds, ServerTime.CurrentTime);
        if (filter.HasFlag(QueueFilter.DontFilter)) return;
        long standard = GetDefaultQueueId(type);
        queueIds.RemoveAll(queue =>
            !filter.HasFlag(queue == standard ? QueueFilter.Default : QueueFilter.Premium) || filter.HasFlag(QueueFilter.UnusedOnly) && IsQueueInUse(queue));
    }

    public void GetPremiumQueueIds(UiTaskQueueType type, List<long> queueIds) => GetQueueIds(type, queueIds, QueueFilter.Premium);

    public bool GetActiveQueue(UiTaskQueueType type, out long endTime, out long taskQueueId)
    {
        GetQueueIds(type, m_queueIds, QueueFilter.DontFilter);
        // Find gives 0 when no queue ends in the future, so 0 serves as "none" here, and both out
        // values are then 0.
        taskQueueId = m_queueIds.Find(queue => ServerTime.IsTimeInTheFuture(Tasks.GetEndTime(queue)));
        endTime = taskQueueId == 0 ? 0 : Tasks.GetEndTime(taskQueueId);
        return endTime != 0;
    }

    public uint GetRemainingAvailabilitySeconds(long queueId) => (uint)Tasks.GetRemainingAvailabilitySeconds(queueId, ServerTime.CurrentTime);
    public uint GetActiveQueueCount(UiTaskQueueType type) => (uint)Tasks.GetActiveQueueCount(UiEnumHelper.Convert(type), ServerTime.CurrentTime);
    public int GetMaximumTasksCount(UiTaskQueueType type) => StartupData.GetMaximumTasksCount(UiEnumHelper.Convert(type));
    public int GetMaxPremiumTasksCount(UiTaskQueueType type) => GetMaximumTasksCount(type) - GetDefaultQueueIdCount(type);

    public int GetDefaultQueueIdCount(UiTaskQueueType type)
    {
        // Without support for queues, one default queue is still counted.
        if (!AreTaskQueuesSupported()) return 1;
        GetQueueIds(type, m_queueIds, QueueFilter.Default);
        return m_queueIds.Count;
    }

    public long GetDefaultQueueId(UiTaskQueueType type) => Tasks.GetDefaultQueueId(UiEnumHelper.Convert(type));
    public bool IsDefaultQueue(long queueId) => Tasks.IsDefaultQueue(queueId);
    /// <summary>
    /// Only building queues can be reported as in use; -1 and queues of other types count as free.
    /// </summary>
    public bool IsQueueInUse(long queueId) =>
        queueId != -1 && Tasks.GetType(queueId) == Shr.TaskQueueType.TaskQueueType_BUILDING_QUEUE && BuildingProgress.IsQueueInUse(queueId);

    public long GetValidQueueForTask(long seconds, bool preferPremium, UiTaskQueueType type)
    {
        long standard = GetDefaultQueueId(type);
        bool isStandardFree = !IsQueueInUse(standard);
        // The default queue is taken at once if it is free and no premium queue is preferred; its
        // length needs no check.
        if (!preferPremium && isStandardFree) return standard;
        GetQueueIds(type, m_queueIds, QueueFilter.DontFilter);
        (long best, uint shortest) = (-1, uint.MaxValue);
        foreach (long queue in m_queueIds)
        {
            uint stays = GetRemainingAvailabilitySeconds(queue);
            // Keeps the tightest fit, so longer queues remain for longer work. For a task of 3600
            // seconds and free premium queues with 1800, 7200 and 86400 left, the one with 7200
            // wins.
            if (stays >= shortest || stays < seconds || IsDefaultQueue(queue) || IsQueueInUse(queue)) continue;
            (best, shortest) = (queue, stays);
        }
        // Without a fitting premium queue, a free default queue is the fallback even if premium
        // was preferred; otherwise the answer is -1.
        return best != -1 || !isStandardFree ? best : standard;
    }

    public int CalculateMissingItemAmount(long taskDuration, string itemId, long queueId)
    {
        // Both values are doubles, so the division keeps its fraction and is rounded up: a task of
        // 5000 seconds, a queue with 2000 left and an item worth 1800 give 3000 / 1800, so 2
        // items. An item without effect gives 0.
        double missing = taskDuration - GetRemainingAvailabilitySeconds(queueId), each = Items.GetEffectValue(itemId);
        return each > 0 ? (int)Math.Ceiling(missing / each) : 0;
    }

    public UiItemEffectType GetItemEffectTypeByQueueType(UiTaskQueueType type) =>
        type == UiTaskQueueType.Building ? UiItemEffectType.AddBuildingQueue : UiItemEffectType.Invalid;
}
