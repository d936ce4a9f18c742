using System.Text.Json;

namespace Tarvenor.Engine;

/// One asset of a bundle: the path that code asks for, the file beside the index that holds it, and settings that depend on its type.
/// Several sprites share one file, their atlas.
public sealed record AssetEntry(string Path, AssetType Type, string? File = null, JsonElement? Settings = null)
{
    public static AssetEntry With<T>(string path, AssetType type, string? file, T settings) =>
        new(path, type, file, JsonSerializer.SerializeToElement(settings, AssetIndex.Json));

    /// The entry's settings as the record that belongs to its type; without any, that record's defaults.
    public T Read<T>() where T : new() => Settings is { } settings ? settings.Deserialize<T>(AssetIndex.Json) ?? new() : new();
}
