/*
 * Takes the map from loading to its frame loop. PostConstruct resets the models and subscribes to
 * scene switches; then Preload or OnSceneLoaded calls Load and sets m_started, without which
 * OnFrame does nothing. OnFrame works from the visible rectangle to the sectors, the environment,
 * the entity requests and the cache. ViewModel carries the sector index and bit mask of one frame
 * to the next, so that UpdateViewportStatic can release what that frame took. A coroutine beside
 * the loop retries requests that timed out.
 */
using System.Collections;
using Tarvenor.Core;
using Tarvenor.Frame.Application;
using Tarvenor.Model.Cities;
using Tarvenor.Ui.Data.Maps;
using Tarvenor.Ui.Framework.Selections;
using Tarvenor.WorldMap.Cameras;
using Tarvenor.WorldMap.Data;
using Tarvenor.WorldMap.Entities;

namespace Tarvenor.WorldMap.Views;

/// <summary>The root view of the world map. Each frame it finds what the camera sees, loads the sectors there, and has their entities requested.</summary>
[FrameOrder(-70)]
public sealed partial class WmView : View, IPostConstruct
{
    /// <summary>
    /// Over-zoom up to this share does not yet reduce the visible height.
    /// </summary>
    const float EMPIRICAL_CULLING_EPSILON = 0.1f;
    /// <summary>Sectors this many tiles from the view are read ahead, which is enough for the camera's fastest flight.</summary>
    const int READ_AHEAD = 40;

    [Authored] public Camera m_camera;
    [Authored] public WmCameraController m_cameraController;
    [Authored] public WmGfxManager m_gfxManager;
    [Authored] public WmPoolMgr m_poolManager;

    /// <summary>
    /// One instance serves each pass of the loop in RetryTimedOutRequests.
    /// </summary>
    readonly WaitSeconds m_waitBetweenServerRequestCheck = new(1);
    /// <summary>
    /// m_started tells that the last Load succeeded. m_isRegistered is set in PostConstruct, and
    /// the lifecycle methods test it before they use injected members.
    /// </summary>
    bool m_started, m_isLoading, m_isRegistered;

    [Inject] public IDynamicMapDataProvider DynamicMapDataProvider { get; set; }
    [Inject] public ITeleportDataProvider TeleportDataProvider { get; set; }
    [Inject] public WmViewModel ViewModel { get; set; }
    [Inject] public WmViewportModel ViewportModel { get; set; }
    [Inject] public WmViewportRequester ViewportRequester { get; set; }
    [Inject] public WmSectorManagerModel SectorManagerModel { get; set; }
    [Inject] public ApplicationModel ApplicationModel { get; set; }
    [Inject] public PlayerCityModel PlayerCityModel { get; set; }
    [Inject] public IUiSelectionModel SelectionModel { get; set; }
    [Inject] public WmSectorMappingLoadedSignal SectorMappingLoadedSignal { get; set; }
    [Inject] public WmSectorsInViewportAreLoadedSignal SectorsInViewportAreLoaded { get; set; }
    [Inject] public WmMapUnreadableSignal MapUnreadableSignal { get; set; }
    [Inject] public SceneSwitchedSignal SceneSwitchedSignal { get; set; }
    [Inject] public ShowLoadingIndicatorSignal ShowLoadingIndicatorSignal { get; set; }
    [Inject] public WmEnableStrategicMapSignal EnableStrategicMapSignal { get; set; }
    [Inject] public WmUnselectSelectedEntityAndCloseAllDialogsSignal UnselectSelectedEntityAndCloseAllDialogsSignal { get; set; }

    /// <summary>Entities are requested only while this is set.</summary>
    public bool SceneActive { get; set; }
    public ICameraEvents CameraEvents => m_cameraController;
    public WmGfxManager GfxManager => m_gfxManager;
    public bool ProcessInput => m_cameraController.ProcessInput;

    public void PostConstruct()
    {
        m_isRegistered = true;
        ViewModel.Reset(PlayerCityModel.Coordinates);
        ViewportModel.ClearEnabledPositions();
        SceneSwitchedSignal.AddListener(OnSceneLoaded);
    }

