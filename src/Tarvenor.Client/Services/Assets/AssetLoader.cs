using Tarvenor.Engine.Testing;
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
    AssetBundleProxy? m_manifestRequest;
    BundleManifest? m_manifest;

    static AssetLoader() => Statics.OnReset(() => s_instance = null);

    public static AssetLoader Instance => s_instance.OrNone() ?? (s_instance = Create());

    /// False as long as nobody wanted anything of it.
    public static bool IsInitialized => s_instance.Exists();

    /// Empty until the list of bundles is read, and if there is none.
    public IReadOnlyList<string> AssetBundlesInManifest => m_manifest?.All ?? [];
    public bool IsManifestRead => m_manifestRequest is { IsDone: true };

    /// Names are compared so, of bundles as of assets.
    public static string NormalizePath(string path) => path.Trim().Replace('\\', '/').ToLowerInvariant();

    /// Begins to read the list of bundles. Once is enough for the whole program.
    public void Initialize()
    {
        if (m_manifestRequest != null) return;
        m_manifestRequest = new(MANIFEST);
        m_manifestRequest.Start();
        LowMemoryManager.OnLowMemory += PurgeUnreferencedAssets;
    }

    /// The asset, if its bundle is loaded and holds it.
    public T? LoadAssetSync<T>(string path, string bundle) where T : EngineObject => BundleOf(bundle)?.AssetBundle?.Load<T>(path);

    /// All of a loaded bundle.
    public List<GameAssetDatabase> LoadGameAssetDatabases(string bundle = AssetBundleConstants.GAME_ASSET_DATABASES_ASSET_BUNDLE) =>
        BundleOf(bundle)?.AssetBundle?.LoadAll<GameAssetDatabase>() ?? [];

    public bool IsAssetBundleLoaded(string name) => BundleOf(name) != null;

    /// The bundle keeps the asset no longer. Who still holds it may go on.
    public bool UnloadAsset(string path, string bundle)
    {
        if (BundleOf(bundle) is not { } loaded) return false;
        loaded.AssetBundle!.Release(path);
        if (!loaded.LoadedAssets.Remove(NormalizePath(path), out var asset)) return false;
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
        if (m_manifestRequest != null) return;
        m_manifestRequest = new(MANIFEST);
        m_manifestRequest.ReadNow();
        TakeManifest();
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

    void TakeManifest() => m_manifest = m_manifestRequest!.AssetBundle?.LoadAll<BundleManifest>().FirstOrDefault();
}
