/*
 * Joins single tasks into chains, mostly with Then, which appends to the success path and returns
 * the head, so a builder reads in the order in which its tasks run. The usual course is a camera
 * jump, a viewport update for the same tile and then the step that needs the data there. If the
 * tile is not known yet, a resolving task goes first and serves the later ones as their source of
 * coordinates. Nothing runs while a chain is built; it starts when it is handed to the task
 * manager.
 */
using Tarvenor.Core;
using Tarvenor.Model.AllianceBuildings;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.WorldMap.Data;
using Tarvenor.WorldMap.Marches;

namespace Tarvenor.WorldMap.Tasks;

/// <summary>Builders of the chains that the rest of the client uses. Each returns the first task.</summary>
public sealed partial class WmAutomatedTaskManagerModel
{
    /// <summary>
    /// Only a city is flown to without the camera offset; a monster, for example, gets it.
    /// </summary>
    public WmAutomatedTaskBase CreateJumpToEntityAnimatedSequence(int x, int z, WmGridPointType gridPointType, WmEntityType entityType) =>
        CreateCoordAnimatedTask(x, z, gridPointType, useCameraOffset: entityType != WmEntityType.City).Then(CreateViewportUpdateTask(x, z));

    public WmAutomatedTaskBase CreateJumpToEntityAndSelectAnimatedSequence(int x, int z, WmGridPointType gridPointType, WmEntityType entityType) =>
        ThenSelect(CreateCoordAnimatedTask(x, z, gridPointType, useCameraOffset: true), x, z, entityType);

    public WmAutomatedTaskBase CreateJumpToEntityAndSelectInstantlySequence(int x, int z, WmGridPointType gridPointType, WmEntityType entityType) =>
        ThenSelect(CreateCoordTask(x, z, gridPointType, useCameraOffset: true, keepCameraDistance: false), x, z, entityType);

    /// <summary>
    /// The tile matters only if the march cannot be selected straight away, because the jump is the
    /// fallback and not the first step.
    /// </summary>
    public WmAutomatedTaskBase CreateJumpToMarchAndSelectInstantlySequence(long marchId, int x, int z) =>
        SelectMarchOrLookForIt(marchId, CreateCoordTask(x, z, WmGridPointType.LowerLeft, useCameraOffset: true, keepCameraDistance: false), x, z);

    public WmAutomatedTaskBase CreateJumpToMarchAndSelectAnimatedSequence(long marchId, int x, int z) =>
        SelectMarchOrLookForIt(marchId, CreateCoordAnimatedTask(x, z, WmGridPointType.LowerLeft, useCameraOffset: true), x, z);

    public WmAutomatedTaskBase CreateJumpToAlliedPlayerCitySequence(int playerId, bool useCameraOffset) =>
        ThenJumpThere(CreateResolvePlayerCoordinatesTask(playerId), useCameraOffset);

    public WmAutomatedTaskBase CreateJumpToEntitySequence(long entityId, bool useCameraOffset) =>
        ThenJumpThere(CreateResolveEntityCoordinatesTask(entityId), useCameraOffset);

    public WmAutomatedTaskBase CreateJumpToEntityAndSelectEntitySequence(WmEntityType entityType, long entityId)
    {
        // Kept in a variable because it is both the head of the chain and the place where the
        // selection later reads the tile.
        var resolve = CreateResolveEntityCoordinatesTask(entityId);
        return ThenJumpThere(resolve, useCameraOffset: true).Then(CreateSelectEntityInViewportTask(entityType, resolve));
    }

    /// <summary>
    /// The dialog opens only after the marker has closed. If the marker is missing or inactive, the
    /// first task fails, and no follow-up is set here for that case.
    /// </summary>
    public WmAutomatedTaskBase CreateHideMarkerSelectMarchSequence(IWmMarchMarker marker) =>
        CreateShowHideMarkerTask(marker, WmAutomatedShowHideMarkerTask.Operation.Hide).Then(CreateOpenDialogTask(DialogType.MarchInfo));

