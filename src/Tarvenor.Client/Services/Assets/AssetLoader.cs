using Tarvenor.Core;
using Tarvenor.Frame;
using Tarvenor.Frame.Devices;
using Tarvenor.Services.Assets.Requests;

namespace Tarvenor.Services.Assets;

/// <summary>Loads bundles and the assets in them. Requests made before the manifest is loaded wait for it.
/// Created on first use, and kept until the program ends.</summary>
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

    /// <summary>True once the instance has been created.</summary>
    public static bool IsInitialized => s_instance.Exists();

    public static string LocalUrl => ContentFolder.Bundles;
    public static string RemoteUrl => ClientSettings.Current.RemoteAssetUrl;
    /// <summary>Downloads remote bundles again even if they are in the cache.</summary>
    public static bool ForceAssetBundleDownload { get; set; }

    /// <summary>Null before `Initialize`.</summary>
    public AssetBundleManifestProxy? AssetBundleManifestProxy { get; private set; }
    public bool IsManifestRead => AssetBundleManifestProxy is { IsDone: true };
    /// <summary>Empty while the manifest is loading, and if that has failed.</summary>
    public IReadOnlyList<string> AssetBundlesInManifest => Manifest?.All ?? [];
    public IReadOnlyDictionary<string, AssetBundleProxy> LoadedAssetBundles => m_loadedAssetBundles;

    /// <summary>In loading order.</summary>
    public IReadOnlyList<AssetBundleProxy> PendingAssetBundleRequests => m_assetBundleRequests.Pending;
    public bool IsAssetBundleLoading => m_assetBundleRequests.IsLoading;
    /// <summary>Sorted by priority.</summary>
    public IReadOnlyList<AssetProxy> PendingAssetRequests => m_assetRequests.Pending;
    public List<AssetProxy> PendingAssetRequestsSorted => [.. PendingAssetRequests.OrderBy(r => r.Name, StringComparer.Ordinal)];

    internal BundleManifest? Manifest => AssetBundleManifestProxy?.AssetBundleManifest;

    /// <summary>Bundles and assets are found by their normalized names.</summary>
    public static string NormalizePath(string path) => path.Trim().Replace('\\', '/').ToLowerInvariant();

    /// <summary>Returns the combined path with special characters escaped, as in a URL.</summary>
    public static string CombinePath(string basePath, string additionalPath) =>
        Uri.EscapeDataString(PathEx.Combine(basePath, additionalPath)).Replace("%2F", "/").Replace("%3A", ":");

    /// <summary>Starts loading the manifest. Only the first call has an effect.</summary>
    public void Initialize(Action<AssetBundleManifestProxy>? listener = null)
    {
        if (AssetBundleManifestProxy != null) return;
        AssetBundleManifestProxy = new(CombinePath(LocalUrl, MANIFEST));
        AssetBundleManifestProxy.AssetBundleManifestLoaded.Add(listener);
        AssetBundleManifestProxy.Start();
        LowMemoryManager.OnLowMemory += PurgeUnreferencedAssets;
    }

    /// <summary>A loaded bundle is passed to the listener at once. A failed bundle is requested again.</summary>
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

    /// <summary>A loaded asset is passed to the listener at once. Pending requests are found by path alone, because asset paths are unique.</summary>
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

    /// <summary>Loads the database that has the same name as its bundle.</summary>
    public AssetProxy LoadGameAssetDatabase(string bundle, Action<AssetProxy>? listener = null, int priority = int.MaxValue, bool blockLoadingScreen = false) =>
        LoadAsset<GameAssetDatabase>(AssetBundleConstants.GetGameAssetDatabasePath(bundle), bundle, listener, priority, blockLoadingScreen);

    /// <summary>Adds up all pending requests.</summary>
    public void GetDownloadProgress(out long bytesDownloaded, out long bytesRequested)
    {
        AssetRequestAsync[] pending = [.. PendingAssetRequests, .. PendingAssetBundleRequests];
        (bytesDownloaded, bytesRequested) = (pending.Sum(r => r.BytesDownloaded), pending.Sum(r => r.SizeInBytes));
    }

    /// <summary>Returns the average progress of the pending assets, 0..1; 0 if there are none.</summary>
    /// <param name="onlyBlocking">Counts only assets that the loading screen waits for.</param>
    public float GetDownloadProgress(bool onlyBlocking) => m_assetRequests.GetProgress(onlyBlocking);

    public int GetPendingAssetRequestCount() => PendingAssetRequests.Count;
    public int GetPendingBlockLoadingScreenRequestCount() => PendingAssetRequests.Count(r => r.BlockLoadingScreen);

    /// <summary>Returns null if the bundle is not loaded or does not contain the asset.</summary>
    public T? LoadAssetSync<T>(string path, string bundle) where T : EngineObject => BundleOf(bundle)?.AssetBundle?.Load<T>(path);

    /// <summary>Returns all databases of a loaded bundle.</summary>
    public List<GameAssetDatabase> LoadGameAssetDatabases(string bundle = AssetBundleConstants.GAME_ASSET_DATABASES_ASSET_BUNDLE) =>
        BundleOf(bundle)?.AssetBundle?.LoadAll<GameAssetDatabase>() ?? [];

    public bool IsAssetBundleLoaded(string name) => BundleOf(name) != null;

    /// <summary>Removes the asset from its bundle. Objects that refer to it can still use it. Returns false if it was not loaded.</summary>
    public bool UnloadAsset(string path, string bundle)
    {
        if (BundleOf(bundle) is not { } loaded) return false;
        bool wasHeld = loaded.AssetBundle!.Release(path);
        if (!loaded.LoadedAssets.Remove(NormalizePath(path), out var asset)) return wasHeld;
        asset.Unload();
        return true;
    }

    /// <summary>Destroys the assets of the bundle, too.</summary>
    public bool UnloadAssetBundle(string name)
    {
        if (!m_loadedAssetBundles.Remove(NormalizePath(name), out var bundle)) return false;
        bundle.Unload();
        return true;
    }

    /// <summary>Frees the assets that nothing else refers to.</summary>
    public void PurgeUnreferencedAssets()
    {
        foreach (var bundle in m_loadedAssetBundles.Values)
        {
            foreach (var asset in bundle.LoadedAssets.Values) asset.Unload();
            bundle.LoadedAssets.Clear();
            bundle.AssetBundle!.ReleaseAll();
        }
    }

    /// <summary>Loads all bundles synchronously, for tests and for scenes that are opened without a start-up.</summary>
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

    /// <summary>Adds the built-in assets as a bundle that is always loaded.</summary>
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
