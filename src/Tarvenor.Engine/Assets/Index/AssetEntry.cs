using System.Text.Json;

namespace Tarvenor.Engine;

/// <summary>One asset of a bundle: the path by which it is loaded, its file relative to the index, and settings that depend on its type.
/// Several sprites can share one file, an atlas.</summary>
public sealed record AssetEntry(string Path, AssetType Type, string? File = null, JsonElement? Settings = null)
{
    public static AssetEntry With<T>(string path, AssetType type, string? file, T settings) =>
        new(path, type, file, JsonSerializer.SerializeToElement(settings, AssetIndex.Json));

    /// <summary>Reads the settings as the record that belongs to the asset's type. Returns its defaults if there are none.</summary>
    public T Read<T>() where T : new() => Settings is { } settings ? settings.Deserialize<T>(AssetIndex.Json) ?? new() : new();
}