    /// <summary>Reads the sector mapping unless that is done. False if the file is missing or damaged.</summary>
    public bool Load()
    {
        // After a successful Preload the mapping is there, so the call from OnSceneLoaded skips
        // the file and keeps the sectors already loaded.
        if (!SectorManagerModel.IsInitialized)
        {
            if (!WmSerializer.ReadSectorsSync(out var mapping)) return false;
            Reset(mapping);
        }
        if (!m_waterBoundaries.Initialized) m_waterBoundaries.SetWorldmapDimension(new(0, 0, Width, Height));
        // Must follow Reset, because Width and Height come from the sector manager.
        ViewportModel.Initialize(m_cameraController.ViewportBufferSize, Width, Height);
        return true;
    }

    /// <summary>Starts loading the land around the player's city, unseen, before he first comes to the map. False if the map cannot be read.</summary>
    public bool Preload()
    {
        m_camera.Enabled = false;
        m_started = Load();
        // From here on OnFrame loads sectors around the city. SceneActive does not hold that back,
        // only the requests for entities.
        if (m_started) CenterAt(PlayerCityModel.Coordinates);
        return m_started;
    }

    /// <summary>
    /// The flag is cleared first, or UpdateViewportStatic would release sectors of the old mapping
    /// by an index and mask that no longer apply. The signal goes out last, when the sector manager
    /// has the new mapping.
    /// </summary>
    public void Reset(WmSectorMapping mapping)
    {
        ViewModel.ViewHasCachedData = false;        // the sector manager releases everything
        SectorManagerModel.Initialize(mapping, DynamicMapDataProvider, m_poolManager);
        SectorMappingLoadedSignal.Dispatch();
    }

    public void OnSectorManagerInitialized() => m_cameraController.Initialize(
        SectorManagerModel, EnableStrategicMapSignal, SectorsInViewportAreLoaded, SelectionModel, UnselectSelectedEntityAndCloseAllDialogsSignal);

    public void SnapToMinimap() => m_cameraController.SnapToMinimap();
    public void InvalidateVisibleServerRect() => ViewportModel.InvalidateVisibleServerRect();
    public void ForceViewportUpdate() => TriggerViewportUpdate(force: true);

    public void TriggerViewportUpdate(bool force)
    {
        // Force overrides only the camera's suspension of updates. An unloaded map or an inactive
        // scene still blocks the request.
        if (m_started && SceneActive && (force || !m_cameraController.SuspendViewportUpdates)) ViewportRequester.Update(force);
    }

    public void ShowLoadingCircle(bool on)
    {
        // Repeated calls with the same value send nothing, so each signal marks a real change.
        if (on == m_isLoading) return;
        m_isLoading = on;
        ShowLoadingIndicatorSignal.Dispatch(on, IndicatorHandleType.WorldMap);
    }

    protected override void OnWake()
    {
        m_gfxManager.Initialize();
        base.OnWake();
    }

    protected override void OnEnabled()
    {
        base.OnEnabled();
        HideSelection();
        // Makes the next complete load count as new, so that UpdateViewportStatic dispatches
        // SectorsInViewportAreLoaded again.
        if (m_isRegistered) ViewModel.ViewIsFullyLoaded = false;
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        if (m_isRegistered) StartCoroutine(RetryTimedOutRequests());
    }

    protected override void OnFrame()
    {
        if (!m_started) return;
        // Comes first, because reading ahead and loading sectors both start from this rectangle.
        ViewportModel.UpdateVisibleRect(m_camera, GetNormalizedVerticalVisibility());
        ReadSectorsAhead();
        UpdateViewportStatic();
        UpdateEnvironmentSettings();
        TriggerViewportUpdate(force: false);
        // Comes last, after this frame's sectors have been requested and the previous frame's
        // released.
        SectorManagerModel.UpdateCache();
    }

    protected override void OnDisabled()
    {
        if (m_isRegistered) ViewportModel.ClearAll();
    }

    protected override void OnDestroyed()
    {
        base.OnDestroyed();
        if (!m_isRegistered) return;
        SceneSwitchedSignal.RemoveListener(OnSceneLoaded);
        SectorManagerModel.SectorCacheManagerModel.Initialize(null);        // frees the textures of all cached sectors
    }

