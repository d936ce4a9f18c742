using Tarvenor.Services.Trackers;

namespace Tarvenor.Services.Assets.Requests;

/// A bundle that is wanted, being read, or there.
public sealed class AssetBundleProxy(string name) : AssetRequestAsync(name)
{
    BundleRequest? m_request;

    internal AssetBundleProxy(string name, AssetBundle loaded) : this(name) => Finish(loaded, 0);

    /// None until it is read, and after a failure.
    public AssetBundle? AssetBundle { get; private set; }
    public long SizeInBytes { get; private set; }
    /// The assets that were waited for, by their paths.
    public Dictionary<string, AssetProxy> LoadedAssets { get; } = [];

    internal Listeners<AssetBundleProxy> Listeners { get; } = new();

    public IReadOnlyList<string> NormalizedAssetNames => AssetBundle?.AssetNames ?? [];

    internal void Start()
    {
        ErrorTracking.Log($"Loading Asset-Bundle '{Name}'");
        m_request = AssetBundle.Open(UrlOf(Name));
    }

    internal override void Update()
    {
        if (m_request is not { IsDone: true } read) return;
        m_request = null;
        if (read.Error is { } error)
        {
            ErrorTracking.Log($"Failed loading Asset-Bundle '{Name}' - Error: {error.Message}");
            Finish($"[AssetLoader]: Error Downloading '{Name}' - Reason: {error.Message}");
            return;
        }
        Finish(read.Bundle!, read.SizeInBytes);
        ErrorTracking.Log($"Finished loading Asset-Bundle '{Name}'");
    }

    /// Inside the call.
    internal void ReadNow() => Finish(AssetBundle.OpenNow(UrlOf(Name)), 0);

    internal void Unload()
    {
        AssetBundle?.Unload(withObjects: true);
        AssetBundle = null;
        LoadedAssets.Clear();
    }

    void Finish(AssetBundle bundle, long size)
    {
        (AssetBundle, SizeInBytes) = (bundle, size);
        Finish();
    }

    static string UrlOf(string name) => Uri.EscapeDataString(Path.Combine(ContentFolder.Bundles, name));
}
