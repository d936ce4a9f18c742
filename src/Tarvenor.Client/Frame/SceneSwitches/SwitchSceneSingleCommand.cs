using System.Collections;
using Tarvenor.Services.Assets;
using Tarvenor.Ui.Framework.States;

namespace Tarvenor.Frame.SceneSwitches;

/// Keeps one game scene at a time. The old one is gone before the new one is built.
public sealed class SwitchSceneSingleCommand : SwitchSceneCommand
{
    protected override IEnumerator PrepareForTransition()
    {
        LoadingAssetBundlesProgressSignal.Dispatch(0);
        yield return SceneManagerEx.LoadSceneAsync(GameConfig.SCENE_EMPTY, LoadMode.Single);
        UiScreenManager.Instance?.SelectScreen(UiScreenManager.Screen.Login);
    }

    protected override IEnumerator LoadLevel() =>
        SceneManagerEx.LoadSceneAsync(SceneName, LoadMode.Single, SceneLoadingProgressSignal.Dispatch, error => LoadError = error);
}
