namespace Tarvenor.Ui.Data.Buildings;

/// How far the work on the player's buildings is, and who can do more. Times are those of the server's clock.
public interface IBuildingProgressProvider
{
    /// 0..1
    float GetProgress(int slotId);
    /// 0 without work.
    long GetTaskEndTime(int slotId);
    uint GetRemainingTime(int slotId);
    long GetFinishedTime(int slotId);
    /// -1 without work.
    long GetUsedQueue(int slotId);
    bool IsPremiumQueueUsed(int slotId);
    /// The queue that takes this work now, -1 for none.
    /// <param name="level">The one to reach, or the one that is torn down.</param>
    long GetValidQueueForTask(UiBuildingType type, int level, bool isDestroyAction, bool preferPremium);
    bool GetEarliestFinishedBuildingSlot(out int slotId, out long finishedTime);
    /// How many there are, in use or not.
    uint GetActiveQueueCount();
    bool IsQueueInUse(long queueId);
    long GetMaximumQueueCount();
}
