namespace Tarvenor.Proto;

/// <summary>A reusable buffer for encoding messages one after the other.</summary>
public sealed class MessageBuffer
{
    byte[] _bytes = [];

    /// <summary>The result is valid until the next message is written.</summary>
    public ReadOnlyMemory<byte> Write(WireMessage message)
    {
        var writer = new WireWriter(_bytes);
        _bytes = [];                        // if encoding fails, the array may already be back in the shared pool
        message.WriteFields(ref writer);
        _bytes = writer.Bytes;
        return _bytes.AsMemory(writer.Start);
    }
}
