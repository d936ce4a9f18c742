using System.Collections;
using Tarvenor.Ui.Framework.States;

namespace Tarvenor.Frame.SceneSwitches;

/// <summary>Keeps one game scene at a time. The old one is gone before the new one is built.</summary>
public sealed class SwitchSceneSingleCommand : SwitchSceneCommand
{
    /// <summary>The loading screen gets this long to come up before the work on the scene makes it stutter. The bundles are read meanwhile.</summary>
    const double SETTLING_SECONDS = 1;

    double m_settledAt;

    protected override IEnumerator PrepareForTransition()
    {
        m_settledAt = Time.Now + SETTLING_SECONDS;
        LoadingAssetBundlesProgressSignal.Dispatch(0);
        yield return LoadScene(GameConfig.SCENE_EMPTY, LoadMode.Single, null);
        SelectScreen(UiScreenManager.Screen.Login);
    }

    protected override IEnumerator LoadLevel()
    {
        while (Time.Now < m_settledAt) yield return null;
        yield return LoadScene(SceneName, LoadMode.Single, SceneLoadingProgressSignal.Dispatch);
        yield return WaitForBlockingAssets();
    }
}
