using Tarvenor.Frame;
using Tarvenor.WorldMap.Data;
using TaskState = Tarvenor.WorldMap.Tasks.WmAutomatedTaskBase.TaskState;

namespace Tarvenor.WorldMap.Tasks;

/// <summary>Holds the chain of automated tasks and the pools that tasks come from. To run a chain, store it as Task, then raise
/// WmRunAutomatedTasksSignal on the map, or switch to the map from the city. The player cannot move the camera while a chain is stored.</summary>
public sealed partial class WmAutomatedTaskManagerModel : TvModel
{
    readonly Stack<WmAutomatedTaskBase>?[] m_automatedTaskPools = new Stack<WmAutomatedTaskBase>?[(int)WmAutomatedTaskType.Count];
    WmAutomatedTaskBase? m_task;

    [Inject] public Binder InjectionBinder { get; set; }
    [Inject] public WmLockCameraInputSignal LockCameraInputSignal { get; set; }

    public bool HasTask => m_task != null;

    /// <summary>The current task. Storing another one releases the chain that it replaces.</summary>
    public WmAutomatedTaskBase? Task
    {
        get => m_task;
        set
        {
            if (value == m_task) return;
            if (m_task == null) LockCameraInputSignal.Dispatch();
            ReleaseTasks(m_task);
            m_task = value;
        }
    }

    public void QueueTask(WmAutomatedTaskBase task) => Task = m_task?.Then(task) ?? task;

    public void Clear() => Task = null;

    /// <summary>Replaces the finished current task with the follow-up that its state names, and releases the branches that are not taken.</summary>
    public void Advance(WmAutomatedTaskBase finished)
    {
        var next = finished.NextTask;
        if (finished.OnSuccess != next) ReleaseTasks(finished.OnSuccess);
        if (finished.OnFailure != next) ReleaseTasks(finished.OnFailure);
        if (finished.OnCancel != next) ReleaseTasks(finished.OnCancel);
        ReleaseAutomatedTask(finished);
        m_task = next;
    }

    /// <summary>Releases a task with everything that could follow it.</summary>
    public void ReleaseTasks(WmAutomatedTaskBase? task)
    {
        if (task == null || task.IsReleased) return;
        ReleaseTasks(task.OnSuccess);
        ReleaseTasks(task.OnFailure);
        ReleaseTasks(task.OnCancel);
        ReleaseAutomatedTask(task);
    }

    /// <summary>Returns an idle task without follow-ups.</summary>
    public T GetAutomatedTask<T>(WmAutomatedTaskType type) where T : WmAutomatedTaskBase, new()
    {
        if (m_automatedTaskPools[(int)type] is not { Count: > 0 } pool)
        {
            var created = new T();
            InjectionBinder.Inject(created);
            return created;
        }
        var task = (T)pool.Pop();
        task.IsReleased = false;
        task.OnSuccess = task.OnFailure = task.OnCancel = null;
        task.State = TaskState.Idle;
        return task;
    }

    public void ReleaseAutomatedTask(WmAutomatedTaskBase task)
    {
        if (task.IsReleased) return;
        task.IsReleased = true;
        if (!task.Finished) task.State = TaskState.Canceled;        // takes its listeners off
        (m_automatedTaskPools[(int)task.Type] ??= []).Push(task);
    }
}
