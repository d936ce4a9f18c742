using System.Buffers;

namespace Tarvenor.Proto;

/// <summary>Base class for all messages, which encode and decode themselves. Fields are initialised with their defaults, and lists are never null.
/// Not thread-safe for changes, but several threads can read a message.</summary>
public abstract class WireMessage
{
    UnknownFields? _unknown;

    /// <summary>The full type name in the protocol.</summary>
    public abstract string WireName { get; }

    /// <summary>Decodes a message of a known type.</summary>
    public static T Read<T>(ReadOnlySpan<byte> bytes) where T : WireMessage, new()
    {
        var message = new T();
        message.Read(bytes);
        return message;
    }

    /// <summary>Merges the encoded data into the message: values are replaced, lists are extended, and nested messages are merged.
    /// Call <see cref="Reset"/> first to reuse a message.
    /// Throws a <see cref="WireException"/> for invalid data, after which the message may be incomplete.</summary>
    public void Read(ReadOnlySpan<byte> bytes)
    {
        var reader = new WireReader(bytes);
        ReadFields(ref reader);
    }

    /// <summary>Encodes the message into a new array. Use a <see cref="MessageBuffer"/> to avoid the allocation.</summary>
    public byte[] ToBytes()
    {
        var writer = new WireWriter(ArrayPool<byte>.Shared.Rent(1024));
        WriteFields(ref writer);
        byte[] bytes = writer.Bytes[writer.Start..];
        ArrayPool<byte>.Shared.Return(writer.Bytes);
        return bytes;
    }

    /// <summary>Resets all fields to their defaults. Nested messages are only released, because other objects may refer to them.</summary>
    public virtual void Reset() => _unknown = null;

    internal abstract void ReadFields(ref WireReader reader);

    /// <summary>Writes the fields in reverse order, because the writer fills its array from the end.</summary>
    internal abstract void WriteFields(ref WireWriter writer);

    /// <summary>Preserves unknown fields, so that they are not lost when the message is encoded again.</summary>
    private protected void KeepUnknown(ref WireReader reader) => (_unknown ??= new()).Add(reader.SkipField());

    private protected void WriteUnknown(ref WireWriter writer)
    {
        if (_unknown != null) writer.WriteRaw(_unknown.Bytes);
    }

    private protected static int CountOf<T>(List<T>? list) => list == null ? 0 : list.Count;
}
