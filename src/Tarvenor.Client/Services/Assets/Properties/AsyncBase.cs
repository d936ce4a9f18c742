using Tarvenor.Services.Assets.Records;

namespace Tarvenor.Services.Assets.Properties;

/// Asks for an asset at once and tells those who wait for it when it is there. Until then it may hold a stand-in.
public abstract class AsyncBase<T>(AssetLocation location) : IAsync<T> where T : EngineObject
{
    readonly List<Action<IAsync<T>>> m_whenLoadedCallbacks = [];
    int m_request;

    public string AssetPath { get; private set; } = location.AssetPath;
    public string AssetBundle { get; private set; } = location.AssetBundle;
    public T? Asset { get; protected set; }
    public virtual bool IsLoaded { get; protected set; }

    /// At once if it is there. A stand-in counts too, and then the call comes again with the asset itself.
    public void WhenLoaded(Action<IAsync<T>> callback)
    {
        if (IsLoaded)
        {
            callback(this);
            return;
        }
        if (Asset.Exists()) callback(this);
        m_whenLoadedCallbacks.Add(callback);
    }

    /// What is on its way still arrives.
    public void Invalidate()
    {
        IsLoaded = false;
        AssetPath = AssetBundle = "";
    }

    protected abstract T? OnAssetLoaded(T? asset);

    protected void LoadInternal(AssetLocation location, Action<IAsync<T>>? callback)
    {
        IsLoaded = false;
        (AssetPath, AssetBundle) = (location.AssetPath, location.AssetBundle);
        if (callback != null && !m_whenLoadedCallbacks.Contains(callback)) m_whenLoadedCallbacks.Add(callback);
        int request = ++m_request;
        AssetLoader.Instance.LoadAsset<T>(AssetPath, asset =>
        {
            if (request == m_request) OnAssetLoadedInternal(asset);
        });
    }

    void OnAssetLoadedInternal(T? asset)
    {
        IsLoaded = true;
        Asset = OnAssetLoaded(asset);
        foreach (var callback in m_whenLoadedCallbacks) Tell(callback);
        m_whenLoadedCallbacks.Clear();
    }

    /// One listener's failure is not the others'.
    void Tell(Action<IAsync<T>> callback)
    {
        try
        {
            callback(this);
        }
        catch (Exception e)
        {
            EngineLog.Report(e, Asset);
        }
    }
}
