using System.Text.Encodings.Web;
using System.Text.Json;
using System.Text.Json.Serialization;

namespace Tarvenor.Engine;

/// <summary>The index of a bundle, stored as "index.json" in its folder. The content tool writes it, and the asset loader reads it.</summary>
public sealed record AssetIndex(IReadOnlyList<AssetEntry> Assets)
{
    public const string FileName = "index.json";

    internal static readonly JsonSerializerOptions Json = new(JsonSerializerDefaults.Web)
    {
        Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping,
        DefaultIgnoreCondition = JsonIgnoreCondition.WhenWritingDefault,
        Converters = { new JsonStringEnumConverter() },
    };

    public static AssetIndex Load(string bundleFolder)
    {
        using var file = File.OpenRead(Path.Combine(bundleFolder, FileName));
        return JsonSerializer.Deserialize<AssetIndex>(file, Json) ?? throw new InvalidDataException($"{bundleFolder} has an empty index");
    }

    public void Save(string bundleFolder) => File.WriteAllBytes(Path.Combine(bundleFolder, FileName), JsonSerializer.SerializeToUtf8Bytes(this, Json));
}
