/*
 * Indexes the assets in the output folder by path, so that database records can refer to them by
 * path and bundle name.
 */
using Tarvenor.Content.Commands;
using Tarvenor.Content.Output;
using Tarvenor.Services.Assets.Records;

namespace Tarvenor.Content.Databases;

/// <summary>Finds the bundles that contain the assets of other commands.</summary>
sealed class MadeAssets(Workshop workshop)
{
    /// <summary>
    /// Read once on construction. Commands that make the needed assets must have finished by then,
    /// because later output is not seen.
    /// </summary>
    readonly Dictionary<string, string> _bundles = Read(workshop.Output);

    /// <summary>Reports an error if the asset does not exist.</summary>
    public AssetLocation Find(string path)
    {
        var found = FindIfMade(path);
        // The empty location is still returned after the report, so callers receive a value in
        // either case.
        if (found.IsEmpty) workshop.Fault($"the game's databases need {path}, which nothing makes");
        return found;
    }

    public AssetLocation FindIfMade(string path) => _bundles.TryGetValue(path, out string? bundle) ? new(path, bundle) : new("", "");

    static Dictionary<string, string> Read(string output)
    {
        // Paths match regardless of case. If two bundles contain the same path, the one read last
        // is used.
        var bundles = new Dictionary<string, string>(StringComparer.OrdinalIgnoreCase);
        foreach (string bundle in BundleFolders.All(output))
            foreach (string part in Directory.GetDirectories(bundle))
                foreach (var asset in AssetIndex.Load(part).Assets) bundles[asset.Path] = Path.GetFileName(bundle);
        return bundles;
    }
}
