/*
 * Builds the single steps from which a chain of automated tasks is put together. Each method gets
 * an idle instance from GetAutomatedTask, either recycled or newly made and injected, gives it its
 * parameters if it has any, and returns it. Nothing runs yet: the caller links the task to others
 * and stores it through Task or QueueTask, and WmAutomatedTaskManagerView later prepares and steps
 * it. GetAutomatedTask resets only the state, the release mark and the follow-ups, so a builder
 * must set the parameters anew, or a recycled task would act on those of its last use.
 */
using Tarvenor.Core;
using Tarvenor.Model.AllianceBuildings;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.WorldMap.Data;
using Tarvenor.WorldMap.Marches;

namespace Tarvenor.WorldMap.Tasks;

/// <summary>Builders of single tasks.</summary>
public sealed partial class WmAutomatedTaskManagerModel
{
    public WmAutomated2dCoordInstantlyTask CreateCoordTask(int x, int z, WmGridPointType gridPointType, bool useCameraOffset, bool keepCameraDistance)
    {
        // The type argument and the enum value must belong together: the value picks the pool, and
        // a popped task is cast to the type. A wrong pair goes unnoticed while that pool is empty,
        // because a new instance is made, and throws once a task is reused.
        var task = GetAutomatedTask<WmAutomated2dCoordInstantlyTask>(WmAutomatedTaskType.WmAutomated2dCoordInstantlyTask);
        task.SetTarget(new IntVector2(x, z));
        task.Initialize(gridPointType, useCameraOffset, keepCameraDistance);
        return task;
    }

    public WmAutomated2dCoordInstantlyTask CreateCoordTask(ICoordinateProvider coordinateProvider, bool useCameraOffset)
    {
        var task = GetAutomatedTask<WmAutomated2dCoordInstantlyTask>(WmAutomatedTaskType.WmAutomated2dCoordInstantlyTask);
        task.SetTarget(coordinateProvider);
        task.Initialize(WmGridPointType.LowerLeft, useCameraOffset, keepCameraHeight: false);
        return task;
    }

    public WmAutomated2dCoordAnimatedTask CreateCoordAnimatedTask(int x, int z, WmGridPointType gridPointType, bool useCameraOffset)
    {
        var task = GetAutomatedTask<WmAutomated2dCoordAnimatedTask>(WmAutomatedTaskType.WmAutomated2dCoordAnimatedTask);
        task.Initialize(new(x, z), gridPointType, useCameraOffset);
        return task;
    }

    /// <summary>
    /// The duration is in seconds. The view fails a task that has run for LONGEST_TASK, so a wait
    /// of 12 seconds would end as a failure after about 10.
    /// </summary>
    public WmAutomatedWaitTask CreateWaitTask(float duration)
    {
        var task = GetAutomatedTask<WmAutomatedWaitTask>(WmAutomatedTaskType.WmAutomatedWaitTask);
        task.Initialize(duration);
        return task;
    }

    public WmAutomatedSelectMarchTask CreateSelectMarchTask(long entityId)
    {
        var task = GetAutomatedTask<WmAutomatedSelectMarchTask>(WmAutomatedTaskType.WmAutomatedSelectMarchTask);
        task.Initialize(entityId);
        return task;
    }

    /// <summary>
    /// The task succeeds once the map data covers the tile. It fails after 5 seconds, or when its
    /// requests are used up: 10 if the tile is in the visible area, otherwise 1.
    /// </summary>
    public WmAutomatedViewportUpdateTask CreateViewportUpdateTask(int x, int z)
    {
        var task = GetAutomatedTask<WmAutomatedViewportUpdateTask>(WmAutomatedTaskType.WmAutomatedViewportUpdateTask);
        // A fixed position also clears the provider of an earlier use, which would otherwise
        // overwrite it in Prepare. There is no Initialize to call, since Prepare resets the
        // request count and the start time.
        task.SetTarget(new IntVector2(x, z));
        return task;
    }

    /// <summary>
    /// The provider is asked for its coordinates only in Prepare, so they may still be unknown when
    /// the chain is built, but must be known when this task's turn comes.
    /// </summary>
    public WmAutomatedViewportUpdateTask CreateViewportUpdateTask(ICoordinateProvider coordinateProvider)
    {
        var task = GetAutomatedTask<WmAutomatedViewportUpdateTask>(WmAutomatedTaskType.WmAutomatedViewportUpdateTask);
        task.SetTarget(coordinateProvider);
        return task;
    }

