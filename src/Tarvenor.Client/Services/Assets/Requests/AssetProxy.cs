using Tarvenor.Services.Trackers;

namespace Tarvenor.Services.Assets.Requests;

/// An asset that is wanted. It waits for its bundle, then it is read.
public abstract class AssetProxy(string path, string bundle, int priority, bool blockLoadingScreen)
    : AssetRequestAsync(path.Length > 0 ? path : throw new ArgumentException("[AssetProxy] Empty asset path"))
{
    AssetBundleProxy? m_bundle;
    AssetRequest? m_request;
    EngineObject? m_asset;

    public string AssetPath => Name;
    public string AssetBundleName { get; } = bundle.Length > 0 ? bundle : throw new ArgumentException("[AssetProxy] Empty asset-bundle name");
    /// Smaller numbers come first.
    public int Priority => priority;
    /// The loading screen stays until such assets are there.
    public bool BlockLoadingScreen => blockLoadingScreen;

    /// None until it is done, and if the bundle lacks it. One that was given up meanwhile is read again inside the call.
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

/// The same for assets of one class.
sealed class AssetProxy<T>(string path, string bundle, int priority, bool blockLoadingScreen)
    : AssetProxy(path, bundle, priority, blockLoadingScreen) where T : EngineObject
{
    protected override AssetRequest LoadAsync(AssetBundle from) => from.LoadAsync<T>(AssetPath);
    protected override EngineObject? Load(AssetBundle from) => from.Load<T>(AssetPath);
}
