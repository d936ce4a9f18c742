/*
 * Wires the signals of the map, the scene and the login to the view, the models and two helpers,
 * one for selection and one for file errors. OnRegister sets up all listeners and OnRemove takes
 * them down. View.SceneActive is the switch that the scene handlers share: it goes on when the
 * scene becomes active and off when the player leaves, logs out or opens the strategic map.
 * Leaving also clears the entities and signs off from the map service, but only once that service
 * is free.
 */
using System.Collections;
using Tarvenor.Frame;
using Tarvenor.Frame.Application;
using Tarvenor.Frame.Logins;
using Tarvenor.Frame.Logouts;
using Tarvenor.Model.Cities;
using Tarvenor.Net;
using Tarvenor.Ui.Framework.Signals;
using Tarvenor.WorldMap.Data;
using Tarvenor.WorldMap.Geometry;

namespace Tarvenor.WorldMap.Views;

/// <summary>Connects the world map's view with the map's models. It listens also while the scene is parked.</summary>
public sealed class WmMediator : WmSceneMediator
{
    /// <summary>
    /// One wait object is enough, since OnMapInvalidated starts no second routine while one is
    /// running.
    /// </summary>
    readonly WaitSeconds m_oneSecondWait = new(1);
    /// <summary>
    /// Belongs to GetElementsOfSector, which empties and refills it on each call.
    /// </summary>
    readonly List<AbstractWmPointOfInterest> m_elementsInSectorCache = [];
    /// <summary>
    /// Null until the first invalidation. Afterwards it keeps the last routine, even a finished
    /// one, so IsRunning has to be asked as well.
    /// </summary>
    Routine? m_viewportUpdateCoroutine;

    [Inject] public WmView View { get; set; }
    [Inject] public WmDataModel Model { get; set; }
    [Inject] public WmViewModel ViewModel { get; set; }
    [Inject] public WmSectorManagerModel SectorManagerModel { get; set; }
    [Inject] public ApplicationModel ApplicationModel { get; set; }
    [Inject] public IRoutineRunner RoutineRunner { get; set; }
    [Inject] public IDynamicMapDataService DynamicMapDataService { get; set; }
    [Inject] public AnswerWatch AnswerWatch { get; set; }
    [Inject] public StaticMapDataLoadedSignal StaticMapDataLoaded { get; set; }
    [Inject] public MapInvalidationSignal MapInvalidationSignal { get; set; }
    [Inject] public WmClearAllEntitiesSignal ClearAllEntitiesSignal { get; set; }
    [Inject] public WmClearEntitiesInRegionSignal ClearEntitiesInRegionSignal { get; set; }
    [Inject] public WmUpdateVisibleRectSignal UpdateVisibleRectSignal { get; set; }
    [Inject] public WmForceViewportUpdateSignal ForceViewportUpdateSignal { get; set; }
    [Inject] public GameQuitSignal GameQuitSignal { get; set; }
    [Inject] public WmSetSceneActive SetSceneActive { get; set; }
    [Inject] public SwitchSceneSignal SwitchSceneSignal { get; set; }
    [Inject] public LogoutPlayerSignal LogoutSignal { get; set; }
    [Inject] public LoginCompletedSignal LoginCompletedSignal { get; set; }
    [Inject] public WmSnapToMinimapSignal SnapToMinimapSignal { get; set; }
    [Inject] public WmEnableStrategicMapSignal EnableStrategicMapSignal { get; set; }
    [Inject] public WmEntitySelection Selection { get; set; }
    [Inject] public WmEntitySelectedSignal EntitySelectedSignal { get; set; }
    [Inject] public WmTriggerMarchEntitySelectedSignal TriggerMarchEntitySelectedSignal { get; set; }
    [Inject] public WmUnselectEntitySignal UnselectEntitySignal { get; set; }
    [Inject] public WmUnselectSelectedEntityAndCloseAllDialogsSignal UnselectSelectedEntityAndCloseAllDialogsSignal { get; set; }
    [Inject] public WmSelectionClearedSignal SelectionClearedSignal { get; set; }
    [Inject] public UiAllDialogsClosedSignal AllDialogsClosed { get; set; }
    [Inject] public WmMapFileErrors FileErrors { get; set; }
    [Inject] public WmMapUnreadableSignal MapUnreadableSignal { get; set; }
    [Inject] public WmSectorUnreadableSignal SectorUnreadableSignal { get; set; }
    [Inject] public WmQuadTreeModel QuadTreeModel { get; set; }
    [Inject] public PlayerCityModel PlayerCityModel { get; set; }
    [Inject] public MapDataSectorManagerInitializedSignal SectorManagerInitializedSignal { get; set; }
    [Inject] public WmSectorMappingLoadedSignal SectorMappingLoadedSignal { get; set; }
    [Inject] public MapDataSectorInitializedSignal SectorInitializedSignal { get; set; }
    [Inject] public MapDataSectorGettingUnloadedSignal SectorGettingUninitializedSignal { get; set; }
    [Inject] public PlayerCityPositionChangedSignal PlayerCityPositionChangedSignal { get; set; }
    [Inject] public WmCityAddedSignal CityAddedSignal { get; set; }
    [Inject] public WmCityRemovedSignal CityRemovedSignal { get; set; }
    [Inject] public WmDungeonAddedSignal DungeonAddedSignal { get; set; }
    [Inject] public WmDungeonRemovedSignal DungeonRemovedSignal { get; set; }
    [Inject] public WmAllianceBuildingAddedSignal AllianceBuildingAddedSignal { get; set; }
    [Inject] public WmAllianceBuildingRemovedSignal AllianceBuildingRemovedSignal { get; set; }
    [Inject] public WmThroneWarsLocationAddedSignal ThroneWarsLocationAddedSignal { get; set; }
    [Inject] public WmThroneWarsLocationRemovedSignal ThroneWarsLocationRemovedSignal { get; set; }
    [Inject] public WmFarmingGroundAddedSignal FarmingGroundAddedSignal { get; set; }
    [Inject] public WmFarmingGroundRemovedSignal FarmingGroundRemovedSignal { get; set; }
    [Inject] public WmMonsterAddedSignal MonsterAddedSignal { get; set; }
    [Inject] public WmMonsterRemovedSignal MonsterRemovedSignal { get; set; }
    [Inject] public WmRunAutomatedTasksSignal RunAutomatedTasksSignal { get; set; }
    [Inject] public WmAutomatedTasksCancelAllInstantlySignal CancelAllAutomatedTasksInstantlySignal { get; set; }

