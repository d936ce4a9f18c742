/*
 * Jumps and ends within a single PerformTask call, so it needs no listener; the tile is the
 * inherited Position, and Initialize sets only how the camera is placed over it.
 */
using Tarvenor.WorldMap.Cameras;
using Tarvenor.WorldMap.Data;

namespace Tarvenor.WorldMap.Tasks;

/// <summary>Puts the camera over a tile at once.</summary>
public sealed class WmAutomated2dCoordInstantlyTask() : WmAutomatedTileTask(WmAutomatedTaskType.WmAutomated2dCoordInstantlyTask)
{
    WmGridPointType m_gridPointType;
    bool m_useCameraOffset;
    bool m_keepCameraHeight;

    [Inject] public WmCameraJumpToPositionInstantlySignal JumpSignal { get; set; }

    public void Initialize(WmGridPointType gridPointType, bool useCameraOffset, bool keepCameraHeight)
    {
        m_gridPointType = gridPointType;
        m_useCameraOffset = useCameraOffset;
        m_keepCameraHeight = keepCameraHeight;
    }

    public override void PerformTask()
    {
        JumpSignal.Dispatch(Position, m_gridPointType, m_useCameraOffset, m_keepCameraHeight);
        // Success says that the jump was dispatched, not that the ground there has loaded.
        Succeed();
    }
}
