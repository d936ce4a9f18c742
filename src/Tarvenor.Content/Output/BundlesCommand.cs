/*
 * Runs in the Join stage, when the other commands have left their parts in the bundle folders. For
 * each bundle, Join gathers the indexes of the parts into one list, which is checked for duplicate
 * paths and saved as the index of the bundle. The manifest lists the bundles except the built-in
 * one.
 */
using Tarvenor.Content.Commands;

namespace Tarvenor.Content.Output;

/// <summary>Merges the commands' parts of each bundle into a single index, and writes the manifest.</summary>
public sealed class BundlesCommand : Command
{
    public override string Name => "bundles";
    public override string Does => "the index of each bundle and the manifest";
    public override Stage Stage => Stage.Join;
    public override IReadOnlyList<string> Sources => [];

    public override void Run(Workshop workshop)
    {
        var makers = CommandLine.FindCommands().Where(c => c.Stage <= Stage.Describe).Select(c => c.Name).ToHashSet();
        // Shared by all bundles and blind to case, so paths that differ only in case also count as
        // duplicates.
        var paths = new Dictionary<string, string>(StringComparer.OrdinalIgnoreCase);
        var manifest = new List<ManifestEntry>();
        foreach (string folder in BundleFolders.All(workshop.Output))
        {
            string bundle = Path.GetFileName(folder);
            var assets = Join(folder, makers);
            foreach (var asset in assets)
                if (!paths.TryAdd(asset.Path, bundle)) workshop.Fault($"\"{asset.Path}\" stands in {paths[asset.Path]} and again in {bundle}");
            new AssetIndex(assets).Save(folder);
            if (bundle != ContentLayout.BuiltIn) manifest.Add(ManifestEntry.Of(folder));
        }
        // Without any separate bundle this folder may not exist yet, but the manifest is still
        // written to it.
        Directory.CreateDirectory(Path.Combine(workshop.Output, ContentLayout.Bundles));
        new ManifestFile(manifest).Save(Path.Combine(workshop.Output, ContentLayout.Bundles));
        workshop.Note($"{paths.Count} assets, {manifest.Count} bundles of {manifest.Sum(b => b.Bytes) / 1_000_000f:0.0} MB");
    }

    static List<AssetEntry> Join(string folder, HashSet<string> makers)
    {
        var assets = new List<AssetEntry>();
        foreach (string part in Directory.GetDirectories(folder).Order(StringComparer.Ordinal))
        {
            string maker = Path.GetFileName(part);
            // File names are relative to the part, so they get its folder as a prefix: "Login.wav"
            // of "music" becomes "music/Login.wav". An asset without a file stays as it is. A
            // subfolder that is not named after a command is deleted, so nothing else can be kept
            // here.
            if (makers.Contains(maker)) assets.AddRange(AssetIndex.Load(part).Assets.Select(a => a.File == null ? a : a with { File = $"{maker}/{a.File}" }));
            else Directory.Delete(part, recursive: true);       // the command that has created this folder no longer exists
        }
        return assets;
    }
}
