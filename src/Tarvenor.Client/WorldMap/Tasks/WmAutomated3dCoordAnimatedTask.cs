/*
 * Flies to a point that may be handed over after the task has become current: PerformTask does
 * nothing, frame after frame, until SetDestination has been called.
 */
using Tarvenor.WorldMap.Data;

namespace Tarvenor.WorldMap.Tasks;

/// <summary>Flies the camera to a point. The task waits until it has been given one.</summary>
public sealed class WmAutomated3dCoordAnimatedTask() : WmAutomatedCoordAnimatedTask(WmAutomatedTaskType.WmAutomated3dCoordAnimatedTask)
{
    Vector3 m_position;
    bool m_useCameraOffset;
    bool m_fullyInitialized;

    [Inject] public WmCameraJumpTo3dPositionAnimatedSignal JumpSignal { get; set; }

    public void SetDestination(Vector3 position, bool useCameraOffset)
    {
        m_position = position;
        m_useCameraOffset = useCameraOffset;
        m_fullyInitialized = true;
    }

    public override void PerformTask()
    {
        if (m_fullyInitialized) base.PerformTask();
    }

    protected override void StartFlight() => JumpSignal.Dispatch(m_position, m_useCameraOffset);

    protected override void StopListening()
    {
        base.StopListening();
        // Runs whenever the task ends, so a reused task waits for a new point instead of flying to
        // the old one.
        m_fullyInitialized = false;
    }
}
