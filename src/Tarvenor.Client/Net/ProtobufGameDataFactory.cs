using System.Text;
using Tarvenor.Proto;

namespace Tarvenor.Net;

/// <summary>Serializes and deserializes the game server's messages. Deserialization reuses pooled objects.</summary>
public sealed class ProtobufGameDataFactory(ResponseObjectPoolManager objectPoolManager) : IGameDataFactory
{
    readonly GameDataFactory m_gameDataFactory = new();

    public string? GetMessageType(object message) => m_gameDataFactory.GetMessageType(message);

    public object? Deserialize(string messageType, byte[] data) =>
        m_gameDataFactory.Deserialize(messageType, data, objectPoolManager.GetObject(messageType));

    /// <summary>Not supported: the game server's messages are binary.</summary>
    public object? Deserialize(string messageType, string data) => throw new NotSupportedException("Messages of the game server are no texts");

    public byte[] Serialize(object message) => m_gameDataFactory.Serialize(message);

    /// <summary>Each byte becomes one character (Latin-1).</summary>
    public string SerializeString(object message) => Encoding.Latin1.GetString(Serialize(message));
}
