using Tarvenor.Core;
using Tarvenor.Frame;
using Tarvenor.Frame.Devices;
using Tarvenor.Services.Assets.Requests;

namespace Tarvenor.Services.Assets;

/// Gives everybody what lies in the bundles. Whatever is asked for before the list of bundles is read waits for it.
/// It lives as long as the program.
[FrameOrder(-900)]
public sealed partial class AssetLoader : Component
{
    const string MANIFEST = "StreamingAssets";

    static AssetLoader? s_instance;

    readonly Dictionary<string, AssetBundleProxy> m_loadedAssetBundles = [];

    static AssetLoader() => Statics.OnReset(() => (s_instance, ForceAssetBundleDownload) = (null, false));

    public static AssetLoader Instance => s_instance.OrNone() ?? (s_instance = Create());

    /// False as long as nobody wanted anything of it.
    public static bool IsInitialized => s_instance.Exists();

    public static string LocalUrl => ContentFolder.Bundles;
    public static string RemoteUrl => ClientSettings.Current.RemoteAssetUrl;
    /// Downloads bundles again that are in the cache already.
    public static bool ForceAssetBundleDownload { get; set; }

    /// None before it is initialized.
    public AssetBundleManifestProxy? AssetBundleManifestProxy { get; private set; }
    public bool IsManifestRead => AssetBundleManifestProxy is { IsDone: true };
    /// Empty until the list of bundles is read, and if there is none.
    public IReadOnlyList<string> AssetBundlesInManifest => Manifest?.All ?? [];
    public IReadOnlyDictionary<string, AssetBundleProxy> LoadedAssetBundles => m_loadedAssetBundles;

    BundleManifest? Manifest => AssetBundleManifestProxy?.AssetBundleManifest;

    /// Names are compared so, of bundles as of assets.
    public static string NormalizePath(string path) => path.Trim().Replace('\\', '/').ToLowerInvariant();

    /// As an address: what may not stand in one is escaped.
    public static string CombinePath(string basePath, string additionalPath) =>
        Uri.EscapeDataString(PathEx.Combine(basePath, additionalPath)).Replace("%2F", "/").Replace("%3A", ":");

    /// Begins to read the list of bundles. Only the first call of the whole program counts.
    public void Initialize(Action<AssetBundleManifestProxy>? listener = null)
    {
        if (AssetBundleManifestProxy != null) return;
        AssetBundleManifestProxy = new(CombinePath(LocalUrl, MANIFEST));
        AssetBundleManifestProxy.AssetBundleManifestLoaded.Add(listener);
        AssetBundleManifestProxy.Start();
        LowMemoryManager.OnLowMemory += PurgeUnreferencedAssets;
    }

    /// The asset, if its bundle is loaded and holds it.
    public T? LoadAssetSync<T>(string path, string bundle) where T : EngineObject => BundleOf(bundle)?.AssetBundle?.Load<T>(path);

    /// All of a loaded bundle.
    public List<GameAssetDatabase> LoadGameAssetDatabases(string bundle = AssetBundleConstants.GAME_ASSET_DATABASES_ASSET_BUNDLE) =>
        BundleOf(bundle)?.AssetBundle?.LoadAll<GameAssetDatabase>() ?? [];

    public bool IsAssetBundleLoaded(string name) => BundleOf(name) != null;

    /// The bundle keeps the asset no longer. Who still holds it may go on. False if it did not keep it.
    public bool UnloadAsset(string path, string bundle)
    {
        if (BundleOf(bundle) is not { } loaded) return false;
        bool wasHeld = loaded.AssetBundle!.Release(path);
        if (!loaded.LoadedAssets.Remove(NormalizePath(path), out var asset)) return wasHeld;
        asset.Unload();
        return true;
    }

    /// With everything that came out of it.
    public bool UnloadAssetBundle(string name)
    {
        if (!m_loadedAssetBundles.Remove(NormalizePath(name), out var bundle)) return false;
        bundle.Unload();
        return true;
    }

    /// Only what somebody else holds stays in memory.
    public void PurgeUnreferencedAssets()
    {
        foreach (var bundle in m_loadedAssetBundles.Values)
        {
            foreach (var asset in bundle.LoadedAssets.Values) asset.Unload();
            bundle.LoadedAssets.Clear();
            bundle.AssetBundle!.ReleaseAll();
        }
    }

    /// Opens all bundles inside the call: for tests and for scenes that are looked at alone, where no start-up came before.
    public void LoadAllNow()
    {
        if (AssetBundleManifestProxy != null) return;
        AssetBundleManifestProxy = new(CombinePath(LocalUrl, MANIFEST));
        AssetBundleManifestProxy.ReadNow();
        foreach (string name in AssetBundlesInManifest)
        {
            var bundle = new AssetBundleProxy(name);
            bundle.ReadNow();
            m_loadedAssetBundles.Add(name, bundle);
        }
    }

    /// What is built in is there from the start, under a name like that of any bundle.
    protected override void OnWake() => m_loadedAssetBundles.Add(NormalizePath(ContentLayout.BuiltIn), new(ContentLayout.BuiltIn, BuiltIn.Bundle));

    static AssetLoader Create()
    {
        var thing = new SceneObject(nameof(AssetLoader));
        thing.SurviveLoads();
        return thing.Add<AssetLoader>();
    }

    AssetBundleProxy? BundleOf(string name) => m_loadedAssetBundles.GetValueOrDefault(NormalizePath(name));
}
