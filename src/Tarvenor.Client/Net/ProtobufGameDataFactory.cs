using System.Text;
using Tarvenor.Proto;

namespace Tarvenor.Net;

/// Reads and writes messages of the game server. Answers are read into used messages where there are some.
public sealed class ProtobufGameDataFactory(ResponseObjectPoolManager objectPoolManager) : IGameDataFactory
{
    readonly GameDataFactory m_gameDataFactory = new();

    public string? GetMessageType(object message) => m_gameDataFactory.GetMessageType(message);

    public object? Deserialize(string messageType, byte[] data) =>
        m_gameDataFactory.Deserialize(messageType, data, objectPoolManager.GetObject(messageType));

    /// The game server sends bytes only.
    public object? Deserialize(string messageType, string data) => throw new NotSupportedException("Messages of the game server are no texts");

    public byte[] Serialize(object message) => m_gameDataFactory.Serialize(message);

    /// One character for each byte.
    public string SerializeString(object message) => Encoding.Latin1.GetString(Serialize(message));
}
