/*
 * Loads one bundle and keeps it until Unload. With a manifest, LookUpIn comes first, because it
 * supplies the dependencies, size and hash; then Start chooses the source, and Update is called
 * until the request is done. Bundles from the web pass through a BundleDownload and are then
 * opened from its cache folder, while others are opened directly. Take ends a successful request
 * and Fail an unsuccessful one.
 */
using Tarvenor.Services.Trackers;

namespace Tarvenor.Services.Assets.Requests;

/// <summary>A request for a bundle, which also holds the loaded bundle.</summary>
public sealed class AssetBundleProxy : AssetRequestAsync
{
    BundleRequest? m_request;
    BundleDownload? m_download;
    /// <summary>
    /// The version to download; 0 until LookUpIn has set it, which Start treats as a bundle that
    /// the manifest does not name.
    /// </summary>
    UInt128 m_hash;

    internal AssetBundleProxy(string name, AssetBundleLocation location = AssetBundleLocation.Local) : base(name) => Location = location;
    /// <summary>
    /// Wraps a bundle that is already open: the request is done from the beginning and needs no
    /// Start.
    /// </summary>
    internal AssetBundleProxy(string name, AssetBundle loaded) : this(name) => Take(loaded);

    public string AssetBundleName => Name;
    public AssetBundleLocation Location { get; }
    /// <summary>The bundles that must be loaded first.</summary>
    public IReadOnlyList<string> DirectDependencies { get; private set; } = [];

    /// <summary>Null while loading, and after a failure.</summary>
    public AssetBundle? AssetBundle { get; private set; }
    public IReadOnlyList<string> NormalizedAssetNames { get; private set; } = [];
    /// <summary>The assets that were loaded asynchronously, by path.</summary>
    public Dictionary<string, AssetProxy> LoadedAssets { get; } = [];

    internal Listeners<AssetBundleProxy> AssetBundleLoaded { get; } = new();

    string Url => AssetLoader.CombinePath(Location == AssetBundleLocation.Local ? AssetLoader.LocalUrl : AssetLoader.RemoteUrl, Name);

    /// <summary>
    /// Compares exactly, so the path must already have the form used in NormalizedAssetNames.
    /// </summary>
    public bool ContainsAsset(string normalizedPath) => NormalizedAssetNames.Contains(normalizedPath);

    internal void LookUpIn(BundleManifest manifest) =>
        (DirectDependencies, SizeInBytes, m_hash) = (manifest.DirectDependencies(Name), manifest.SizeOf(Name), manifest.HashOf(Name));

    /// <param name="hasManifest">Only installed bundles can be loaded without the manifest, which lists the dependencies.</param>
    internal void Start(bool hasManifest)
    {
        ErrorTracking.Log($"Loading Asset-Bundle '{Name}'");
        // Remote bundles need the manifest even if they do not come from the web. The hash is
        // checked only for web downloads, since it selects the version in the cache. A failure
        // finishes the request right here, without waiting for Update.
        if (Location == AssetBundleLocation.Local) m_request = AssetBundle.Open(Url);
        else if (!hasManifest) Fail("there is no list of bundles");
        else if (AssetLoader.RemoteUrl.Length == 0) Fail("the settings name no place for remote bundles");
        else if (!IsOnTheWeb(AssetLoader.RemoteUrl)) m_request = AssetBundle.Open(Url);
        else if (m_hash == 0) Fail("the list of bundles does not name it");
        else m_download = new(Url, Name, m_hash, AssetLoader.ForceAssetBundleDownload);
    }

    internal override void Update()
    {
        // Comes before the check of m_request, because a finished download sets that field and the
        // opening can then be followed in the same call.
        if (m_download != null) UpdateDownload(m_download);
        if (m_request is not { IsDone: true } read) return;
        m_request = null;
        if (read.Error is { } error)
        {
            Fail(error.Message);
            return;
        }
        // Replaces the size from the manifest with the one reported on opening.
        SizeInBytes = read.SizeInBytes;
        Take(read.Bundle!);
        ErrorTracking.Log($"Finished loading Asset-Bundle '{Name}'");
    }

    /// <summary>Loads the bundle synchronously.</summary>
    internal void ReadNow() => Take(AssetBundle.OpenNow(Url));

    /// <summary>
    /// IsDone stays true, so whoever still holds this request sees a finished one without a bundle.
    /// </summary>
    internal void Unload()
    {
        AssetBundle?.Unload(withObjects: true);
        (AssetBundle, NormalizedAssetNames) = (null, []);
        LoadedAssets.Clear();
    }

    static bool IsOnTheWeb(string url) => url.StartsWith("http://", StringComparison.Ordinal) || url.StartsWith("https://", StringComparison.Ordinal);

    void UpdateDownload(BundleDownload download)
    {
        download.Update();
        // With a size of 200, 50 bytes give 0.25, and 250 bytes are capped at 1. If the size is
        // unknown, the progress stays at 0 until the request finishes.
        if (SizeInBytes > 0) Progress = Math.Min(1, download.BytesDownloaded / (float)SizeInBytes);
        if (!download.IsDone) return;
        m_download = null;
        if (download.Error.Length > 0) Fail(download.Error);
        else m_request = AssetBundle.Open(Uri.EscapeDataString(download.Folder));
    }

    void Take(AssetBundle bundle)
    {
        bundle.Name = Name;
        (AssetBundle, NormalizedAssetNames) = (bundle, bundle.AssetNames);
        Finish();
    }

    void Fail(string reason)
    {
        // Must come before the log line, which reads the ErrorMessage set here.
        Finish($"[AssetLoader]: Error Downloading '{Name}' - Reason: {reason}");
        ErrorTracking.Log($"Failed loading Asset-Bundle '{Name}' - Error: {ErrorMessage}");
    }
}
