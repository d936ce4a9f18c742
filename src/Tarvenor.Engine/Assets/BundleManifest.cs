/*
 * Answers questions about bundles by name from a dictionary built once from the manifest file.
 * Unknown names give 0 or an empty array instead of an exception.
 */
namespace Tarvenor.Engine;

/// <summary>The list of all bundles, with their dependencies.</summary>
public sealed class BundleManifest : EngineObject
{
    readonly Dictionary<string, ManifestEntry> _bundles;

    internal BundleManifest(ManifestFile file)
    {
        // Throws if two bundles have the same name.
        _bundles = file.Bundles.ToDictionary(b => b.Name);
        All = [.. file.Bundles.Select(b => b.Name)];
    }

    public string[] All { get; }

    public UInt128 HashOf(string bundle) => _bundles.TryGetValue(bundle, out var entry) ? entry.Hash : 0;
    public long SizeOf(string bundle) => _bundles.TryGetValue(bundle, out var entry) ? entry.Bytes : 0;
    public string[] DirectDependencies(string bundle) => _bundles.TryGetValue(bundle, out var entry) ? [.. entry.Needs] : [];
    public string[] AllDependencies(string bundle)
    {
        var found = new List<string>();
        Collect(bundle, found);
        return [.. found];
    }

    /// <summary>
    /// Adds each name before descending into it, which ends cycles: if A needs B and B needs A, the
    /// result for A is B, A. A bundle therefore comes before what it needs itself.
    /// </summary>
    void Collect(string bundle, List<string> found)
    {
        foreach (string needed in DirectDependencies(bundle))
        {
            if (found.Contains(needed)) continue;
            found.Add(needed);
            Collect(needed, found);
        }
    }
}