    void OnSceneLoaded()
    {
        // The signal also comes for switches that do not lead to the map.
        if (!ApplicationModel.OnMap) return;
        m_started = Load();
        if (!m_started)
        {
            ViewModel.ViewIsFullyLoaded = true;     // nothing more will come, so nobody must wait
            MapUnreadableSignal.Dispatch();
            return;
        }
        // A new teleport location wins even over a view with cached data. Without one, cached data
        // leaves the camera where it was, and only a fresh view starts at the city.
        if (TeleportDataProvider.HasNewRandomTeleportLocation()) CenterAt(TeleportDataProvider.GetNewRandomTeleportLocation());
        else if (!ViewModel.ViewHasCachedData) CenterAt(PlayerCityModel.Coordinates);
    }

    void CenterAt(IntVector2 tile) => m_cameraController.CenterCameraAt(tile.x, tile.y, WmGridPointType.LowerLeft);

    /// <summary>The share of the screen's height that counts as visible.
    /// It shrinks during the over-zoom, whose fog hides the rest, so that the area stops growing.</summary>
    float GetNormalizedVerticalVisibility()
    {
        if (!m_cameraController.InTransition && !m_cameraController.InStrategicMapView) return 1;
        // The first tenth is free, then the loss grows with the square: a violation of 0.6 gives
        // 0.5 here and a visible share of 0.75. The clamp keeps the result between 0 and 1.
        float beyond = Maths.Clamp01(m_cameraController.ConsumedMaxDistanceViolationPercentage - EMPIRICAL_CULLING_EPSILON);
        return 1 - beyond * beyond;
    }

    void ReadSectorsAhead()
    {
        var mapping = SectorManagerModel.SectorMapping!;
        var ahead = ViewportModel.VisibleRect;
        // The border reaches out on each side: a view from x = 100 to 130 becomes 60 to 170. The
        // loops below then request each sector from the south-west to the north-east corner, both
        // included, again in each frame.
        ahead.AddBorder(READ_AHEAD, READ_AHEAD);
        mapping.GetSectorCoordsByGlobalCoords(ahead.X, ahead.Y, out ushort west, out ushort south);
        mapping.GetSectorCoordsByGlobalCoords(ahead.X2, ahead.Y2, out ushort east, out ushort north);
        for (ushort y = south; y <= north; y++)
            for (ushort x = west; x <= east; x++)
                SectorManagerModel.SectorCacheManagerModel.RequestAndLockSector(mapping.GetSectorHash(mapping.GetSectorIndexBySectorCoords(x, y)));
    }

    /// <summary>Takes this frame's sectors before it releases the last frame's, so those that stay in view stay loaded.</summary>
    void UpdateViewportStatic()
    {
        var visible = ViewportModel.VisibleRect;
        ushort sectorIndex = SectorManagerModel.GetSectorIndexByGlobalCoords(visible.X, visible.Y);
        // The old loaded state is read here because it is overwritten below, and the dispatch at
        // the end needs both.
        bool isLoaded = SectorManagerModel.LoadRequiredSectors(visible, sectorIndex, out byte mask), wasLoaded = ViewModel.ViewIsFullyLoaded;
        // Without cached data the old index and mask describe nothing that is held, as in the
        // first frame after Reset.
        if (ViewModel.ViewHasCachedData) SectorManagerModel.ReleaseRequiredSectors(ViewModel.OldSectorIndex, ViewModel.OldVisibilityBitMask);
        ViewModel.ViewHasCachedData = true;
        ViewModel.OldSectorIndex = sectorIndex;
        ViewModel.OldVisibilityBitMask = mask;
        ViewModel.ViewIsFullyLoaded = isLoaded;
        // Sent only on the change from incomplete to complete, not in each frame in which all is
        // loaded.
        if (isLoaded && !wasLoaded) SectorsInViewportAreLoaded.Dispatch();
    }

    IEnumerator RetryTimedOutRequests()
    {
        while (true)
        {
            yield return m_waitBetweenServerRequestCheck;
            // An inactive scene skips the retry but does not end the loop, so retries resume once
            // SceneActive is set again.
            if (SceneActive) ViewportRequester.RetryTimedOutRequests();
        }
    }
}
