namespace Tarvenor.WorldMap.Tasks;

/// <summary>One step of a chain that moves the camera, waits for data or selects something. How it ends decides which of its three follow-ups runs.</summary>
public abstract class WmAutomatedTaskBase(WmAutomatedTaskType type)
{
    public enum TaskState { Idle, Running, FinishedSuccessful, FinishedWithFailure, Canceled, WaitingForExternalStateChange }

    TaskState m_taskState;

    public WmAutomatedTaskType Type => type;
    public WmAutomatedTaskBase? OnSuccess { get; set; }
    public WmAutomatedTaskBase? OnFailure { get; set; }
    public WmAutomatedTaskBase? OnCancel { get; set; }

    /// <summary>A finished task listens to nothing any more.</summary>
    public TaskState State
    {
        get => m_taskState;
        set
        {
            m_taskState = value;
            if (Finished) StopListening();
        }
    }

    public bool Finished => State is TaskState.FinishedSuccessful or TaskState.FinishedWithFailure or TaskState.Canceled;
    public bool InProgress => State is TaskState.Running or TaskState.WaitingForExternalStateChange;

    public WmAutomatedTaskBase? NextTask => State switch
    {
        TaskState.Running => this,
        TaskState.FinishedSuccessful => OnSuccess,
        TaskState.FinishedWithFailure => OnFailure,
        TaskState.Canceled => OnCancel,
        _ => null,
    };

    /// <summary>True while the task lies in its pool.</summary>
    internal bool IsReleased { get; set; }

    /// <summary>Called when the task becomes the current one, and again on every run request.</summary>
    public virtual void Prepare() => State = TaskState.Running;
    public virtual void Cancel() => State = TaskState.Canceled;
    /// <summary>Called once per frame while the task is current and has not finished.</summary>
    public abstract void PerformTask();
    public virtual void OnViewportUpdated() { }

    public WmAutomatedTaskBase GetLastTaskInSuccessSequence() => OnSuccess?.GetLastTaskInSuccessSequence() ?? this;

    /// <summary>Appends a task to the end of the success path and returns this task, the head of the chain.</summary>
    public WmAutomatedTaskBase Then(WmAutomatedTaskBase next)
    {
        GetLastTaskInSuccessSequence().OnSuccess = next;
        return this;
    }

    protected virtual void StopListening() { }

    protected void Finish(bool success) => State = success ? TaskState.FinishedSuccessful : TaskState.FinishedWithFailure;
    protected void Succeed() => Finish(true);
    protected void Fail() => Finish(false);

    /// <summary>For callbacks that cannot be taken back and may come after a cancel.</summary>
    protected void SucceedIfInProgress()
    {
        if (InProgress) Succeed();
    }
}
