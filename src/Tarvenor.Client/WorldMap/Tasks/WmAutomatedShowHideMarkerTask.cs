/*
 * Starts the marker's animation once and ends through the callback handed to it, or fails at once
 * if the marker is missing or inactive in the scene.
 */
using Tarvenor.WorldMap.Marches;

namespace Tarvenor.WorldMap.Tasks;

/// <summary>Opens or closes the marker of a march and waits for the end of its animation.</summary>
public sealed class WmAutomatedShowHideMarkerTask() : WmAutomatedTaskBase(WmAutomatedTaskType.WmAutomatedShowHideMarkerTask)
{
    public enum Operation { Show, Hide }

    IWmMarchMarker? m_marker;
    Operation m_operation;

    public void Initialize(IWmMarchMarker? marker, Operation operation)
    {
        m_marker = marker;
        m_operation = operation;
    }

    public override void PerformTask()
    {
        if (State != TaskState.Running) return;
        State = TaskState.WaitingForExternalStateChange;
        // Checked here and not in Initialize, because earlier steps of the chain may take many
        // frames in which the marker can go away.
        if (m_marker.OrNone() is not { SceneObject.ActiveInHierarchy: true } marker) Fail();
        else if (m_operation == Operation.Show) marker.ShowMarker(SucceedIfInProgress);
        else marker.HideMarker(SucceedIfInProgress);
    }
}
