namespace Tarvenor.WorldMap.Tasks;

/// <summary>Calls a function in every frame until it returns a state that finishes the task.</summary>
public sealed class WmProgrammableTask() : WmAutomatedTaskBase(WmAutomatedTaskType.WmProgrammableTask)
{
    Func<TaskState> m_function;

    public void Initialize(Func<TaskState> function) => m_function = function;

    public override void PerformTask()
    {
        var state = m_function();
        if (State != TaskState.Canceled) State = state;      // the function may have canceled or replaced its own chain
    }
}
