using Tarvenor.Frame.Devices;
using Tarvenor.Services.Assets.Requests;

namespace Tarvenor.Services.Assets;

/// The queues: bundles come one after another, and never while a scene is loaded; assets come side by side.
public sealed partial class AssetLoader
{
    readonly List<AssetBundleProxy> m_pendingAssetBundleRequests = [];
    /// Asked for before the list of bundles was read, while they are sorted in behind what they need.
    readonly List<AssetBundleProxy> m_earlyRequests = [];
    readonly List<AssetProxy> m_pendingAssetRequests = [];
    readonly List<AssetProxy> m_finishedRequests = [];
    AssetBundleProxy? m_currentAssetBundleRequest;

    public bool IsAssetBundleLoading => m_currentAssetBundleRequest != null;
    public IReadOnlyList<AssetBundleProxy> PendingAssetBundleRequests => m_pendingAssetBundleRequests;
    /// The most urgent one first.
    public IReadOnlyList<AssetProxy> PendingAssetRequests => m_pendingAssetRequests;
    public List<AssetProxy> PendingAssetRequestsSorted => [.. m_pendingAssetRequests.OrderBy(r => r.Name, StringComparer.Ordinal)];

    /// A bundle that is there is told at once. One that is on its way keeps its location. One that failed is tried again.
    public AssetBundleProxy LoadAssetBundle(string name, AssetBundleLocation location = AssetBundleLocation.Local, Action<AssetBundleProxy>? listener = null)
    {
        name = NormalizePath(name);
        if (m_loadedAssetBundles.TryGetValue(name, out var loaded))
        {
            listener?.Invoke(loaded);
            return loaded;
        }
        var request = m_pendingAssetBundleRequests.Find(r => r.Name == name);
        if (request == null) Enqueue(request = m_earlyRequests.Find(r => r.Name == name) ?? new(name, location));
        request.AssetBundleLoaded.Add(listener);
        return request;
    }

    /// An asset that is there is told at once. One that is on its way is found by its path alone: no two bundles share one.
    /// <param name="priority">Smaller numbers come first.</param>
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
        var request = m_pendingAssetRequests.Find(r => r.AssetPath == path);
        if (request == null)
        {
            request = new AssetProxy<T>(path, bundle, priority, blockLoadingScreen);
            int after = m_pendingAssetRequests.FindLastIndex(r => r.Priority <= priority);
            m_pendingAssetRequests.Insert(after + 1, request);
        }
        request.AssetLoaded.Add(listener);
        return request;
    }

    /// The database that bears the name of its bundle.
    public AssetProxy LoadGameAssetDatabase(string bundle, Action<AssetProxy>? listener = null, int priority = int.MaxValue, bool blockLoadingScreen = false) =>
        LoadAsset<GameAssetDatabase>(AssetBundleConstants.GetGameAssetDatabasePath(bundle), bundle, listener, priority, blockLoadingScreen);

    /// Of all that is on its way.
    public void GetDownloadProgress(out long bytesDownloaded, out long bytesRequested)
    {
        AssetRequestAsync[] pending = [.. m_pendingAssetRequests, .. m_pendingAssetBundleRequests];
        (bytesDownloaded, bytesRequested) = (pending.Sum(r => r.BytesDownloaded), pending.Sum(r => r.SizeInBytes));
    }

    /// How far the assets on their way are, 0..1; 0 if there are none.
    /// <param name="onlyBlocking">Only those for which the loading screen waits.</param>
    public float GetDownloadProgress(bool onlyBlocking) =>
        m_pendingAssetRequests.Where(r => r.BlockLoadingScreen || !onlyBlocking).Select(r => r.Progress).DefaultIfEmpty().Average();

    public int GetPendingAssetRequestCount() => m_pendingAssetRequests.Count;
    public int GetPendingBlockLoadingScreenRequestCount() => m_pendingAssetRequests.Count(r => r.BlockLoadingScreen);

    protected override void OnFrame()
    {
        if (AssetBundleManifestProxy is not { } manifest || !(manifest.IsDone || UpdateManifest(manifest))) return;
        StartNextBundle();
        UpdateBundle();
        UpdateAssets();
    }

    bool UpdateManifest(AssetBundleManifestProxy manifest)
    {
        manifest.Update();
        if (!manifest.IsDone) return false;
        m_earlyRequests.AddRange(m_pendingAssetBundleRequests);
        m_pendingAssetBundleRequests.Clear();
        while (m_earlyRequests.Count > 0) Enqueue(m_earlyRequests[0]);
        if (!manifest.HasError) manifest.AssetBundleManifestLoaded.Notify(manifest);
        return true;
    }

    /// Behind all that it needs.
    void Enqueue(AssetBundleProxy request)
    {
        m_earlyRequests.Remove(request);
        if (Manifest is { } manifest) request.LookUpIn(manifest);
        foreach (string needed in request.DirectDependencies) LoadAssetBundle(needed, request.Location);
        m_pendingAssetBundleRequests.Add(request);
    }

    void StartNextBundle()
    {
        if (IsAssetBundleLoading || m_pendingAssetBundleRequests.Count == 0 || SceneManagerEx.IsSceneLoading || LowMemoryManager.IsActive) return;
        m_currentAssetBundleRequest = m_pendingAssetBundleRequests[0];
        m_currentAssetBundleRequest.Start(hasManifest: Manifest != null);
    }

    void UpdateBundle()
    {
        if (m_currentAssetBundleRequest is not { } request) return;
        request.Update();
        if (!request.IsDone) return;
        m_pendingAssetBundleRequests.Remove(request);
        m_currentAssetBundleRequest = null;
        if (!request.HasError) m_loadedAssetBundles.Add(request.Name, request);
        request.AssetBundleLoaded.Notify(request);
        StartNextBundle();
    }

    void UpdateAssets()
    {
        for (int i = 0; i < m_pendingAssetRequests.Count; i++)
        {
            var request = m_pendingAssetRequests[i];
            request.Update();
            if (request.IsDone) m_finishedRequests.Add(request);
        }
        if (m_finishedRequests.Count == 0) return;
        m_pendingAssetRequests.RemoveAll(r => r.IsDone);
        foreach (var request in m_finishedRequests)
            if (!request.HasError && BundleOf(request.AssetBundleName) is { } bundle) bundle.LoadedAssets[request.AssetPath] = request;
        // a listener may ask for more
        AssetProxy[] finished = [.. m_finishedRequests];
        m_finishedRequests.Clear();
        foreach (var request in finished) request.AssetLoaded.Notify(request);
    }
}
