/*
 * Gives the bundle tests a rig and a content folder of their own. The constructor points
 * ContentFolder at a temporary folder, writes three bundles through Write and then saves the
 * manifest that lists them, and Dispose removes it all. Derived constructors run afterwards and
 * may rearrange the files.
 */
using Tarvenor.Engine.Testing;
using Tarvenor.Services.Assets;

namespace Tarvenor.Client.Tests.Services.Assets;

/// <summary>Small test bundles in a temporary folder: "house" depends on "stone" and "wood", and "broken" has no files.</summary>
public abstract class BundleFixture : IDisposable
{
    readonly string _folder = Directory.CreateTempSubdirectory("content").FullName;

    protected BundleFixture()
    {
        Rig = new TestRig().With(GameAssemblies.All);
        // Has to come before the writes below, which find their target through ContentFolder.
        ContentFolder.Path = _folder;
        foreach (string name in (string[])["house", "stone", "wood"]) Write(name, name + "/a.txt", name + "/b.txt");
        new ManifestFile([new("house", 1, 0, ["stone", "wood"]), new("stone", 1, 0, []), new("wood", 1, 0, []), new("broken", 1, 0, [])]).Save(
            ContentFolder.Bundles);
    }

    protected TestRig Rig { get; }
    protected static AssetLoader Loader => AssetLoader.Instance;

    public virtual void Dispose()
    {
        Rig.Dispose();
        Directory.Delete(_folder, recursive: true);
    }

    /// <summary>The content of each asset is its own path.</summary>
    protected static void Write(string bundle, params string[] paths)
    {
        string folder = Path.Combine(ContentFolder.Bundles, bundle);
        Directory.CreateDirectory(folder);
        foreach (string path in paths) File.WriteAllText(Path.Combine(folder, Path.GetFileName(path)), path);
        // The index maps the full asset path to the bare file name: "stone/a.txt" is looked up in
        // the bundle's folder as "a.txt".
        new AssetIndex([.. paths.Select(p => new AssetEntry(p, AssetType.Text, Path.GetFileName(p)))]).Save(folder);
    }
}