    public WmAutomatedTaskBase CreateUnselectMarchShowMarkerSequence(IWmRunningMarch? runningMarch)
    {
        var close = CreateCloseDialogTask(DialogType.MarchInfo);
        // Null and a march that is no marker both fail the type test, and the chain is then just
        // the closing of the dialog.
        return runningMarch is IWmMarchMarker marker ? close.Then(CreateShowHideMarkerTask(marker, WmAutomatedShowHideMarkerTask.Operation.Show)) : close;
    }

    /// <summary>
    /// The tile is used three times: for the jump, for the viewport update and as the start of the
    /// search for a building place.
    /// </summary>
    public WmAutomatedTaskBase CreateJumpToBuildModeInstantSequence(
        AllianceBuildingType type, AllianceBuildingData buildingData, AllianceBuildingLevelData buildingLevelData, IntVector2 coordinates) =>
        CreateCoordTask(coordinates.x, coordinates.y, WmGridPointType.LowerLeft, useCameraOffset: true, keepCameraDistance: false)
            .Then(CreateViewportUpdateTask(coordinates.x, coordinates.y))
            .Then(CreateEnterBuildMode(type, buildingData, buildingLevelData, coordinates));

    public WmAutomatedTaskBase CreateJumpToBuildModeAnimatedSequence(
        AllianceBuildingType type, AllianceBuildingData buildingData, AllianceBuildingLevelData buildingLevelData, IntVector2 coordinates) =>
        CreateCoordAnimatedTask(coordinates.x, coordinates.y, WmGridPointType.LowerLeft, useCameraOffset: true)
            .Then(CreateViewportUpdateTask(coordinates.x, coordinates.y))
            .Then(CreateEnterBuildMode(type, buildingData, buildingLevelData, coordinates));

    /// <summary>The screen is faded out when this chain starts, so every way out of it fades the screen in.</summary>
    public WmAutomatedTaskBase CreateRandomTeleportSequence(IntVector2 newLocation)
    {
        // Five ways lead out of this chain: the jump can fail or be cancelled, and the reset can
        // succeed, fail or be cancelled. Each gets a fade task of its own, because a task carries
        // its own state and follow-ups and goes back to a pool.
        var reset = CreateResetRandomTeleportLocationTask();
        reset.OnSuccess = FadeIn();
        reset.OnFailure = FadeIn();
        reset.OnCancel = FadeIn();
        var jump = CreateCoordTask(newLocation.x, newLocation.y, WmGridPointType.LowerLeft, useCameraOffset: false, keepCameraDistance: false);
        jump.OnSuccess = reset;
        jump.OnFailure = FadeIn();
        jump.OnCancel = FadeIn();
        return jump;
    }

    /// <summary>
    /// Has to abort a running fade, because the fade task otherwise fails while one is playing and
    /// the screen would stay dark.
    /// </summary>
    WmAutomatedCameraFadeTask FadeIn() => CreateCameraFadeTask(fadeIn: true, abortRunningFade: true);

    WmAutomatedTaskBase ThenSelect(WmAutomatedTaskBase jump, int x, int z, WmEntityType entityType) =>
        jump.Then(CreateViewportUpdateTask(x, z)).Then(CreateSelectEntityInViewportTask(entityType, new IntVector2(x, z)));

    /// <summary>
    /// The resolving task itself is passed on instead of a tile, because its Coordinates are filled
    /// in only when the server answers, long after the chain is built.
    /// </summary>
    WmAutomatedTaskBase ThenJumpThere(WmAutomatedResolveCoordinatesBaseTask resolve, bool useCameraOffset) =>
        resolve.Then(CreateCoordTask(resolve, useCameraOffset)).Then(CreateViewportUpdateTask(resolve));

    /// <summary>
    /// Tries the selection first, so the camera does not jump for a march that the client already
    /// knows. If there is no data for it, the failure path jumps to the tile, waits for the
    /// viewport and tries once more with a second task, which has no failure path of its own, so
    /// the search ends there.
    /// </summary>
    WmAutomatedSelectMarchTask SelectMarchOrLookForIt(long marchId, WmAutomatedTaskBase jump, int x, int z)
    {
        var select = CreateSelectMarchTask(marchId);
        select.OnFailure = jump.Then(CreateViewportUpdateTask(x, z)).Then(CreateSelectMarchTask(marchId));
        return select;
    }
}
