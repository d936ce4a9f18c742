using System.Collections;
using Tarvenor.Services.Assets;
using Tarvenor.Ui.Framework.States;
using Tarvenor.Ui.Framework.Views;

namespace Tarvenor.Frame.SceneSwitches;

/// <summary>Keeps city and world map loaded together. The one that is not seen is parked, so the way back is a fade instead of a loading screen.</summary>
public sealed class SwitchSceneAdditiveCommand : SwitchSceneCommand
{
    const string ROOT = "Root";

    /// <summary>The scene that the player leaves, or the map that was loaded ahead.</summary>
    string m_currentSceneName = "";
    float m_shownProgress;
    bool m_hasFadedOut;

    /// <summary>Parked, or the one that is seen.</summary>
    bool IsLoaded => ApplicationModel.IsSceneCached(SceneName) || SceneName == m_currentSceneName;

    protected override IEnumerator PrepareForTransition()
    {
        m_currentSceneName = ApplicationModel.CurrentSceneName;
        m_shownProgress = 0;
        m_hasFadedOut = false;
        if (IsLoaded) yield break;
        LoadingAssetBundlesProgressSignal.Dispatch(0);
        SelectScreen(UiScreenManager.Screen.Login);
    }

    protected override IEnumerator LoadLevel()
    {
        yield return IsLoaded ? FadeToScene() : LoadFromFiles();
        if (LoadError != null) yield break;
        HideScene(m_currentSceneName);
        ShowScene(SceneName);
    }

    protected override void Reveal()
    {
        if (m_hasFadedOut) UiManager.Instance!.FadeIn(null, abortRunningFade: true);
    }

    static bool IsGameScene(string name) => name is GameConfig.SCENE_ORBIT or GameConfig.SCENE_WORLDMAP;

    IEnumerator FadeToScene()
    {
        if (!ApplicationModel.IgnoreCameraFadeForNextSceneTransition)
        {
            UiManager.Instance!.FadeOut(() => m_hasFadedOut = true, abortRunningFade: true);
            while (!m_hasFadedOut) yield return null;
        }
        ApplicationModel.IgnoreCameraFadeForNextSceneTransition = false;
    }

    IEnumerator LoadFromFiles()
    {
        if (SceneName == GameConfig.SCENE_ORBIT && m_currentSceneName != GameConfig.SCENE_WORLDMAP && !PlayerModel.IsInOnboarding) yield return PreloadMap();
        yield return LoadScene(SceneName, DetermineSceneLoadingMode(), progress => OnLoadingProgress(progress, denominator: 1));
        yield return WaitForBlockingAssets();
    }

    /// <summary>A map that fails to load does not keep the player from his city: he hears of it when he asks for the map.</summary>
    IEnumerator PreloadMap()
    {
        yield return LoadScene(GameConfig.SCENE_WORLDMAP, LoadMode.Single, progress => OnLoadingProgress(progress, denominator: 2));
        if (LoadError != null) yield break;
        if (FindMapView()?.Preload() == true)
        {
            while (!WmViewModel.ViewIsFullyLoaded) yield return null;
        }
        m_currentSceneName = GameConfig.SCENE_WORLDMAP;
        HideScene(m_currentSceneName);
    }

    LoadMode DetermineSceneLoadingMode() => IsGameScene(SceneName) && IsGameScene(m_currentSceneName) ? LoadMode.Additive : LoadMode.Single;

    /// <summary>The map that is loaded ahead fills half of the bar. The bar never goes back.</summary>
    void OnLoadingProgress(float progress, int denominator)
    {
        m_shownProgress = MathF.Max(m_shownProgress, progress / denominator);
        SceneLoadingProgressSignal.Dispatch(m_shownProgress);
        LoadingAssetBundlesProgressSignal.Dispatch(AssetLoader.Instance.GetDownloadProgress(onlyBlocking: true));
    }

    /// <summary>Whatever has come to stand beside the scene's root goes below it, and sleeps with it.</summary>
    void HideScene(string name)
    {
        var roots = RootsOf(name);
        if (!IsGameScene(name) || roots.Find(static o => o.Name == ROOT) is not { } root) return;
        foreach (var other in roots)
            if (other != root) other.Transform.SetParent(root.Transform, keepWorld: false);
        if (name == GameConfig.SCENE_ORBIT) ApplicationModel.IsOrbitSceneCached = true;
        else ApplicationModel.IsWorldmapSceneCached = true;
        root.Sleep();
    }

    static void ShowScene(string name)
    {
        if (!IsGameScene(name)) return;
        Scenes.Active = Scenes.Find(name)!;
        foreach (var root in RootsOf(name)) root.Wake();
    }
}
