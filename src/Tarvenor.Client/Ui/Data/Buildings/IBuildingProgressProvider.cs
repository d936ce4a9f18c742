namespace Tarvenor.Ui.Data.Buildings;

/// <summary>How far the work on the player's buildings is, and who can do more. Times are those of the server's clock.</summary>
public interface IBuildingProgressProvider
{
    /// <summary>0..1</summary>
    float GetProgress(int slotId);
    /// <summary>0 without work.</summary>
    long GetTaskEndTime(int slotId);
    uint GetRemainingTime(int slotId);
    long GetFinishedTime(int slotId);
    /// <summary>-1 without work.</summary>
    long GetUsedQueue(int slotId);
    bool IsPremiumQueueUsed(int slotId);
    /// <summary>The queue that takes this work now, -1 for none.</summary>
    /// <param name="level">The one to reach, or the one that is torn down.</param>
    long GetValidQueueForTask(UiBuildingType type, int level, bool isDestroyAction, bool preferPremium);
    bool GetEarliestFinishedBuildingSlot(out int slotId, out long finishedTime);
    /// <summary>How many there are, in use or not.</summary>
    uint GetActiveQueueCount();
    bool IsQueueInUse(long queueId);
    long GetMaximumQueueCount();
}
