using System.Text.Json;
using System.Text.Json.Serialization;

namespace Tarvenor.Server.Core.Storage;

/// Something that the world remembers. Members that this version does not know stay with the row.
public abstract class Row
{
    /// The player or other thing that it belongs to; 0 for the world.
    [JsonIgnore] public long Owner { get; internal set; }
    /// Tells it from other rows of the same owner.
    [JsonIgnore] public string Key { get; internal set; } = "";

    [JsonExtensionData] public Dictionary<string, JsonElement>? Others { get; set; }
}
