/*
 * Supplies the tile form of a camera flight: Initialize stores the target, and the base class
 * calls StartFlight after it has begun to listen for the arrival.
 */
using Tarvenor.Core;
using Tarvenor.WorldMap.Cameras;
using Tarvenor.WorldMap.Data;

namespace Tarvenor.WorldMap.Tasks;

/// <summary>Flies the camera to a tile.</summary>
public sealed class WmAutomated2dCoordAnimatedTask() : WmAutomatedCoordAnimatedTask(WmAutomatedTaskType.WmAutomated2dCoordAnimatedTask)
{
    IntVector2 m_position;
    WmGridPointType m_gridPointType;
    bool m_useCameraOffset;

    [Inject] public WmCameraJumpTo2dPositionAnimatedSignal JumpSignal { get; set; }

    /// <summary>
    /// Has to come before the first PerformTask, which reads these fields; a reused task would
    /// otherwise fly to its previous tile.
    /// </summary>
    public void Initialize(IntVector2 position, WmGridPointType gridPointType, bool useCameraOffset)
    {
        m_position = position;
        m_gridPointType = gridPointType;
        m_useCameraOffset = useCameraOffset;
    }

    protected override void StartFlight() => JumpSignal.Dispatch(m_position, m_gridPointType, m_useCameraOffset);
}
