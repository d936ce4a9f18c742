namespace Tarvenor.Net;

/// Serializes and deserializes messages, so that gateways do not depend on message classes.
public interface IGameDataFactory
{
    /// The type name on the wire, or null if the object is not a message.
    string? GetMessageType(object message);

    /// Returns null for an unknown type name.
    object? Deserialize(string messageType, byte[] data);
    object? Deserialize(string messageType, string data);

    byte[] Serialize(object message);
    string SerializeString(object message);
}
