namespace Tarvenor.Net;

/// Turns messages into what travels and back, so that a gateway need not know any class of message.
public interface IGameDataFactory
{
    /// The name under which the message travels, or null for an object that is no message.
    string? GetMessageType(object message);

    /// Answers null for an unknown name.
    object? Deserialize(string messageType, byte[] data);
    object? Deserialize(string messageType, string data);

    byte[] Serialize(object message);
    string SerializeString(object message);
}
