using System.Collections;
using Tarvenor.Frame.Application;
using Tarvenor.Services.Assets;
using Tarvenor.Services.Assets.Requests;

namespace Tarvenor.Frame.SceneSwitches;

/// <summary>Sees to it that all pictures, models and tables are there before a scene needs them.</summary>
public static class AssetBundleHelper
{
    static readonly string[] s_mandatory =
    [
        AssetBundleConstants.BUILDINGS_MANDATORY_BASE_ASSET_BUNDLE, AssetBundleConstants.BUILDINGS_MANDATORY_ASSET_BUNDLE,
        AssetBundleConstants.UI_ON_DEMAND_ASSET_BUNDLE,
    ];

    /// <param name="progress">0..1</param>
    /// <param name="loaded">Hears of each bundle that was not there before.</param>
    public static IEnumerator OnSwitchSceneCommandExecuteAsync(Action<float> progress, Action<string> loaded)
    {
        yield return LoadAllAssetBundles(progress, loaded);
        ReadScreenPictures();
        yield return LoadAllGameAssetDatabases();
    }

    /// <summary>The same inside the call: for tests, and for scenes that are looked at alone, where no start-up came before.</summary>
    public static void LoadAllNow()
    {
        AssetLoader.Instance.LoadAllNow();
        foreach (var database in AssetLoader.Instance.LoadGameAssetDatabases()) GameAssetDatabaseManager.Merge(database);
    }

    /// <summary>Asks for all at once, and waits for none.</summary>
    public static void LoadAllAssetBundlesInBackground() => Request(AssetLoader.Instance.AssetBundlesInManifest);

    /// <summary>What the city cannot be shown without; waits for none.</summary>
    public static void LoadMandatoryAssetBundles() => Request(s_mandatory);

    /// <summary>The map's bundle, if the map is about to be loaded: for itself, or ahead of the city.</summary>
    public static IEnumerator LoadWorldMapAssetBundleIfNeeded(string sceneName)
    {
        if (!ApplicationModel.LoadScenesAdditive && !GameConfig.SCENE_WORLDMAP.Equals(sceneName, StringComparison.OrdinalIgnoreCase)) yield break;
        foreach (var request in Request([AssetBundleConstants.WORLDMAP_ASSET_BUNDLE]))
            while (!request.IsDone) yield return null;
    }

    /// <summary>Names that the content does not have are passed over.</summary>
    static List<AssetBundleProxy> Request(IEnumerable<string> names) =>
        [.. names.Intersect(AssetLoader.Instance.AssetBundlesInManifest).Select(name => AssetLoader.Instance.LoadAssetBundle(name))];

    /// <summary>Those that are there already take no time. One that fails is left out: its pictures are missing, the game is not.</summary>
    static IEnumerator LoadAllAssetBundles(Action<float> progress, Action<string> loaded)
    {
        var loader = AssetLoader.Instance;
        loader.Initialize();
        while (!loader.IsManifestRead) yield return null;
        var bundles = loader.AssetBundlesInManifest;
        for (int i = 0; i < bundles.Count; i++)
        {
            bool isNew = !loader.IsAssetBundleLoaded(bundles[i]);
            var request = loader.LoadAssetBundle(bundles[i]);
            while (!request.IsDone) yield return null;
            if (isNew && loader.IsAssetBundleLoaded(bundles[i])) loaded(bundles[i]);
            progress((i + 1f) / bundles.Count);
        }
    }

    /// <summary>While the scene is built. Else the first screen that shows an icon would stand still for as long as it takes.</summary>
    static void ReadScreenPictures()
    {
        const string bundle = AssetBundleConstants.UI_ON_DEMAND_ASSET_BUNDLE;
        foreach (string name in AssetLoader.Instance.LoadAssetBundle(bundle).NormalizedAssetNames)
            if (name.StartsWith("atlases/", StringComparison.Ordinal)) AssetLoader.Instance.LoadAsset<Texture>(name, bundle);
    }

    static IEnumerator LoadAllGameAssetDatabases()
    {
        const string bundle = AssetBundleConstants.GAME_ASSET_DATABASES_ASSET_BUNDLE;
        var loader = AssetLoader.Instance;
        var databases = loader.LoadAssetBundle(bundle);
        while (!databases.IsDone) yield return null;
        foreach (string name in databases.NormalizedAssetNames)
        {
            var request = loader.LoadAsset<GameAssetDatabase>(name, bundle);
            while (!request.IsDone) yield return null;
            GameAssetDatabaseManager.Merge(request.Asset as GameAssetDatabase);
        }
    }
}
