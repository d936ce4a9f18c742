/*
 * Holds the course shared by the camera flights: PerformTask starts the flight once, the flag
 * keeps later frames from starting it again, and the arrival signal ends the task.
 */
using Tarvenor.WorldMap.Data;

namespace Tarvenor.WorldMap.Tasks;

/// <summary>Starts a flight of the camera and succeeds when it arrives.</summary>
public abstract class WmAutomatedCoordAnimatedTask(WmAutomatedTaskType type) : WmAutomatedTaskBase(type)
{
    bool m_taskStarted;

    [Inject] public WmCameraReachedDestinationSignal ReachedDestinationSignal { get; set; }
    [Inject] public WmJumpToOperationCanceledSignal JumpCanceledSignal { get; set; }

    public override void Prepare() => m_taskStarted = false;

    public override void PerformTask()
    {
        if (m_taskStarted) return;
        m_taskStarted = true;
        ReachedDestinationSignal.AddListener(Succeed);
        StartFlight();
    }

    public override void Cancel()
    {
        // Ends the task first, which removes the arrival listener, so nothing set off by the
        // signal below can turn the cancel into a success.
        base.Cancel();
        JumpCanceledSignal.Dispatch();
    }

    protected abstract void StartFlight();
    protected override void StopListening() => ReachedDestinationSignal.RemoveListener(Succeed);
}
