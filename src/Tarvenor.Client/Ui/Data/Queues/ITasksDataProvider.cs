namespace Tarvenor.Ui.Data.Queues;

/// The queues in which work is done. Each takes one work at a time.
public interface ITasksDataProvider
{
    bool AreTaskQueuesSupported();
    void GetQueueIds(UiTaskQueueType type, List<long> queueIds, QueueFilter filter);
    void GetPremiumQueueIds(UiTaskQueueType type, List<long> queueIds);
    /// The first queue that ends some day.
    bool GetActiveQueue(UiTaskQueueType type, out long endTime, out long taskQueueId);
    /// The largest number there is for the queue that stays.
    uint GetRemainingAvailabilitySeconds(long queueId);
    uint GetActiveQueueCount(UiTaskQueueType type);
    /// With all queues that can be bought.
    int GetMaximumTasksCount(UiTaskQueueType type);
    int GetMaxPremiumTasksCount(UiTaskQueueType type);
    int GetDefaultQueueIdCount(UiTaskQueueType type);
    long GetDefaultQueueId(UiTaskQueueType type);
    bool IsDefaultQueue(long queueId);
    bool IsQueueInUse(long queueId);
    /// The queue for a work of this length, -1 for none: the one that stays, else the one that ends first and is still long enough.
    long GetValidQueueForTask(long seconds, bool preferPremium, UiTaskQueueType type);
    /// How many of the item it takes until the queue stays as long as the task. 0 or less if it does already.
    /// <param name="queueId">-1 for one that is not there yet.</param>
    int CalculateMissingItemAmount(long taskDuration, string itemId, long queueId);
    UiItemEffectType GetItemEffectTypeByQueueType(UiTaskQueueType type);
}
