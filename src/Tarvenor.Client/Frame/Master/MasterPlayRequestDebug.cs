using System.Text.Json.Serialization;

namespace Tarvenor.Frame.Master;

/// Asks to play in a particular world.
public sealed class MasterPlayRequestDebug : MasterPlayRequest
{
    /// Without this order, the serializer would write it before the members of the base class.
    [JsonPropertyOrder(1)] public int worldId;
}
