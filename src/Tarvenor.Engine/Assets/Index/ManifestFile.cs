using System.Text.Json;

namespace Tarvenor.Engine;

/// <summary>The list of all bundles, stored beside their folders. The content tool writes it, and `BundleManifest` reads it.</summary>
public sealed record ManifestFile(IReadOnlyList<ManifestEntry> Bundles)
{
    public const string FileName = "StreamingAssets.json";

    public static ManifestFile Load(string folder)
    {
        using var file = File.OpenRead(Path.Combine(folder, FileName));
        return JsonSerializer.Deserialize<ManifestFile>(file, AssetIndex.Json) ?? throw new InvalidDataException($"{folder} has an empty manifest");
    }

    public void Save(string folder) => File.WriteAllBytes(Path.Combine(folder, FileName), JsonSerializer.SerializeToUtf8Bytes(this, AssetIndex.Json));
}
