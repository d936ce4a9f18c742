namespace Tarvenor.Proto;

/// Turns type names and bytes into messages, and request bodies into bytes. It has no state: any thread may use it.
public sealed class GameDataFactory
{
    /// The name under which the message travels, or null for an object that is no message.
    public string? GetMessageType(object message) => (message as WireMessage)?.WireName;

    /// Reads into the given message, or a new one when there is none. Answers null for an unknown name.
    public object? Deserialize(string messageType, ReadOnlySpan<byte> data, object? objectToFill = null)
    {
        if (MessageRegistry.TypeOf(messageType) is not { } type) return null;
        if (objectToFill != null && objectToFill.GetType() != type) throw new InvalidCastException($"{objectToFill.GetType()} cannot hold a {messageType}");
        var message = (WireMessage?)objectToFill ?? MessageRegistry.Create(messageType)!;
        message.Read(data);
        return message;
    }

    /// A plain text or 64-bit number travels like a message with this one field.
    public byte[] Serialize(object message)
    {
        if (message is WireMessage known) return known.ToBytes();
        var writer = new WireWriter(new byte[64]);
        if (message is string text) writer.WriteString(1, text);
        else if (message is long number) writer.WriteInt64(1, number);
        else throw new InvalidOperationException($"Type is not expected, and no contract can be inferred: {message.GetType()}");
        return writer.Bytes[writer.Start..];
    }
}