    public override void OnRegister()
    {
        base.OnRegister();
        // Updates may have been switched off by OnSwitchScene, so a newly registered mediator
        // turns them on again.
        Model.IgnoreModelUpdates = false;
        Listen(StaticMapDataLoaded, OnStaticMapDataLoaded);
        Listen(MapInvalidationSignal, OnMapInvalidated);
        Listen(ClearAllEntitiesSignal, Model.MarkCompleteRefresh);
        Listen(ClearEntitiesInRegionSignal, OnClearEntities);
        Listen(UpdateVisibleRectSignal, Model.UpdateVisibleRect);
        Listen(ForceViewportUpdateSignal, View.ForceViewportUpdate);
        Listen(SetSceneActive, OnSceneActive);
        Listen(SwitchSceneSignal, OnSwitchScene);
        // Logging out frees the same things as leaving for another scene.
        Listen(LogoutSignal, FreeEverythingForSceneChange);
        Listen(GameQuitSignal, () => View.SceneActive = false);        // a camera that still moves must not ask a closed gateway
        Listen(LoginCompletedSignal, OnLoginCompleted);
        Listen(SnapToMinimapSignal, View.SnapToMinimap);
        Listen(EnableStrategicMapSignal, OnEnableStrategicMap);
        ListenToSectors();
        ListenToSelection();
        ListenToFileErrors();
    }

    public override void OnRemove()
    {
        // Comes first, so that nothing raised by the steps below reaches the handlers of a
        // mediator that is being removed.
        StopListening();
        // A routine still waiting would otherwise call a view that is on its way out.
        StopCoroutine(m_viewportUpdateCoroutine);
        CancelAllAutomatedTasksInstantlySignal.Dispatch();
        Model.ClearAll(WmEntityObservers.Model);
        base.OnRemove();
    }

    void OnStaticMapDataLoaded(bool success)
    {
        // The mapping is set by OnSectorMappingLoaded, which therefore has to come before a
        // successful load is reported. After a failure the view is left as it is.
        if (success) View.Reset(Model.SectorMapping!);
    }

    void OnClearEntities(WmRect[] rects)
    {
        // The rectangles are handled one by one, so an empty array changes nothing.
        foreach (var rect in rects) Model.RemoveEntities(rect);
    }

    /// <summary>All invalidations within one second lead to one request.</summary>
    void OnMapInvalidated()
    {
        // The model is marked at once; only the request waits. Invalidations at 0, 0.3 and 0.9
        // seconds lead to one update at about 1 second, and one at 1.2 starts a new wait. Later
        // ones do not prolong a wait that is running.
        Model.Invalidate();
        if (m_viewportUpdateCoroutine is not { IsRunning: true }) m_viewportUpdateCoroutine = RoutineRunner.StartCoroutine(UpdateViewportSoon());
    }

