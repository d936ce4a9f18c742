/*
 * Opens the bundle that contains the manifest, either over several frames with Start and repeated
 * calls of Update, or at once with ReadNow. Both ways end in Take, which keeps the manifest object
 * and finishes the request. If the bundle cannot be opened in Update, the error is logged and kept
 * in the request instead.
 */
using System.Text;
using Tarvenor.Services.Trackers;

namespace Tarvenor.Services.Assets.Requests;

/// <summary>A request for the manifest, the list of all bundles. Listeners are not called after a failure.</summary>
public sealed class AssetBundleManifestProxy(string url) : AssetRequestAsync(url)
{
    BundleRequest? m_request;

    /// <summary>Null while loading, and after a failure.</summary>
    public BundleManifest? AssetBundleManifest { get; private set; }

    internal Listeners<AssetBundleManifestProxy> AssetBundleManifestLoaded { get; } = new();

    /// <summary>Lists every bundle with its dependencies, for debugging.</summary>
    public override string ToString()
    {
        var text = new StringBuilder($"Asset-Bundle manifest {Name}\n\n");
        // Without a manifest the loop has nothing to run over, so only the heading is returned and
        // WithHash never meets a null manifest.
        foreach (string bundle in AssetBundleManifest?.All ?? [])
        {
            string[] needs = AssetBundleManifest!.AllDependencies(bundle);
            text.Append($"AssetBundle: {WithHash(bundle)}\n\tDependencies: {needs.Length}\n");
            foreach (string needed in needs) text.Append($"\t\t{WithHash(needed)}\n");
        }
        return text.ToString();
    }

    internal void Start() => m_request = AssetBundle.Open(Name);

    /// <summary>Loads the manifest synchronously.</summary>
    internal void ReadNow() => Take(AssetBundle.OpenNow(Name));

    internal override void Update()
    {
        // Does nothing before Start, or while the bundle is still being opened.
        if (m_request is not { IsDone: true } read) return;
        (m_request, SizeInBytes) = (null, read.SizeInBytes);
        if (read.Error is { } error)
        {
            ErrorTracking.Log($"The list of bundles cannot be read: {error.Message}");
            Finish(error.Message);
        }
        else
        {
            Take(read.Bundle!);
        }
    }

    void Take(AssetBundle bundle)
    {
        // A bundle without a manifest object gives null here, yet the request finishes without an
        // error, so check AssetBundleManifest and not just HasError.
        AssetBundleManifest = bundle.LoadAll<BundleManifest>().FirstOrDefault();
        Finish();
    }

    string WithHash(string bundle) => $"{bundle} ({(uint)AssetBundleManifest!.HashOf(bundle)})";
}
