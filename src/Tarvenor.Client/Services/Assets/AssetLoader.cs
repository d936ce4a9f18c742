using Tarvenor.Core;
using Tarvenor.Frame;
using Tarvenor.Frame.Devices;
using Tarvenor.Services.Assets.Requests;

namespace Tarvenor.Services.Assets;

/// Loads bundles and the assets in them. Requests made before the manifest is loaded wait for it.
/// Created on first use, and kept until the program ends.
[FrameOrder(-900)]
public sealed class AssetLoader : Component
{
    const string MANIFEST = "StreamingAssets";

    static AssetLoader? s_instance;

    readonly Dictionary<string, AssetBundleProxy> m_loadedAssetBundles = [];
    readonly AssetBundleQueue m_assetBundleRequests;
    readonly AssetQueue m_assetRequests = new();

    public AssetLoader() => m_assetBundleRequests = new(this);

    static AssetLoader() => Statics.OnReset(() => (s_instance, ForceAssetBundleDownload) = (null, false));

    public static AssetLoader Instance => s_instance.OrNone() ?? (s_instance = Create());

    /// True once the instance has been created.
    public static bool IsInitialized => s_instance.Exists();

    public static string LocalUrl => ContentFolder.Bundles;
    public static string RemoteUrl => ClientSettings.Current.RemoteAssetUrl;
    /// Downloads remote bundles again even if they are in the cache.
    public static bool ForceAssetBundleDownload { get; set; }

    /// Null before `Initialize`.
    public AssetBundleManifestProxy? AssetBundleManifestProxy { get; private set; }
    public bool IsManifestRead => AssetBundleManifestProxy is { IsDone: true };
    /// Empty while the manifest is loading, and if that has failed.
    public IReadOnlyList<string> AssetBundlesInManifest => Manifest?.All ?? [];
    public IReadOnlyDictionary<string, AssetBundleProxy> LoadedAssetBundles => m_loadedAssetBundles;

    /// In loading order.
    public IReadOnlyList<AssetBundleProxy> PendingAssetBundleRequests => m_assetBundleRequests.Pending;
    public bool IsAssetBundleLoading => m_assetBundleRequests.IsLoading;
    /// Sorted by priority.
    public IReadOnlyList<AssetProxy> PendingAssetRequests => m_assetRequests.Pending;
    public List<AssetProxy> PendingAssetRequestsSorted => [.. PendingAssetRequests.OrderBy(r => r.Name, StringComparer.Ordinal)];

    internal BundleManifest? Manifest => AssetBundleManifestProxy?.AssetBundleManifest;

    /// Bundles and assets are found by their normalized names.
    public static string NormalizePath(string path) => path.Trim().Replace('\\', '/').ToLowerInvariant();

    /// Returns the combined path with special characters escaped, as in a URL.
    public static string CombinePath(string basePath, string additionalPath) =>
        Uri.EscapeDataString(PathEx.Combine(basePath, additionalPath)).Replace("%2F", "/").Replace("%3A", ":");

    /// Starts loading the manifest. Only the first call has an effect.
    public void Initialize(Action<AssetBundleManifestProxy>? listener = null)
    {
        if (AssetBundleManifestProxy != null) return;
        AssetBundleManifestProxy = new(CombinePath(LocalUrl, MANIFEST));
        AssetBundleManifestProxy.AssetBundleManifestLoaded.Add(listener);
        AssetBundleManifestProxy.Start();
        LowMemoryManager.OnLowMemory += PurgeUnreferencedAssets;
    }

    /// A loaded bundle is passed to the listener at once. A failed bundle is requested again.
    /// <param name="location">Ignored if the bundle is already requested.</param>
    public AssetBundleProxy LoadAssetBundle(string name, AssetBundleLocation location = AssetBundleLocation.Local, Action<AssetBundleProxy>? listener = null)
    {
        name = NormalizePath(name);
        if (m_loadedAssetBundles.TryGetValue(name, out var loaded))
        {
            listener?.Invoke(loaded);
            return loaded;
        }
        var request = m_assetBundleRequests.FindOrAdd(name, location);
        request.AssetBundleLoaded.Add(listener);
        return request;
    }

    /// A loaded asset is passed to the listener at once. Pending requests are found by path alone, because asset paths are unique.
    /// <param name="priority">Lower numbers are loaded first.</param>
    public AssetProxy LoadAsset<T>(string path, string bundle, Action<AssetProxy>? listener = null,
        int priority = int.MaxValue, bool blockLoadingScreen = false)
        where T : EngineObject
    {
        (path, bundle) = (NormalizePath(path), NormalizePath(bundle));
        if (BundleOf(bundle)?.LoadedAssets.GetValueOrDefault(path) is { } loaded)
        {
            listener?.Invoke(loaded);
            return loaded;
        }
        var request = m_assetRequests.Find(path);
        if (request == null) m_assetRequests.Add(request = new AssetProxy<T>(path, bundle, priority, blockLoadingScreen));
        request.AssetLoaded.Add(listener);
        return request;
    }