    IEnumerator UpdateViewportSoon()
    {
        // Collects whatever else becomes invalid in the meantime.
        yield return m_oneSecondWait;
        View.ForceViewportUpdate();
    }

    void OnLoginCompleted()
    {
        // The update below covers what the waiting routine was going to ask for, so that one is
        // dropped to avoid a second request.
        StopCoroutine(m_viewportUpdateCoroutine);
        View.ForceViewportUpdate();
    }

    void OnSceneActive()
    {
        if (!SectorManagerModel.IsInitialized) return;      // the map could not be read
        // Set before the automated tasks start, so that they find an active view.
        View.SceneActive = true;
        RunAutomatedTasksSignal.Dispatch();
    }

    void OnSwitchScene(string sceneName)
    {
        // A switch to the map frees nothing and only lets updates in again. The view itself stays
        // off until SetSceneActive arrives.
        bool leavesMap = sceneName != GameConfig.SCENE_WORLDMAP;
        if (leavesMap) FreeEverythingForSceneChange();
        Model.IgnoreModelUpdates = leavesMap;
    }

    void OnEnableStrategicMap(WmMinimapEnableParams parameters)
    {
        if (parameters.m_enable)
        {
            // The strategic map takes the place of the normal view, so opening it frees as much as
            // leaving the scene does.
            FreeEverythingForSceneChange();
            return;
        }
        // The entities were cleared when the overview opened, so the view has to count as not
        // loaded until they are back.
        ViewModel.ViewIsFullyLoaded = false;
        View.SceneActive = ApplicationModel.OnMap;      // the way out of the overview may lead to the city
    }

    void FreeEverythingForSceneChange()
    {
        // Has to be read before the flag is cleared. On a second call, say a logout from the city,
        // it is false, so the service is not told twice. The same holds after GameQuitSignal,
        // which has switched the view off already.
        bool wasWatching = View.SceneActive;
        View.SceneActive = false;
        // The map is emptied below, so the rectangle last shown to the server no longer stands for
        // anything the client holds.
        View.InvalidateVisibleServerRect();
        Model.ClearAll(WmEntityObservers.All);
        CancelAllAutomatedTasksInstantlySignal.Dispatch();
        // Leave may run much later than this method, once the service is free.
        if (wasWatching) AnswerWatch.RunWhenFree(DynamicMapDataService, Leave);
    }

    /// <summary>The player may be back by now.</summary>
    void Leave()
    {
        // If the player went to the city and came back before the service was free, the view is
        // active again, and signing off now would cut him off from the map he is looking at.
        if (!View.SceneActive) DynamicMapDataService.Leave();
    }

    void ListenToSelection()
    {
        // The helper holds no view of its own, so the one to draw the frame in is handed over with
        // each tap.
        Listen(EntitySelectedSignal, (x, y) => Selection.Select(View, x, y));
        Listen(TriggerMarchEntitySelectedSignal, Selection.SelectMarch);
        Listen(UnselectSelectedEntityAndCloseAllDialogsSignal, Selection.UnselectSelectedEntityAndCloseAllDialogs);
        // When the last dialog closes, the helper raises the signal listened to one line above, so
        // the selection ends by the same path as a direct request.
        Listen(AllDialogsClosed, Selection.OnAllDialogsClosed);
        // Unlike the signal that also closes all dialogs, this one leaves them open.
        Listen(UnselectEntitySignal, Selection.UnselectSelectedEntity);
        Listen(SelectionClearedSignal, View.HideSelection);
    }

    void ListenToFileErrors()
    {
        // Starts the return to the city, since nothing can be shown without the mapping.
        Listen(MapUnreadableSignal, FileErrors.OnMapUnreadable);
        Listen(SectorUnreadableSignal, FileErrors.OnSectorUnreadable);
        Listen(SetSceneActive, FileErrors.TellOfDamagedSector);         // the player's own sector is read while he is still in the city
    }

