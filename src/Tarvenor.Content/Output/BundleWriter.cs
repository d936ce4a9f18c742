namespace Tarvenor.Content.Output;

/// <summary>Writes one command's part of a bundle: files in a folder of their own with an index, which `BundlesCommand` merges later.</summary>
public sealed class BundleWriter
{
    readonly string _folder;
    readonly List<AssetEntry> _assets = [];

    internal BundleWriter(string bundleFolder, string command)
    {
        Name = Path.GetFileName(bundleFolder);
        _folder = Path.Combine(bundleFolder, command);
        Directory.CreateDirectory(_folder);
    }

    public string Name { get; }
    internal string IndexFile => Path.Combine(_folder, AssetIndex.FileName);

    /// <summary>Writes a file, which any number of assets can refer to.</summary>
    public void Write(string file, ReadOnlySpan<byte> bytes)
    {
        string path = Path.Combine(_folder, file);
        Directory.CreateDirectory(Path.GetDirectoryName(path)!);
        File.WriteAllBytes(path, bytes);
    }

    public void Add(AssetEntry asset) => _assets.Add(asset);

    /// <summary>Adds an asset with a file of its own.</summary>
    public void Add(string path, AssetType type, string file, ReadOnlySpan<byte> bytes)
    {
        Write(file, bytes);
        Add(new(path, type, file));
    }

    internal void Finish() => new AssetIndex([.. _assets.OrderBy(a => a.Path, StringComparer.Ordinal)]).Save(_folder);
}
