using System.Collections;
using Tarvenor.Frame;
using Tarvenor.Frame.Application;
using Tarvenor.Frame.Logins;
using Tarvenor.Frame.Logouts;
using Tarvenor.WorldMap.Data;
using Tarvenor.WorldMap.Geometry;

namespace Tarvenor.WorldMap.Views;

/// Connects the world map's view with the map's models. It listens also while the scene is parked.
public sealed partial class WmMediator : WmSceneMediator
{
    readonly WaitSeconds m_oneSecondWait = new(1);
    Routine? m_viewportUpdateCoroutine;

    [Inject] public WmView View { get; set; }
    [Inject] public WmDataModel Model { get; set; }
    [Inject] public WmViewModel ViewModel { get; set; }
    [Inject] public WmSectorManagerModel SectorManagerModel { get; set; }
    [Inject] public ApplicationModel ApplicationModel { get; set; }
    [Inject] public IRoutineRunner RoutineRunner { get; set; }
    [Inject] public IDynamicMapDataService DynamicMapDataService { get; set; }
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
    [Inject] public WmRunAutomatedTasksSignal RunAutomatedTasksSignal { get; set; }
    [Inject] public WmAutomatedTasksCancelAllInstantlySignal CancelAllAutomatedTasksInstantlySignal { get; set; }

    public override void OnRegister()
    {
        base.OnRegister();
        Model.IgnoreModelUpdates = false;
        Listen(StaticMapDataLoaded, OnStaticMapDataLoaded);
        Listen(MapInvalidationSignal, OnMapInvalidated);
        Listen(ClearAllEntitiesSignal, Model.MarkCompleteRefresh);
        Listen(ClearEntitiesInRegionSignal, OnClearEntities);
        Listen(UpdateVisibleRectSignal, Model.UpdateVisibleRect);
        Listen(ForceViewportUpdateSignal, View.ForceViewportUpdate);
        Listen(SetSceneActive, OnSceneActive);
        Listen(SwitchSceneSignal, OnSwitchScene);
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
        StopListening();
        StopCoroutine(m_viewportUpdateCoroutine);
        CancelAllAutomatedTasksInstantlySignal.Dispatch();
        Model.ClearAll(WmEntityObservers.Model);
        base.OnRemove();
    }

    void OnStaticMapDataLoaded(bool success)
    {
        if (success) View.Reset(Model.SectorMapping!);
    }

    void OnClearEntities(WmRect[] rects)
    {
        foreach (var rect in rects) Model.RemoveEntities(rect);
    }

    /// All invalidations within one second lead to one request.
    void OnMapInvalidated()
    {
        Model.Invalidate();
        if (m_viewportUpdateCoroutine is not { IsRunning: true }) m_viewportUpdateCoroutine = RoutineRunner.StartCoroutine(UpdateViewportSoon());
    }

    IEnumerator UpdateViewportSoon()
    {
        yield return m_oneSecondWait;
        View.ForceViewportUpdate();
    }

    void OnLoginCompleted()
    {
        StopCoroutine(m_viewportUpdateCoroutine);
        View.ForceViewportUpdate();
    }

    void OnSceneActive()
    {
        if (!SectorManagerModel.IsInitialized) return;      // the map could not be read
        View.SceneActive = true;
        RunAutomatedTasksSignal.Dispatch();
    }

    void OnSwitchScene(string sceneName)
    {
        bool leavesMap = sceneName != GameConfig.SCENE_WORLDMAP;
        if (leavesMap) FreeEverythingForSceneChange();
        Model.IgnoreModelUpdates = leavesMap;
    }

    void OnEnableStrategicMap(WmMinimapEnableParams parameters)
    {
        if (parameters.m_enable)
        {
            FreeEverythingForSceneChange();
            return;
        }
        ViewModel.ViewIsFullyLoaded = false;
        View.SceneActive = true;
    }

    void FreeEverythingForSceneChange()
    {
        bool wasWatching = View.SceneActive;
        View.SceneActive = false;
        View.InvalidateVisibleServerRect();
        Model.ClearAll(WmEntityObservers.All);
        CancelAllAutomatedTasksInstantlySignal.Dispatch();
        if (wasWatching) DynamicMapDataService.Leave();
    }
}
