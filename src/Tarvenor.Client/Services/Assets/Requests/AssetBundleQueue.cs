using Tarvenor.Frame.Devices;

namespace Tarvenor.Services.Assets.Requests;

/// <summary>Pending bundle requests. Bundles are loaded one at a time, after their dependencies, and never while a scene is loading.</summary>
sealed class AssetBundleQueue(AssetLoader loader)
{
    readonly List<AssetBundleProxy> m_pending = [];
    /// <summary>Requests that were made before the manifest was loaded, and are now being sorted in after their dependencies.</summary>
    readonly List<AssetBundleProxy> m_early = [];
    AssetBundleProxy? m_current;

    public IReadOnlyList<AssetBundleProxy> Pending => m_pending;
    public bool IsLoading => m_current != null;

    /// <summary>Returns the pending request for the bundle, or a new one.</summary>
    public AssetBundleProxy FindOrAdd(string name, AssetBundleLocation location)
    {
        var request = m_pending.Find(r => r.Name == name);
        if (request == null) Add(request = m_early.Find(r => r.Name == name) ?? new(name, location));
        return request;
    }

    /// <summary>Call this when the manifest has been loaded.</summary>
    public void SortByDependencies()
    {
        m_early.AddRange(m_pending);
        m_pending.Clear();
        while (m_early.Count > 0) Add(m_early[0]);
    }

    /// <summary>Returns the bundle that has finished loading, if any.</summary>
    public AssetBundleProxy? Update()
    {
        StartNext();
        m_current?.Update();
        if (m_current is not { IsDone: true } finished) return null;
        m_pending.Remove(finished);
        m_current = null;
        return finished;
    }

    public void StartNext()
    {
        if (IsLoading || m_pending.Count == 0 || SceneManagerEx.IsSceneLoading || LowMemoryManager.IsActive) return;
        m_current = m_pending[0];
        m_current.Start(hasManifest: loader.Manifest != null);
    }

    void Add(AssetBundleProxy request)
    {
        m_early.Remove(request);
        if (loader.Manifest is { } manifest) request.LookUpIn(manifest);
        foreach (string needed in request.DirectDependencies) loader.LoadAssetBundle(needed, request.Location);
        m_pending.Add(request);
    }
}