    /// Loads the database that has the same name as its bundle.
    public AssetProxy LoadGameAssetDatabase(string bundle, Action<AssetProxy>? listener = null, int priority = int.MaxValue, bool blockLoadingScreen = false) =>
        LoadAsset<GameAssetDatabase>(AssetBundleConstants.GetGameAssetDatabasePath(bundle), bundle, listener, priority, blockLoadingScreen);

    /// Adds up all pending requests.
    public void GetDownloadProgress(out long bytesDownloaded, out long bytesRequested)
    {
        AssetRequestAsync[] pending = [.. PendingAssetRequests, .. PendingAssetBundleRequests];
        (bytesDownloaded, bytesRequested) = (pending.Sum(r => r.BytesDownloaded), pending.Sum(r => r.SizeInBytes));
    }

    /// Returns the average progress of the pending assets, 0..1; 0 if there are none.
    /// <param name="onlyBlocking">Counts only assets that the loading screen waits for.</param>
    public float GetDownloadProgress(bool onlyBlocking) => m_assetRequests.GetProgress(onlyBlocking);

    public int GetPendingAssetRequestCount() => PendingAssetRequests.Count;
    public int GetPendingBlockLoadingScreenRequestCount() => PendingAssetRequests.Count(r => r.BlockLoadingScreen);

    /// Returns null if the bundle is not loaded or does not contain the asset.
    public T? LoadAssetSync<T>(string path, string bundle) where T : EngineObject => BundleOf(bundle)?.AssetBundle?.Load<T>(path);

    /// Returns all databases of a loaded bundle.
    public List<GameAssetDatabase> LoadGameAssetDatabases(string bundle = AssetBundleConstants.GAME_ASSET_DATABASES_ASSET_BUNDLE) =>
        BundleOf(bundle)?.AssetBundle?.LoadAll<GameAssetDatabase>() ?? [];

    public bool IsAssetBundleLoaded(string name) => BundleOf(name) != null;

    /// Removes the asset from its bundle. Objects that refer to it can still use it. Returns false if it was not loaded.
    public bool UnloadAsset(string path, string bundle)
    {
        if (BundleOf(bundle) is not { } loaded) return false;
        bool wasHeld = loaded.AssetBundle!.Release(path);
        if (!loaded.LoadedAssets.Remove(NormalizePath(path), out var asset)) return wasHeld;
        asset.Unload();
        return true;
    }

    /// Destroys the assets of the bundle, too.
    public bool UnloadAssetBundle(string name)
    {
        if (!m_loadedAssetBundles.Remove(NormalizePath(name), out var bundle)) return false;
        bundle.Unload();
        return true;
    }

    /// Frees the assets that nothing else refers to.
    public void PurgeUnreferencedAssets()
    {
        foreach (var bundle in m_loadedAssetBundles.Values)
        {
            foreach (var asset in bundle.LoadedAssets.Values) asset.Unload();
            bundle.LoadedAssets.Clear();
            bundle.AssetBundle!.ReleaseAll();
        }
    }

    /// Loads all bundles synchronously, for tests and for scenes that are opened without a start-up.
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

    /// Adds the built-in assets as a bundle that is always loaded.
    protected override void OnWake() => m_loadedAssetBundles.Add(NormalizePath(ContentLayout.BuiltIn), new(ContentLayout.BuiltIn, BuiltIn.Bundle));

    protected override void OnFrame()
    {
        if (AssetBundleManifestProxy is not { } manifest || !(manifest.IsDone || UpdateManifest(manifest))) return;
        UpdateBundles();
        UpdateAssets();
    }

    static AssetLoader Create()
    {
        var thing = new SceneObject(nameof(AssetLoader));
        thing.SurviveLoads();
        return thing.Add<AssetLoader>();
    }

    bool UpdateManifest(AssetBundleManifestProxy manifest)
    {
        manifest.Update();
        if (!manifest.IsDone) return false;
        m_assetBundleRequests.SortByDependencies();
        if (!manifest.HasError) manifest.AssetBundleManifestLoaded.Notify(manifest);
        return true;
    }

    void UpdateBundles()
    {
        if (m_assetBundleRequests.Update() is not { } finished) return;
        if (!finished.HasError) m_loadedAssetBundles.Add(finished.Name, finished);
        finished.AssetBundleLoaded.Notify(finished);
        m_assetBundleRequests.StartNext();
    }

    void UpdateAssets()
    {
        var finished = m_assetRequests.Update();
        foreach (var request in finished)
            if (!request.HasError && BundleOf(request.AssetBundleName) is { } bundle) bundle.LoadedAssets[request.AssetPath] = request;
        foreach (var request in finished) request.AssetLoaded.Notify(request);
    }

    AssetBundleProxy? BundleOf(string name) => m_loadedAssetBundles.GetValueOrDefault(NormalizePath(name));
}
