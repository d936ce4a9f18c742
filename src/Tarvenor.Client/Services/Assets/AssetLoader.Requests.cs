using Tarvenor.Frame.Devices;
using Tarvenor.Services.Assets.Requests;

namespace Tarvenor.Services.Assets;

/// The queues: bundles come one after another, and never while a scene is loaded; assets come side by side.
public sealed partial class AssetLoader
{
    readonly List<AssetBundleProxy> m_pendingAssetBundleRequests = [];
    readonly List<AssetProxy> m_pendingAssetRequests = [];
    readonly List<AssetProxy> m_finishedRequests = [];
    AssetBundleProxy? m_currentAssetBundleRequest;

    public bool IsAssetBundleLoading => m_currentAssetBundleRequest != null;

    /// A bundle that is there is told at once. One that failed is tried again.
    public AssetBundleProxy LoadAssetBundle(string name, Action<AssetBundleProxy>? listener = null)
    {
        name = NormalizePath(name);
        if (m_loadedAssetBundles.TryGetValue(name, out var loaded))
        {
            listener?.Invoke(loaded);
            return loaded;
        }
        var request = m_pendingAssetBundleRequests.Find(r => r.Name == name);
        if (request == null) Enqueue(request = new(name));
        request.Listeners.Add(listener);
        return request;
    }

    /// An asset that is there is told at once.
    /// <param name="priority">Smaller numbers come first.</param>
    public AssetProxy LoadAsset<T>(string path, string bundle, Action<AssetProxy>? listener = null, int priority = int.MaxValue, bool blockLoadingScreen = false) where T : EngineObject
    {
        (path, bundle) = (NormalizePath(path), NormalizePath(bundle));
        if (BundleOf(bundle)?.LoadedAssets.GetValueOrDefault(path) is { } loaded)
        {
            listener?.Invoke(loaded);
            return loaded;
        }
        var request = m_pendingAssetRequests.Find(r => r.AssetPath == path && r.AssetBundleName == bundle);
        if (request == null)
        {
            request = new AssetProxy<T>(path, bundle, priority, blockLoadingScreen);
            int after = m_pendingAssetRequests.FindLastIndex(r => r.Priority <= priority);
            m_pendingAssetRequests.Insert(after + 1, request);
        }
        request.Listeners.Add(listener);
        return request;
    }

    /// How far those assets are for which the loading screen waits, 0..1; 1 if there are none.
    public float GetBlockLoadingScreenDownloadProgress()
    {
        int count = GetPendingBlockLoadingScreenRequestCount();
        return count == 0 ? 1 : m_pendingAssetRequests.Where(r => r.BlockLoadingScreen).Sum(r => r.Progress) / count;
    }

    public int GetPendingBlockLoadingScreenRequestCount() => m_pendingAssetRequests.Count(r => r.BlockLoadingScreen);

    protected override void OnFrame()
    {
        if (m_manifestRequest == null || !(IsManifestRead || UpdateManifest())) return;
        StartNextBundle();
        UpdateBundle();
        UpdateAssets();
    }

    bool UpdateManifest()
    {
        m_manifestRequest!.Update();
        if (!IsManifestRead) return false;
        TakeManifest();
        // these did not know yet what they need
        AssetBundleProxy[] early = [.. m_pendingAssetBundleRequests];
        m_pendingAssetBundleRequests.Clear();
        foreach (var request in early) Enqueue(request);
        return true;
    }

    /// Behind all that it needs.
    void Enqueue(AssetBundleProxy request)
    {
        foreach (string needed in m_manifest?.DirectDependencies(request.Name) ?? []) LoadAssetBundle(needed);
        if (!m_pendingAssetBundleRequests.Contains(request)) m_pendingAssetBundleRequests.Add(request);
    }

    void StartNextBundle()
    {
        if (IsAssetBundleLoading || m_pendingAssetBundleRequests.Count == 0 || SceneManagerEx.IsSceneLoading || LowMemoryManager.IsActive) return;
        m_currentAssetBundleRequest = m_pendingAssetBundleRequests[0];
        m_currentAssetBundleRequest.Start();
    }

    void UpdateBundle()
    {
        if (m_currentAssetBundleRequest is not { } request) return;
        request.Update();
        if (!request.IsDone) return;
        m_pendingAssetBundleRequests.Remove(request);
        m_currentAssetBundleRequest = null;
        if (!request.HasError) m_loadedAssetBundles.Add(request.Name, request);
        request.Listeners.Notify(request);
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
        foreach (var request in finished) request.Listeners.Notify(request);
    }
}
