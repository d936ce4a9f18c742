using Tarvenor.Services.Trackers;

namespace Tarvenor.Services.Assets.Requests;

/// <summary>A request for an asset. It first waits for the asset's bundle.</summary>
public abstract class AssetProxy(string path, string bundle, int priority, bool blockLoadingScreen)
    : AssetRequestAsync(path.Length > 0 ? path : throw new ArgumentException("[AssetProxy] Empty asset path"))
{
    AssetBundleProxy? m_bundle;
    AssetRequest? m_request;
    EngineObject? m_asset;

    public string AssetPath => Name;
    public string AssetBundleName { get; } = bundle.Length > 0 ? bundle : throw new ArgumentException("[AssetProxy] Empty asset-bundle name");
    /// <summary>Lower numbers are loaded first.</summary>
    public int Priority => priority;
    /// <summary>Whether the loading screen stays open until the asset is loaded.</summary>
    public bool BlockLoadingScreen => blockLoadingScreen;

    /// <summary>Null while loading, and if the bundle does not contain the asset. An asset that has been released is loaded again synchronously.</summary>
    public EngineObject? Asset => IsDone ? m_asset.OrNone() ?? (m_asset = ReloadAssetSync()) : null;

    internal Listeners<AssetProxy> AssetLoaded { get; } = new();

    protected abstract AssetRequest LoadAsync(AssetBundle from);
    protected abstract EngineObject? Load(AssetBundle from);

    internal override void Update()
    {
        if (m_request == null)
        {
            m_bundle ??= AssetLoader.Instance.LoadAssetBundle(AssetBundleName);
            if (!m_bundle.IsDone) return;
            if (m_bundle.AssetBundle is not { } from)
            {
                ErrorTracking.Log($"[AssetLoader]: Error Loading Asset-Bundle '{AssetBundleName}'");
                Finish(m_bundle.ErrorMessage);
                return;
            }
            m_request = LoadAsync(from);
        }
        Progress = m_request.Progress;
        if (!m_request.IsDone) return;
        m_asset = m_request.Asset;
        m_request = null;
        if (m_asset == null) ErrorTracking.Log($"[AssetLoader]: Failed to load asset '{AssetPath}' from Asset-Bundle '{AssetBundleName}'");
        Finish();
    }

    internal void Unload() => m_asset = null;

    EngineObject? ReloadAssetSync()
    {
        ErrorTracking.Log(
            $"[AssetProxy.Asset]: Asset '{AssetPath}' from Asset-Bundle '{AssetBundleName}' is null but marked as IsDone! Reloading asset synchronously...");
        LuminaAnswers.LogAssetLoaderLoadingError(AssetPath, AssetBundleName);
        return m_bundle?.AssetBundle is { } from ? Load(from) : null;
    }
}

/// <summary>A request for an asset of type `T`.</summary>
sealed class AssetProxy<T>(string path, string bundle, int priority, bool blockLoadingScreen)
    : AssetProxy(path, bundle, priority, blockLoadingScreen) where T : EngineObject
{
    protected override AssetRequest LoadAsync(AssetBundle from) => from.LoadAsync<T>(AssetPath);
    protected override EngineObject? Load(AssetBundle from) => from.Load<T>(AssetPath);
}
