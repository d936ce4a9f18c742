using Tarvenor.Ui.Framework.Selections;
using Tarvenor.WorldMap.Data;

namespace Tarvenor.WorldMap.Cameras;

/// <summary>The camera as the world map's view sees it.</summary>
public interface IWmCameraController
{
    /// <summary>Input is unlocked and no snap or strategic map is in the way.</summary>
    bool ProcessInput { get; }
    /// <summary>The camera is on its way into or out of the strategic map.</summary>
    bool InTransition { get; }
    bool InStrategicMapView { get; }
    /// <summary>How much of the over-zoom is in use: 0 at the normal maximum distance, 1 where the strategic map takes over.</summary>
    float ConsumedMaxDistanceViolationPercentage { get; }
    /// <summary>The point of the terrain in the middle of the screen.</summary>
    Vector3 CurrentLookAt { get; }
    /// <summary>True while the player drags too fast for server requests to be of use.</summary>
    bool SuspendViewportUpdates { get; }
    /// <summary>Tiles that are requested around the visible ones.</summary>
    float ViewportBufferSize { get; }
    /// <summary>Measured along the view direction to height 0.</summary>
    float CurrentCameraDistance { get; }

    void Initialize(
        WmSectorManagerModel sectorManager, WmEnableStrategicMapSignal? enableStrategicMap, WmSectorsInViewportAreLoadedSignal sectorsLoaded,
        IUiSelectionModel? selectionModel, WmUnselectSelectedEntityAndCloseAllDialogsSignal? unselect);
    void CenterCameraAt(int x, int z, WmGridPointType gridPointType);
    void LockInput();
    void UnlockInput();
    /// <summary>Goes to the maximum distance at once.</summary>
    void ResetCameraDistance();
}
