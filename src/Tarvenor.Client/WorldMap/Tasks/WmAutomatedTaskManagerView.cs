using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.WorldMap.Data;

namespace Tarvenor.WorldMap.Tasks;

/// <summary>Steps the running chain once per frame. At most one task ends in a frame.</summary>
[FrameOrder(-80)]
public sealed class WmAutomatedTaskManagerView : View
{
    /// <summary>No task takes this many seconds. One that still runs then waits for something that will not come, and keeps the camera locked.</summary>
    const float LONGEST_TASK = 10;

    WmAutomatedTaskBase? m_currentAutomatedTask;
    float m_age;

    [Inject] public WmAutomatedTaskManagerModel Model { get; set; }
    [Inject] public WmAutomatedTaskFinishedSignal TaskFinishedSignal { get; set; }
    [Inject] public WmAutomatedTasksFinishedSignal TasksFinishedSignal { get; set; }

    /// <summary>Null also when the chain was replaced and nobody has asked to run the new one yet.</summary>
    WmAutomatedTaskBase? Current => m_currentAutomatedTask == Model.Task ? m_currentAutomatedTask : null;

    public void Initialize(WmAutomatedTaskBase task)
    {
        m_currentAutomatedTask = task;
        m_age = 0;
        task.Prepare();
    }

    public void Clear() => m_currentAutomatedTask = null;

    public void OnViewportUpdated() => Current?.OnViewportUpdated();

    protected override void OnFrame()
    {
        if (Current is { Finished: true } finished)
        {
            TaskFinishedSignal.Dispatch(finished);
            if (Model.Task is { } next) Initialize(next);
            else TasksFinishedSignal.Dispatch();
        }
        if (UiSceneLoader.LoadingCount > 0 || Current is not { Finished: false } task) return;
        m_age += Time.Delta;
        if (m_age < LONGEST_TASK) task.PerformTask();
        else task.State = WmAutomatedTaskBase.TaskState.FinishedWithFailure;
    }
}
