/*
 * Runs a scene switch from the request to the playable scene, with the loading itself left to
 * subclasses. Execute claims ApplicationModel.NextSceneName, which marks a switch as running, and
 * starts the Switch coroutine. That one calls PrepareForTransition, reads the asset bundles, calls
 * LoadLevel, and ends in OnLevelLoaded or OnFailed, depending on LoadError. Both endings empty
 * NextSceneName again, or every later request would only become a wish. A remembered wish is
 * dispatched last, after Release.
 */
using System.Collections;
using Tarvenor.Frame.Application;
using Tarvenor.Frame.Prefs;
using Tarvenor.Model.Players;
using Tarvenor.Services;
using Tarvenor.Services.Assets;
using Tarvenor.Services.Campaigns;
using Tarvenor.Services.Trackers;
using Tarvenor.Tutorial;
using Tarvenor.Ui.Framework.Signals;
using Tarvenor.Ui.Framework.States;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.WorldMap.Data;
using Tarvenor.WorldMap.Views;
using static Tarvenor.Services.Campaigns.CrmStaticData;

namespace Tarvenor.Frame.SceneSwitches;

/// <summary>Goes to another game scene: loading screen, scene, game. A wish that comes meanwhile is remembered, the latest one counts.</summary>
public abstract class SwitchSceneCommand : Command
{
    [Inject] public ICoroutineService RoutineRunner { get; set; }
    [Inject] public ITrackingService TrackingService { get; set; }
    [Inject] public ApplicationModel ApplicationModel { get; set; }
    [Inject] public ITvPlayerPrefs TvPlayerPrefs { get; set; }
    [Inject] public SwitchSceneSignal SwitchSceneSignal { get; set; }
    [Inject] public SceneSwitchedSignal SceneSwitchedSignal { get; set; }
    [Inject] public SceneSwitchWishes Wishes { get; set; }
    [Inject] public LoadingAssetBundlesProgressSignal LoadingAssetBundlesProgressSignal { get; set; }
    [Inject] public SceneLoadingProgressSignal SceneLoadingProgressSignal { get; set; }
    [Inject] public UiShowTargetedOfferSignal ShowTargetedOfferSignal { get; set; }
    [Inject] public CrmSignals.CrmDisplaypointReachedSignal DisplayPointSignal { get; set; }
    [Inject] public PlayerModel PlayerModel { get; set; }
    [Inject] public TutorialModel TutorialModel { get; set; }
    [Inject] public WmViewModel WmViewModel { get; set; }
    [Inject] public WmSetSceneActive SetSceneActiveSignal { get; set; }
    [Inject] public IUiServerDrivenViewManager ServerDrivenViewManager { get; set; }
    [Inject] public string SceneName { get; set; }

    /// <summary>Why the last scene could not be loaded, if so.</summary>
    protected Exception? LoadError { get; private set; }

    public override void Execute()
    {
        if (ApplicationModel.NextSceneName.Length > 0)
        {
            // Asking for the scene that is already on its way cancels an earlier wish: while the
            // map loads, a request for the city and then one for the map leave nothing to do
            // afterwards.
            Wishes.Next = SceneName == ApplicationModel.NextSceneName ? "" : SceneName;
            return;
        }
        ApplicationModel.NextSceneName = SceneName;
        // The coroutine outlives this call, so the command is held until Switch releases it.
        Retain();
        RoutineRunner.StartCoroutine(Switch());
    }

    /// <summary>
    /// Runs before the bundles are read, so a loading screen that has to cover that work is brought
    /// up here.
    /// </summary>
    protected abstract IEnumerator PrepareForTransition();
    /// <summary>Ends when the new scene is the one that is seen, or with a `LoadError`.</summary>
    protected abstract IEnumerator LoadLevel();
    /// <summary>The new scene stands, and everybody knows.</summary>
    protected virtual void Reveal() { }

    protected static void SelectScreen(UiScreenManager.Screen screen) => UiScreenManager.Instance?.SelectScreen(screen);

    /// <summary>
    /// Empty when the scene is not loaded, so callers can loop or search without a check.
    /// </summary>
    protected static List<SceneObject> RootsOf(string sceneName)
    {
        List<SceneObject> roots = [];
        Scenes.Find(sceneName)?.Roots(roots);
        return roots;
    }

    /// <summary>
    /// Null when the map is not loaded or none of its roots carries a WmView.
    /// </summary>
    protected static WmView? FindMapView() => RootsOf(GameConfig.SCENE_WORLDMAP).Select(root => root.Get<WmView>()).FirstOrDefault(view => view != null);

    /// <summary>
    /// A failure arrives in LoadError, so code after the yield has to look there before it relies
    /// on the scene.
    /// </summary>
    protected IEnumerator LoadScene(string name, LoadMode mode, Action<float>? progress) =>
        SceneManagerEx.LoadSceneAsync(name, mode, progress, error => LoadError = error);

