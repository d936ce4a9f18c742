namespace Tarvenor.Proto;

/// <summary>Converts type names and bytes to messages, and request bodies to bytes. Stateless and thread-safe.</summary>
public sealed class GameDataFactory
{
    /// <summary>Returns the message's type name in the protocol, or null for other objects.</summary>
    public string? GetMessageType(object message) => (message as WireMessage)?.WireName;

    /// <summary>Decodes into the given message, or into a new one if it is null. Returns null for an unknown type name.</summary>
    public object? Deserialize(string messageType, ReadOnlySpan<byte> data, object? objectToFill = null)
    {
        if (MessageRegistry.TypeOf(messageType) is not { } type) return null;
        if (objectToFill != null && objectToFill.GetType() != type) throw new InvalidCastException($"{objectToFill.GetType()} cannot hold a {messageType}");
        var message = (WireMessage?)objectToFill ?? MessageRegistry.Create(messageType)!;
        message.Read(data);
        return message;
    }

    /// <summary>A plain string, 64-bit number or declared value of an enum is encoded like a message with this single field.</summary>
    public byte[] Serialize(object message)
    {
        if (message is WireMessage known) return known.ToBytes();
        var writer = new WireWriter(new byte[64]);
        if (message is string text) writer.WriteString(1, text);
        else if (message is long number) writer.WriteInt64(1, number);
        else if (message is Enum value && Enum.IsDefined(value.GetType(), value)) writer.WriteInt64(1, Convert.ToInt64(value));
        else throw new InvalidOperationException($"Type is not expected, and no contract can be inferred: {message.GetType()}");
        return writer.Bytes[writer.Start..];
    }
}
