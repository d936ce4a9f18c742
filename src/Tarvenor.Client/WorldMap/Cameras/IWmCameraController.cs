using Tarvenor.Ui.Framework.Selections;
using Tarvenor.WorldMap.Data;

namespace Tarvenor.WorldMap.Cameras;

/// The camera as the world map's view sees it.
public interface IWmCameraController
{
    /// Input is unlocked and no snap or strategic map is in the way.
    bool ProcessInput { get; }
    /// The camera is on its way into or out of the strategic map.
    bool InTransition { get; }
    bool InStrategicMapView { get; }
    /// How much of the over-zoom is in use: 0 at the normal maximum distance, 1 where the strategic map takes over.
    float ConsumedMaxDistanceViolationPercentage { get; }
    /// The point of the terrain in the middle of the screen.
    Vector3 CurrentLookAt { get; }
    /// True while the player drags too fast for server requests to be of use.
    bool SuspendViewportUpdates { get; }
    /// Tiles that are requested around the visible ones.
    float ViewportBufferSize { get; }
    /// Measured along the view direction to height 0.
    float CurrentCameraDistance { get; }

    void Initialize(
        WmSectorManagerModel sectorManager, WmEnableStrategicMapSignal? enableStrategicMap, WmSectorsInViewportAreLoadedSignal sectorsLoaded,
        IUiSelectionModel? selectionModel, WmUnselectSelectedEntityAndCloseAllDialogsSignal? unselect);
    void CenterCameraAt(int x, int z, WmGridPointType gridPointType);
    void LockInput();
    void UnlockInput();
    /// Goes to the maximum distance at once.
    void ResetCameraDistance();
}
