/*
 * Tells how far building work has come and which queue can take more. Times come from the
 * levelChange of the building in a slot, measured against the server's clock; a slot without one
 * counts as having no work. Queue choices combine the number of busy buildings from
 * BuildingDataProvider with the queues known to Tasks.
 */
using Tarvenor.Frame.ServerTime;
using Tarvenor.Model.Buildings;
using Tarvenor.Rules;
using Tarvenor.Ui.Data.Queues;

namespace Tarvenor.Ui.Data.Buildings;

/// <summary>Reads the work on the player's buildings.</summary>
public sealed class BuildingProgressProvider : IBuildingProgressProvider
{
    [Inject] public BuildingsModel BuildingsModel { get; set; }
    [Inject] public ServerTimeModel ServerTimeModel { get; set; }
    [Inject] public IBuildingDataProvider BuildingDataProvider { get; set; }
    [Inject] public ITasksDataProvider Tasks { get; set; }

    /// <summary>
    /// Work from 100 to 300 seen at 150 hands over 50 of 200. The clock with fractions lets it move
    /// between whole seconds.
    /// </summary>
    public float GetProgress(int slotId) =>
        Work(slotId) is { } work ? Share.Of(ServerTimeModel.CurrentTimeDouble - work.startedAt, work.doneAt - work.startedAt) : 0;

    public long GetTaskEndTime(int slotId) => Work(slotId)?.doneAt ?? 0;
    /// <summary>
    /// Without work the end is 0 and the difference negative, which the clamp turns into 0 before
    /// the cast could wrap it.
    /// </summary>
    public uint GetRemainingTime(int slotId) => (uint)Math.Clamp(GetTaskEndTime(slotId) - ServerTimeModel.CurrentTime, 0, uint.MaxValue);
    public long GetFinishedTime(int slotId) => GetTaskEndTime(slotId);
    public long GetUsedQueue(int slotId) => Work(slotId) == null ? -1 : BuildingsModel.GetBySlotId(slotId)!.taskQueueId;
    /// <summary>
    /// -1 is ruled out first, or a slot without work would be looked up as a queue.
    /// </summary>
    public bool IsPremiumQueueUsed(int slotId) => GetUsedQueue(slotId) is var queue and not -1 && !Tasks.IsDefaultQueue(queue);

    public long GetValidQueueForTask(UiBuildingType type, int level, bool isDestroyAction, bool preferPremium)
    {
        if (type == UiBuildingType.Invalid || isDestroyAction && level < 1) return -1;
        int busy = BuildingDataProvider.GetNonIdleCount();
        if (busy >= GetActiveQueueCount()) return -1;
        // With nothing under way the default queue is free, so the duration need not be known.
        if (busy == 0 && !preferPremium) return Tasks.GetDefaultQueueId(UiTaskQueueType.Building);
        long seconds = isDestroyAction
            ? BuildingDataProvider.GetDestructionDurationSecs(type, level)
            : BuildingDataProvider.GetConstructionDurationInSecs(type, level);
        return Tasks.GetValidQueueForTask(seconds, preferPremium, UiTaskQueueType.Building);
    }

    public bool GetEarliestFinishedBuildingSlot(out int slotId, out long finishedTime)
    {
        (slotId, finishedTime) = (-1, -1);
        // The first slot is taken unseen, because no end time would be below the starting -1. Of
        // equal times the earlier slot stays.
        foreach (int slot in BuildingDataProvider.GetNonIdleSlots())
            if (slotId == -1 || GetFinishedTime(slot) < finishedTime) (slotId, finishedTime) = (slot, GetFinishedTime(slot));
        return slotId != -1;
    }

    public uint GetActiveQueueCount() => Tasks.GetActiveQueueCount(UiTaskQueueType.Building);
    public bool IsQueueInUse(long queueId) => BuildingDataProvider.GetNonIdleSlots().Exists(slot => GetUsedQueue(slot) == queueId);
    public long GetMaximumQueueCount() => Tasks.GetMaximumTasksCount(UiTaskQueueType.Building);

    Resp.DelayedValueChange? Work(int slotId) => BuildingsModel.GetBySlotId(slotId)?.levelChange;
}
