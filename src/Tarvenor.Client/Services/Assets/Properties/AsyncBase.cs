/*
 * Runs one asset request at a time and tells the waiting callbacks about its result. A subclass
 * starts it with `LoadInternal`; when the loader is done, `OnAssetLoadedInternal` hands the asset
 * to `Take`, which converts it with `OnAssetLoaded` and calls each waiting callback once. An empty
 * location or a failed load takes the same path with null, so `IsLoaded` does not imply that
 * `Asset` is set.
 */
using Tarvenor.Services.Assets.Records;
using Tarvenor.Services.Assets.Requests;
using Tarvenor.Services.Trackers;

namespace Tarvenor.Services.Assets.Properties;

/// <summary>Requests an asset and notifies callbacks when it is loaded. Subclasses may hold a placeholder until then.</summary>
public abstract class AsyncBase<T> : IAsync<T> where T : EngineObject
{
    readonly List<Action<IAsync<T>>> m_whenLoadedCallbacks = [];
    AssetProxy? m_assetProxy;

    public string AssetPath { get; private set; } = "";
    public string AssetBundle { get; private set; } = "";
    public T? Asset { get; protected set; }
    public virtual bool IsLoaded { get; protected set; }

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

    /// <summary>Does not cancel a pending request.</summary>
    public void Invalidate()
    {
        IsLoaded = false;
        AssetPath = AssetBundle = "";
    }

    /// <summary>Converts the loaded asset into the property's value.</summary>
    protected abstract T? OnAssetLoaded(T? asset);

    /// <summary>Replaces a pending request.</summary>
    protected void LoadInternal(AssetLocation location, Action<IAsync<T>>? callback, int priority, bool blockLoadingScreen)
    {
        IsLoaded = false;
        (AssetPath, AssetBundle) = (location.AssetPath ?? "", location.AssetBundle ?? "");
        // A property that is loaded again with the same callback before it has finished calls it
        // only once.
        if (callback != null && !m_whenLoadedCallbacks.Contains(callback)) m_whenLoadedCallbacks.Add(callback);
        m_assetProxy?.AssetLoaded.Remove(OnAssetLoadedInternal);
        m_assetProxy = null;
        if (location.IsEmpty)
        {
            Take(null);
            return;
        }
        m_assetProxy = AssetLoader.Instance.LoadAsset<T>(AssetPath, AssetBundle, null, priority, blockLoadingScreen);
        // A request that is already done is handled here at once, so callbacks can run before
        // `LoadInternal` returns.
        if (m_assetProxy.IsDone) OnAssetLoadedInternal(m_assetProxy);
        else m_assetProxy.AssetLoaded.Add(OnAssetLoadedInternal);
    }

    void OnAssetLoadedInternal(AssetProxy loaded)
    {
        if (loaded != m_assetProxy) return;         // an earlier listener has requested another asset
        m_assetProxy = null;
        Take(loaded.Asset as T);
    }

    void Take(T? asset)
    {
        // Set before the callbacks run, so that a `WhenLoaded` call inside one is answered
        // immediately.
        IsLoaded = true;
        Asset = OnAssetLoaded(asset);
        // Copied and cleared first, because a callback may start another load, which adds to the
        // list.
        Action<IAsync<T>>[] callbacks = [.. m_whenLoadedCallbacks];
        m_whenLoadedCallbacks.Clear();
        foreach (var callback in callbacks) Tell(callback);
    }

    /// <summary>An exception in one callback does not affect the others.</summary>
    void Tell(Action<IAsync<T>> callback)
    {
        try
        {
            callback(this);
        }
        catch (Exception e)
        {
            ErrorTracking.Log($"Exception while invoking calbacks for Asset '{AssetPath}' from Asset-Bundle '{AssetBundle}' - Exception: {e.Message}");
            EngineLog.Report(e, Asset);
        }
    }
}
