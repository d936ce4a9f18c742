using System.Reflection;
using System.Text.Json;
using System.Text.Json.Serialization;

namespace Tarvenor.Engine;

/// Base of records that are authored once and read by many: tables, mappings, databases. Fields and properties come from JSON.
public abstract class DataAsset : EngineObject
{
    static readonly Dictionary<string, Type> s_classes = [];
    static readonly JsonSerializerOptions s_json = new(JsonSerializerDefaults.Web)
    {
        IncludeFields = true,
        IgnoreReadOnlyProperties = true,
        ReadCommentHandling = JsonCommentHandling.Skip,
        AllowTrailingCommas = true,
        Converters = { new JsonStringEnumConverter() },
    };

    static DataAsset() => Statics.OnReset(s_classes.Clear);

    /// After all values are read.
    protected virtual void OnAuthored() { }

    /// The bytes that reading turns into an equal asset.
    public static byte[] Write(DataAsset asset) => JsonSerializer.SerializeToUtf8Bytes(asset, asset.GetType(), s_json);

    internal static void Register(Assembly assembly)
    {
        foreach (var type in assembly.GetTypes())
            if (type.IsSubclassOf(typeof(DataAsset)) && !type.IsAbstract) s_classes[type.Name] = type;
    }

    internal static DataAsset Read(byte[] json, string className)
    {
        if (!s_classes.TryGetValue(className, out var type)) throw new InvalidDataException($"there is no data class \"{className}\"");
        var asset = (DataAsset?)JsonSerializer.Deserialize(json, type, s_json) ?? throw new InvalidDataException($"an empty {className}");
        asset.OnAuthored();
        return asset;
    }
}

/// <param name="Class">Name of the class that reads the file.</param>
public sealed record DataSettings(string Class)
{
    public DataSettings() : this("") { }
}
