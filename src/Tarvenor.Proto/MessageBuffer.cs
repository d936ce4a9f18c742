namespace Tarvenor.Proto;

/// An array that is kept to write one message after the other into it.
public sealed class MessageBuffer(int capacity = 4096)
{
    internal const int LARGE = 1 << 20;

    byte[] _bytes = new byte[capacity];

    public int Capacity => _bytes.Length;

    /// The answer is valid until the next message is written.
    public ReadOnlyMemory<byte> Write(WireMessage message)
    {
        var writer = new WireWriter(_bytes);
        message.WriteFields(ref writer);
        _bytes = writer.Bytes;
        return _bytes.AsMemory(writer.Start);
    }
}
