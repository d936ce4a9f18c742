using System.Reflection;
using System.Text.Json;
using System.Text.Json.Serialization;

namespace Tarvenor.Engine;

/// <summary>Base class for data that is created once and then only read, such as tables and databases. Fields and properties are read from JSON.</summary>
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

    /// <summary>Called after all values have been read.</summary>
    protected virtual void OnAuthored() { }

    /// <summary>Serialises the asset for its file.</summary>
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

/// <param name="Class">The name of the class that is created from the file.</param>
public sealed record DataSettings(string Class)
{
    public DataSettings() : this("") { }
}