    /// <summary>What a new scene has asked for, and cannot be shown without.</summary>
    protected IEnumerator WaitForBlockingAssets()
    {
        // Counted anew each frame, so requests that are added during the wait prolong it.
        while (AssetLoader.Instance.GetPendingBlockLoadingScreenRequestCount() > 0)
        {
            LoadingAssetBundlesProgressSignal.Dispatch(AssetLoader.Instance.GetDownloadProgress(onlyBlocking: true));
            yield return null;
        }
    }

    IEnumerator Switch()
    {
        LoadError = null;
        yield return PrepareForTransition();
        yield return AssetBundleHelper.OnSwitchSceneCommandExecuteAsync(LoadingAssetBundlesProgressSignal.Dispatch, TrackingService.LoadEventAssetBundleLoaded);
        if (ApplicationModel.IsBeforeFirstScene) ServerDrivenViewManager.NotifyAllDirty();         // they found no icons during the login
        yield return LoadLevel();
        if (LoadError == null) yield return OnLevelLoaded();
        else OnFailed();
        // Taken and cleared before the dispatch below, because that may start a new switch, which
        // collects wishes of its own.
        string next = Wishes.Next;
        Wishes.Next = "";
        Release();
        // After a failure even a wish for CurrentSceneName is followed: that name is still the old
        // one, but SwitchSceneSingleCommand has by then put the empty scene in its place.
        if (next.Length > 0 && (LoadError != null || next != ApplicationModel.CurrentSceneName)) SwitchSceneSignal.Dispatch(next);
    }

    IEnumerator OnLevelLoaded()
    {
        // Read before CurrentSceneName changes, because the display point at the end depends on
        // how things stood when the switch began.
        bool isFirst = ApplicationModel.IsBeforeFirstScene;
        if (SceneName == GameConfig.SCENE_ORBIT) TrackingService.LoadEventStep(LoadingSteps.CITY_LOADED);
        ErrorTracking.Log($"Switched to scene: {SceneName}");
        // Both names are settled before the signal, so its listeners find the new scene as the
        // current one and none on its way.
        ApplicationModel.CurrentSceneName = SceneName;
        ApplicationModel.NextSceneName = "";
        SceneSwitchedSignal.Dispatch();
        if (ApplicationModel.OnMap && FindMapView() != null)
        {
            while (!WmViewModel.ViewIsFullyLoaded) yield return null;
            SetSceneActiveSignal.Dispatch();
        }
        // Fills the bar even if LoadLevel reported no progress, as when a parked scene is only
        // faded to.
        SceneLoadingProgressSignal.Dispatch(1);
        ShowLocator(ApplicationModel.OnMap);
        SelectScreen(UiScreenManager.Screen.Ingame);
        Reveal();
        ShowTargetedOfferSignal.Dispatch();
        TriggerCrmDisplayPointDependingOnScene(isFirst);
        if (SceneName == GameConfig.SCENE_ORBIT) TvPlayerPrefs.CityLoadCounter++;
    }

    static void ShowLocator(bool show)
    {
        var locator = UiScreenManager.Instance?.Ingame.Locator;
        if (show) locator?.Open(null, immediate: true);
        else locator?.Close(immediate: true);
    }

    void TriggerCrmDisplayPointDependingOnScene(bool isFirst)
    {
        if (PlayerModel.IsInOnboarding || TutorialModel.IsTutorialActive()) return;
        // The first switch counts as LOGIN even if it leads to the map.
        DisplayPointSignal.Dispatch(isFirst ? DisplayPoints.LOGIN : ApplicationModel.OnMap ? DisplayPoints.MAP : DisplayPoints.CITY);
    }

    /// <summary>Nobody stays behind a loading screen that never ends. Who has no scene left tries again, however he closes the box.</summary>
    void OnFailed()
    {
        // The box may be closed long after Release, so its handler keeps its own copies instead of
        // reading this command's properties then.
        var (wanted, signal) = (SceneName, SwitchSceneSignal);
        // The name alone proves nothing, since it outlasts an unloaded scene; hence the look for
        // the scene itself.
        bool hasScene = !ApplicationModel.IsBeforeFirstScene && Scenes.Find(ApplicationModel.CurrentSceneName) != null;
        (ApplicationModel.NextSceneName, ApplicationModel.InSceneTransition) = ("", false);
        SelectScreen(UiScreenManager.Screen.Ingame);
        if (UiScreenManager.Instance?.Ingame.MessageBoxManager is not { } boxes) return;
        boxes.ShowInfo("base.errors.error", "base.errors.general_message", "base.payment.button_retry", null);
        boxes.Box.Closed += answered =>
        {
            if (answered || !hasScene) signal.Dispatch(wanted);
        };
    }
}
