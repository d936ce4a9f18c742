using System.Text.Json.Serialization;

namespace Tarvenor.Frame.Master;

/// <summary>Asks to play in a particular world.</summary>
public sealed class MasterPlayRequestDebug : MasterPlayRequest
{
    /// <summary>Without this order, the serializer would write it before the members of the base class.</summary>
    [JsonPropertyOrder(1)] public int worldId;
}
