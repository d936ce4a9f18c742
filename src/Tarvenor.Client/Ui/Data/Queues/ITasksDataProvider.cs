namespace Tarvenor.Ui.Data.Queues;

/// <summary>The queues in which work is done. Each takes one work at a time.</summary>
public interface ITasksDataProvider
{
    bool AreTaskQueuesSupported();
    void GetQueueIds(UiTaskQueueType type, List<long> queueIds, QueueFilter filter);
    void GetPremiumQueueIds(UiTaskQueueType type, List<long> queueIds);
    /// <summary>The first queue that ends some day.</summary>
    bool GetActiveQueue(UiTaskQueueType type, out long endTime, out long taskQueueId);
    /// <summary>The largest number there is for the queue that stays.</summary>
    uint GetRemainingAvailabilitySeconds(long queueId);
    uint GetActiveQueueCount(UiTaskQueueType type);
    /// <summary>With all queues that can be bought.</summary>
    int GetMaximumTasksCount(UiTaskQueueType type);
    int GetMaxPremiumTasksCount(UiTaskQueueType type);
    int GetDefaultQueueIdCount(UiTaskQueueType type);
    long GetDefaultQueueId(UiTaskQueueType type);
    bool IsDefaultQueue(long queueId);
    bool IsQueueInUse(long queueId);
    /// <summary>The queue for a work of this length, -1 for none: the one that stays, else the one that ends first and is still long enough.</summary>
    long GetValidQueueForTask(long seconds, bool preferPremium, UiTaskQueueType type);
    /// <summary>How many of the item it takes until the queue stays as long as the task. 0 or less if it does already.</summary>
    /// <param name="queueId">-1 for one that is not there yet.</param>
    int CalculateMissingItemAmount(long taskDuration, string itemId, long queueId);
    UiItemEffectType GetItemEffectTypeByQueueType(UiTaskQueueType type);
}
