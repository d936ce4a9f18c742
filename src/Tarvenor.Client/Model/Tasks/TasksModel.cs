/*
 * Holds the work queues by id and answers which of them can take tasks. Initialize replaces them
 * all, Update and Remove change one, and listeners hear of it through ChangedSignal once the
 * change is made. An activeUntil of 0 marks a permanent queue. The model has no clock: callers
 * pass the current time, and an expired queue stays stored until it is removed or replaced.
 */
using Tarvenor.Core;
using Tarvenor.Frame;

namespace Tarvenor.Model.Tasks;

/// <summary>The work queues: a permanent one, and others that expire. Without queues, the server does one task at a time.</summary>
public sealed class TasksModel : TvModel
{
    public const long QUEUE_NONE = 0;
    public const long QUEUE_INVALID = -1;

    readonly ProtobufDictionary<long, Resp.TaskQueue> m_queues;

    public TasksModel() => m_queues = new(this, 4);

    [Inject] public TasksModelChangedSignal ChangedSignal { get; set; }

    public bool AreTaskQueuesSupported => m_queues.Count > 0;

    public void Initialize(List<Resp.TaskQueue> queues)
    {
        // No signal for the clearing, so that listeners hear only once, when the new queues are
        // in.
        Clear(false);
        Records.ApplyBackwards(this, queues, queue =>
        {
            // The queue that comes first in this pass keeps the id; a second one with the same id
            // is reported and dropped.
            if (!m_queues.TryAdd(queue.id, queue)) Records.ReportDouble(this, queue.id);
        });
        ChangedSignal.Dispatch();
    }

    public void Update(Resp.TaskQueue queue)
    {
        m_queues[queue.id] = queue;
        ChangedSignal.Dispatch();
    }

    public bool Remove(Resp.TaskQueue queue)
    {
        if (!m_queues.Remove(queue.id)) return false;
        ChangedSignal.Dispatch();
        return true;
    }

    public void Clear(bool notify)
    {
        if (m_queues.Count == 0) return;
        m_queues.Clear();
        if (notify) ChangedSignal.Dispatch();
    }

    /// <summary>A queue still counts in its last second.</summary>
    public int GetActiveQueueCount(Shr.TaskQueueType type, long currentTime) =>
        m_queues.Count == 0 ? 1 : m_queues.Values.Count(queue => queue.queueType == type && (queue.activeUntil < 1 || queue.activeUntil >= currentTime));

    /// <summary>-1 for the permanent queue.</summary>
    public int GetRemainingAvailabilitySeconds(long queueId, long currentTime)
    {
        if (!m_queues.TryGetValue(queueId, out var queue)) return 0;
        // With activeUntil 1000, the result is 40 at time 960 and 0 from 1000 on. Without the
        // lower bound, time 1001 would give -1, which means permanent.
        return queue.activeUntil == 0 ? -1 : (int)Math.Clamp(queue.activeUntil - currentTime, 0, int.MaxValue);
    }

    /// <summary>
    /// Gives 0 for a permanent queue and also for an id that is not stored.
    /// </summary>
    public long GetEndTime(long queueId) => m_queues.GetValueOrNull(queueId)?.activeUntil ?? 0;

    /// <summary>Fills in the queues that take new work. The last second of a queue does not count.</summary>
    public void GetQueueIds(Shr.TaskQueueType type, List<long> queueIds, long currentTime)
    {
        queueIds.Clear();
        long defaultQueue = GetDefaultQueueId(type);
        // The default queue is let in by its id, because its activeUntil of 0 fails the time test.
        // A queue with activeUntil 1000 is listed at 999 but not at 1000.
        queueIds.AddRange(
            m_queues.Values.Where(queue => queue.queueType == type && (queue.id == defaultQueue || queue.activeUntil > currentTime)).Select(queue => queue.id));
    }

    /// <summary>
    /// QUEUE_NONE means that no queues are stored at all; QUEUE_INVALID means that there are some,
    /// but no permanent one of this type.
    /// </summary>
    public long GetDefaultQueueId(Shr.TaskQueueType type) =>
        m_queues.Count == 0 ? QUEUE_NONE : m_queues.Values.FirstOrDefault(queue => queue.queueType == type && queue.activeUntil == 0)?.id ?? QUEUE_INVALID;

    /// <summary>
    /// Also true for QUEUE_NONE while no queues are stored, since GetEndTime gives 0 for an id it
    /// does not find.
    /// </summary>
    public bool IsDefaultQueue(long queueId) => GetEndTime(queueId) == 0;
    public Shr.TaskQueueType GetType(long queueId) => m_queues.GetValueOrNull(queueId)?.queueType ?? Shr.TaskQueueType.TaskQueueType_INVALID;
}
