using System.Text.Json;
using System.Text.Json.Serialization;

namespace Tarvenor.Server.Core.Storage;

/// Base class for stored records. Members that this version does not know are preserved.
public abstract class Row
{
    /// The id of the player or object that the row belongs to; 0 for the world.
    [JsonIgnore] public long Owner { get; internal set; }
    /// Identifies the row among those of the same owner.
    [JsonIgnore] public string Key { get; internal set; } = "";

    [JsonExtensionData] public Dictionary<string, JsonElement>? Others { get; set; }
}
