using System.Buffers;

namespace Tarvenor.Proto;

/// Base of all messages. A message reads and writes itself; its fields start with their defaults, and its lists are never null.
/// One thread at a time may change a message. Several may read it.
public abstract class WireMessage
{
    UnknownFields? _unknown;

    /// The name under which the message travels.
    public abstract string WireName { get; }

    /// Reads a message whose type is known.
    public static T Read<T>(ReadOnlySpan<byte> bytes) where T : WireMessage, new()
    {
        var message = new T();
        message.Read(bytes);
        return message;
    }

    /// Adds what the bytes say to what the message holds: values are replaced, lists grow, and nested messages are filled.
    /// A used message needs a <see cref="Reset"/> before. With a pool, nested messages are taken from there.
    /// Throws a <see cref="WireException"/> and leaves the message half filled when the bytes are wrong.
    public void Read(ReadOnlySpan<byte> bytes, MessagePool? pool = null)
    {
        var reader = new WireReader(bytes, pool);
        if (pool == null) ReadFields(ref reader);
        else lock (pool.Gate) ReadFields(ref reader);
    }

    /// Writes the message into a new array. Who writes often keeps a <see cref="MessageBuffer"/>.
    public byte[] ToBytes()
    {
        var writer = new WireWriter(ArrayPool<byte>.Shared.Rent(1024));
        WriteFields(ref writer);
        byte[] bytes = writer.Bytes[writer.Start..];
        ArrayPool<byte>.Shared.Return(writer.Bytes);
        return bytes;
    }

    /// Gives every field its default again. Nested messages are let go, not reset: others may hold them.
    public virtual void Reset() => _unknown = null;

    internal abstract void ReadFields(ref WireReader reader);

    /// From the last field to the first, as the writer fills its array from the end.
    internal abstract void WriteFields(ref WireWriter writer);

    /// Returns the message to the pool with all that it holds.
    internal abstract void Recycle(MessagePool pool);

    /// Fields that this version does not know stay with the message, so that they are not lost when it is written again.
    private protected void KeepUnknown(ref WireReader reader) => (_unknown ??= new()).Add(reader.SkipField());

    private protected void WriteUnknown(ref WireWriter writer)
    {
        if (_unknown != null) writer.WriteRaw(_unknown.Bytes);
    }

    private protected static int CountOf<T>(List<T>? list) => list == null ? 0 : list.Count;
}
