using System.Collections;
using Tarvenor.Frame.Devices;
using Tarvenor.Ui.Framework.Dialogs;

namespace Tarvenor.Services.Assets;

/// <summary>Loads scenes so that they do not overlap with bundles, scene-backed dialogs or other single-mode loads.</summary>
public static class SceneManagerEx
{
    static int s_sceneLoadingCounter;

    static SceneManagerEx() => Statics.OnReset(() => s_sceneLoadingCounter = 0);

    public static bool IsSceneLoading => s_sceneLoadingCounter > 0;

    /// <param name="done">Called with the error, or null.</param>
    public static IEnumerator LoadSceneAsync(string name, LoadMode mode, Action<float>? progress = null, Action<Exception?>? done = null)
    {
        while (mode == LoadMode.Single && (UiSceneLoader.LoadingCount > 0 || IsSceneLoading)) yield return null;
        s_sceneLoadingCounter++;
        try
        {
            while (LowMemoryManager.IsActive || AssetLoader.Instance.IsAssetBundleLoading) yield return null;
            var load = Scenes.Load(name, mode);
            while (!load.IsDone)
            {
                progress?.Invoke(load.Progress);
                yield return null;
            }
            done?.Invoke(load.Error);
        }
        finally
        {
            s_sceneLoadingCounter--;        // also if the routine is stopped, because other loads wait for the counter
        }
    }
}
