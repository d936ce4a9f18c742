/*
 * Turns a path or file URL into an opened bundle and its size. The constructor hands `Read` to
 * `Background`, with `Opened` to store the result, while synchronous callers use `Read` directly.
 */
namespace Tarvenor.Engine;

/// <summary>An asynchronous request to open a bundle.</summary>
public sealed class BundleRequest : AsyncOperation
{
    internal BundleRequest(string url) => Background.Run(() => Read(url), Opened, Finish);

    public long SizeInBytes { get; private set; }
    /// <summary>Null after an error.</summary>
    public AssetBundle? Bundle { get; private set; }

    void Opened((AssetBundle Bundle, long Bytes) result)
    {
        (Bundle, SizeInBytes) = result;
        // Comes last, so that the results are set before the operation finishes.
        Finish();
    }

    internal static (AssetBundle Bundle, long Bytes) Read(string url)
    {
        string path = LocalPath(url);
        string manifest = Path.Combine(Path.GetDirectoryName(path) ?? "", ManifestFile.FileName);
        // The manifest is requested like a bundle: if "x/StreamingAssets" is not a folder,
        // "x/StreamingAssets.json" is loaded and wrapped in a bundle.
        if (!Directory.Exists(path) && Path.GetFileName(path) == Path.GetFileNameWithoutExtension(ManifestFile.FileName))
            return (new(new BundleManifest(ManifestFile.Load(Path.GetDirectoryName(path)!))), new FileInfo(manifest).Length);
        var index = AssetIndex.Load(path);
        return (new(path, index), new DirectoryInfo(path).EnumerateFiles("*", SearchOption.AllDirectories).Sum(f => f.Length));
    }

    static string LocalPath(string url)
    {
        string path = Uri.UnescapeDataString(url);
        if (path.StartsWith("file://", StringComparison.OrdinalIgnoreCase)) return path["file://".Length..];
        return path.Contains("://") ? throw new NotSupportedException($"bundles are opened from local folders, not from {url}") : path;
    }
}
