namespace Tarvenor.Net;

/// <summary>Serializes and deserializes messages, so that gateways do not depend on message classes.</summary>
public interface IGameDataFactory
{
    /// <summary>The type name on the wire, or null if the object is not a message.</summary>
    string? GetMessageType(object message);

    /// <summary>Returns null for an unknown type name.</summary>
    object? Deserialize(string messageType, byte[] data);
    object? Deserialize(string messageType, string data);

    byte[] Serialize(object message);
    string SerializeString(object message);
}
