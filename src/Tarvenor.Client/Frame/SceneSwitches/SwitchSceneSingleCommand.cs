using System.Collections;
using Tarvenor.Ui.Framework.States;

namespace Tarvenor.Frame.SceneSwitches;

/// Keeps one game scene at a time. The old one is gone before the new one is built.
public sealed class SwitchSceneSingleCommand : SwitchSceneCommand
{
    protected override IEnumerator PrepareForTransition()
    {
        LoadingAssetBundlesProgressSignal.Dispatch(0);
        yield return Scenes.Load(GameConfig.SCENE_EMPTY, LoadMode.Single);
        UiScreenManager.Instance?.SelectScreen(UiScreenManager.Screen.Login);
    }

    protected override IEnumerator LoadLevel()
    {
        var load = Scenes.Load(SceneName, LoadMode.Single);
        while (!load.IsDone)
        {
            SceneLoadingProgressSignal.Dispatch(load.Progress);
            yield return null;
        }
        LoadError = load.Error;
    }
}
