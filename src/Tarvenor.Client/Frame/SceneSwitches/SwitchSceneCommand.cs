using System.Collections;
using Tarvenor.Frame.Application;
using Tarvenor.Frame.Prefs;
using Tarvenor.Services;
using Tarvenor.Services.Trackers;
using Tarvenor.Ui.Framework.States;

namespace Tarvenor.Frame.SceneSwitches;

/// Goes to another game scene: loading screen, scene, game. A wish that comes meanwhile is remembered, the latest one counts.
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
    [Inject] public GameErrorSignal GameErrorSignal { get; set; }
    [Inject] public string SceneName { get; set; }

    public override void Execute()
    {
        if (SceneName == ApplicationModel.NextSceneName) return;
        if (ApplicationModel.NextSceneName.Length > 0)
        {
            Wishes.Next = SceneName;
            return;
        }
        ApplicationModel.NextSceneName = SceneName;
        Retain();
        RoutineRunner.StartCoroutine(Switch());
    }

    protected abstract IEnumerator PrepareForTransition();
    /// Leaves the reason of a failure in `LoadError`.
    protected abstract IEnumerator LoadLevel();

    protected Exception? LoadError { get; set; }

    IEnumerator Switch()
    {
        LoadError = null;
        yield return PrepareForTransition();
        yield return AssetBundleHelper.OnSwitchSceneCommandExecuteAsync(LoadingAssetBundlesProgressSignal.Dispatch, TrackingService.LoadEventAssetBundleLoaded);
        yield return LoadLevel();
        if (LoadError == null) OnLevelLoaded();
        else OnFailed();
        string next = Wishes.Next;
        Wishes.Next = "";
        Release();
        if (next.Length > 0 && next != ApplicationModel.CurrentSceneName) SwitchSceneSignal.Dispatch(next);
    }

    void OnLevelLoaded()
    {
        if (SceneName == GameConfig.SCENE_ORBIT) TrackingService.LoadEventStep(LoadingSteps.CITY_LOADED);
        ApplicationModel.CurrentSceneName = SceneName;
        ApplicationModel.NextSceneName = "";
        ErrorTracking.Log($"Switched to scene: {SceneName}");
        SceneSwitchedSignal.Dispatch();
        SceneLoadingProgressSignal.Dispatch(1);
        UiScreenManager.Instance?.SelectScreen(UiScreenManager.Screen.Ingame);
        if (SceneName == GameConfig.SCENE_ORBIT) TvPlayerPrefs.CityLoadCounter++;
    }

    /// The player can try again from the login; nothing stays behind a loading screen that never ends.
    void OnFailed()
    {
        ApplicationModel.NextSceneName = "";
        GameErrorSignal.Dispatch(new("base.errors.error", "base.errors.general", true, false, "", GameErrorCallbackType.Retry));
    }
}