    void ListenToSectors()
    {
        // These handlers build on each other: the mapping sets up the quad tree, which the sector
        // handlers then search.
        Listen(SectorManagerInitializedSignal, OnSectorManagerInitialized);
        Listen(SectorMappingLoadedSignal, OnSectorMappingLoaded);
        Listen(SectorInitializedSignal, OnSectorInitialized);
        Listen(SectorGettingUninitializedSignal, OnSectorGettingUninitialized);
        // The new position in the signal is ignored, because the handler reads the coordinates
        // from PlayerCityModel.
        Listen(PlayerCityPositionChangedSignal, _ => UpdatePlayerCityRenderHeight());
        KeepInQuadTree(CityAddedSignal, CityRemovedSignal);
        KeepInQuadTree(DungeonAddedSignal, DungeonRemovedSignal);
        KeepInQuadTree(AllianceBuildingAddedSignal, AllianceBuildingRemovedSignal);
        KeepInQuadTree(ThroneWarsLocationAddedSignal, ThroneWarsLocationRemovedSignal);
        KeepInQuadTree(FarmingGroundAddedSignal, FarmingGroundRemovedSignal);
        KeepInQuadTree(MonsterAddedSignal, MonsterRemovedSignal);
    }

    void KeepInQuadTree<T>(Signal<T, int> added, Signal<T, int> removed) where T : AbstractWmPointOfInterest
    {
        // Only signals that carry the Quadtree flag change the tree. OnSectorInitialized and
        // OnSectorGettingUninitialized send the same entities again for other observers.
        Listen(added, (entity, observers) =>
        {
            if (observers.Includes(WmEntityObservers.Quadtree)) QuadTreeModel.QuadTree.AddWithoutDispatchingSignal(entity);
        });
        Listen(removed, (entity, observers) =>
        {
            if (observers.Includes(WmEntityObservers.Quadtree)) QuadTreeModel.QuadTree.RemoveWithoutDispatchingSignal(entity);
        });
    }

    void OnSectorManagerInitialized()
    {
        // Brings the city's sector index up to date before the view starts to work with the
        // sectors.
        UpdatePlayerCityRenderHeight();
        View.OnSectorManagerInitialized();
    }

    void OnSectorMappingLoaded()
    {
        // OnStaticMapDataLoaded later hands this mapping to the view.
        Model.SectorMapping = SectorManagerModel.SectorMapping;
        QuadTreeModel.Initialize(0, 0, 2 * SectorManagerModel.SectorWidth);
    }

    void OnSectorInitialized(int sectorIndex)
    {
        // Runs over the filled list and not over the tree itself, so listeners may change the tree
        // meanwhile.
        foreach (var entity in GetElementsOfSector(sectorIndex)) entity.DispatchEntityAddedSignal(WmEntityObservers.ModelView);
        // Stops asking as soon as the city's own sector has supplied the height.
        if (!ViewModel.PlayerCityRenderHeightEvaluated) UpdatePlayerCityRenderHeight();
    }

    void OnSectorGettingUninitialized(int sectorIndex)
    {
        // Sent while the sector is still there, so that the view can take its entities down in
        // time.
        foreach (var entity in GetElementsOfSector(sectorIndex)) entity.DispatchEntityRemovedSignal(WmEntityObservers.View);
    }

    List<AbstractWmPointOfInterest> GetElementsOfSector(int sectorIndex)
    {
        // The offset and the sector's width and height form the rectangle in map tiles that the
        // tree is searched for.
        var offset = SectorManagerModel.GetSectorOffsetByIndex((ushort)sectorIndex);
        m_elementsInSectorCache.Clear();
        QuadTreeModel.QuadTree.GetPointOfInterests(new(offset.x, offset.y, SectorManagerModel.SectorWidth, SectorManagerModel.SectorHeight),
            m_elementsInSectorCache);
        // Callers have to finish with the list before they ask for another sector, as it is the
        // same object each time.
        return m_elementsInSectorCache;
    }

    /// <summary>The height stays unknown until the city's sector is loaded.</summary>
    void UpdatePlayerCityRenderHeight()
    {
        var city = PlayerCityModel.Coordinates;
        // Guards both lookups below, since neither a sector nor a height can be found before the
        // map is initialized.
        bool hasMap = SectorManagerModel.IsInitialized;
        ViewModel.PlayerCitySectorIndex = hasMap ? SectorManagerModel.GetSectorIndexByGlobalCoords(city) : WmViewModel.NO_SECTOR;
        // The ground height is a logical one and has to be converted before the view model can use
        // it. In all other cases the old value is invalidated, so that a city that has moved does
        // not keep the height of its former place.
        if (hasMap && View.IsSectorLoaded(city.x, city.y))
            ViewModel.PlayerCityRenderHeight = WmUnitConverter.ConvertLogicalToRenderHeight(View.GetGridPointHeight(city.x, city.y));
        else ViewModel.InvalidatePlayerCityRenderHeight();
    }
}
