namespace Tarvenor.Proto;

/// An array that is kept to write one message after the other into it.
public sealed class MessageBuffer
{
    byte[] _bytes = [];

    /// The answer is valid until the next message is written.
    public ReadOnlyMemory<byte> Write(WireMessage message)
    {
        var writer = new WireWriter(_bytes);
        _bytes = [];                        // when the writing fails, others may have it already
        message.WriteFields(ref writer);
        _bytes = writer.Bytes;
        return _bytes.AsMemory(writer.Start);
    }
}
