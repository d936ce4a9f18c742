using System.Text.Json;
using System.Text.Json.Serialization;

namespace Tarvenor.Server.Core.Storage;

/// <summary>Base class for stored records. Members that this version does not know are preserved.</summary>
public abstract class Row
{
    /// <summary>The id of the player or object that the row belongs to; 0 for the world.</summary>
    [JsonIgnore] public long Owner { get; internal set; }
    /// <summary>Identifies the row among those of the same owner.</summary>
    [JsonIgnore] public string Key { get; internal set; } = "";

    [JsonExtensionData] public Dictionary<string, JsonElement>? Others { get; set; }
}
