using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.WorldMap.Data;

namespace Tarvenor.WorldMap.Tasks;

/// Steps the running chain once per frame. At most one task ends in a frame.
[FrameOrder(-80)]
public sealed class WmAutomatedTaskManagerView : View
{
    WmAutomatedTaskBase? m_currentAutomatedTask;

    [Inject] public WmAutomatedTaskManagerModel Model { get; set; }
    [Inject] public WmAutomatedTaskFinishedSignal TaskFinishedSignal { get; set; }
    [Inject] public WmAutomatedTasksFinishedSignal TasksFinishedSignal { get; set; }

    /// Null also when the chain was replaced and nobody has asked to run the new one yet.
    WmAutomatedTaskBase? Current => m_currentAutomatedTask == Model.Task ? m_currentAutomatedTask : null;

    public void Initialize(WmAutomatedTaskBase task)
    {
        m_currentAutomatedTask = task;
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
        if (UiSceneLoader.LoadingCount == 0 && Current is { Finished: false } task) task.PerformTask();
    }
}