    public WmAutomatedSelectEntityInViewportTask CreateSelectEntityInViewportTask(WmEntityType type, IntVector2 position)
    {
        var task = GetAutomatedTask<WmAutomatedSelectEntityInViewportTask>(WmAutomatedTaskType.WmAutomatedSelectEntityInViewportTask);
        task.SetTarget(position);
        task.Initialize(type);
        return task;
    }

    public WmAutomatedSelectEntityInViewportTask CreateSelectEntityInViewportTask(WmEntityType type, ICoordinateProvider coordinateProvider)
    {
        var task = GetAutomatedTask<WmAutomatedSelectEntityInViewportTask>(WmAutomatedTaskType.WmAutomatedSelectEntityInViewportTask);
        task.SetTarget(coordinateProvider);
        task.Initialize(type);
        return task;
    }

    /// <summary>
    /// The callback runs once per frame until it returns a finishing state, within the view's time
    /// limit. Its result is dropped if it cancels its own chain.
    /// </summary>
    public WmProgrammableTask CreateProgrammableTask(Func<WmAutomatedTaskBase.TaskState> callback)
    {
        var task = GetAutomatedTask<WmProgrammableTask>(WmAutomatedTaskType.WmProgrammableTask);
        task.Initialize(callback);
        return task;
    }

    public WmAutomatedShowHideMarkerTask CreateShowHideMarkerTask(IWmMarchMarker? marker, WmAutomatedShowHideMarkerTask.Operation operation)
    {
        var task = GetAutomatedTask<WmAutomatedShowHideMarkerTask>(WmAutomatedTaskType.WmAutomatedShowHideMarkerTask);
        task.Initialize(marker, operation);
        return task;
    }

    public WmAutomatedOpenDialogTask CreateOpenDialogTask(DialogType dialogType)
    {
        var task = GetAutomatedTask<WmAutomatedOpenDialogTask>(WmAutomatedTaskType.WmAutomatedOpenDialogTask);
        task.Initialize(dialogType);
        return task;
    }

    public WmAutomatedCloseDialogTask CreateCloseDialogTask(DialogType dialogType)
    {
        var task = GetAutomatedTask<WmAutomatedCloseDialogTask>(WmAutomatedTaskType.WmAutomatedCloseDialogTask);
        task.Initialize(dialogType);
        return task;
    }

    public WmAutomatedCameraFadeTask CreateCameraFadeTask(bool fadeIn, bool abortRunningFade)
    {
        var task = GetAutomatedTask<WmAutomatedCameraFadeTask>(WmAutomatedTaskType.WmAutomatedCameraFadeTask);
        task.Initialize(fadeIn, abortRunningFade);
        return task;
    }

    public WmAutomatedResolvePlayerCoordinatesTask CreateResolvePlayerCoordinatesTask(int playerId)
    {
        var task = GetAutomatedTask<WmAutomatedResolvePlayerCoordinatesTask>(WmAutomatedTaskType.WmAutomatedResolvePlayerCoordinatesTask);
        task.Initialize(playerId);
        return task;
    }

    public WmAutomatedResolveEntityCoordinatesTask CreateResolveEntityCoordinatesTask(long entityId)
    {
        var task = GetAutomatedTask<WmAutomatedResolveEntityCoordinatesTask>(WmAutomatedTaskType.WmAutomatedResolveEntityCoordinatesTask);
        task.Initialize(entityId);
        return task;
    }

    /// <summary>
    /// Without parameters there is nothing to set, so the reset in GetAutomatedTask is enough.
    /// </summary>
    public WmAutomatedResetRandomTeleportLocationTask CreateResetRandomTeleportLocationTask() =>
        GetAutomatedTask<WmAutomatedResetRandomTeleportLocationTask>(WmAutomatedTaskType.WmAutomatedResetRandomTeleportLocation);

    public WmAutomatedEnterBuildModeTask CreateEnterBuildMode(
        AllianceBuildingType buildingType, AllianceBuildingData buildingData, AllianceBuildingLevelData buildingLevelData, IntVector2 coordinates)
    {
        var task = GetAutomatedTask<WmAutomatedEnterBuildModeTask>(WmAutomatedTaskType.WmAutomatedEnterBuildModeTask);
        task.Initialize(buildingType, buildingData, buildingLevelData, coordinates);
        return task;
    }

    public WmAutomatedCheckForPlayerCityInModelTask CreateCheckForPlayerCityInModelTask() =>
        GetAutomatedTask<WmAutomatedCheckForPlayerCityInModelTask>(WmAutomatedTaskType.WmAutomatedCheckForPlayerCityInModelTask);
}
