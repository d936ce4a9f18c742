/*
 * Numbers the kinds of automated task, and the task manager uses these numbers as indices into its
 * array of pools, so they must run from 0 without a gap.
 */
namespace Tarvenor.WorldMap.Tasks;

/// <summary>The kinds of task. Each has a pool of its own, at this index.</summary>
public enum WmAutomatedTaskType
{
    /// <summary>
    /// Lies outside the array, so it has no pool.
    /// </summary>
    Invalid = -1,
    WmAutomated2dCoordAnimatedTask,
    WmAutomated2dCoordInstantlyTask,
    WmAutomated3dCoordAnimatedTask,
    WmAutomatedResolveEntityCoordinatesTask,
    WmAutomatedResolvePlayerCoordinatesTask,
    WmAutomatedSelectEntityInViewportTask,
    WmAutomatedSelectMarchTask,
    WmAutomatedViewportUpdateTask,
    WmAutomatedWaitTask,
    WmProgrammableTask,
    WmAutomatedShowHideMarkerTask,
    WmAutomatedOpenDialogTask,
    WmAutomatedCloseDialogTask,
    WmAutomatedCheckForPlayerCityInModelTask,
    WmAutomatedCameraFadeTask,
    WmAutomatedResetRandomTeleportLocation,
    WmAutomatedEnterBuildModeTask,
    /// <summary>
    /// Must stay last: its value, 17, is the array's length.
    /// </summary>
    Count,
}
