/*
 * Implements the writing direction on top of a BinaryWriter and returns each value unchanged, so
 * that data classes can assign the result in both directions. Scalars go through the Write helper;
 * arrays and lists write their count and then call the element method for each value. The
 * resulting layout has to match what SerializerReader expects, call for call.
 */
using System.Diagnostics.CodeAnalysis;
using System.Text;

namespace Tarvenor.Net.Serialization;

/// <summary>Writes prebuilt data to a stream, which is left open. The format cannot represent null strings, arrays or lists.</summary>
public sealed class SerializerWriter(Stream stream) : SerializerBase
{
    readonly BinaryWriter m_writer = new(stream, Encoding.UTF8, leaveOpen: true);

    public override bool IsWriting => true;

    /// <summary>
    /// The version is only handed to the data and not written here, so whoever reads the bytes must
    /// know it. BinaryWriter passes its output straight to the stream, so no flush is needed before
    /// ToArray.
    /// </summary>
    public static byte[] ToBytes(ITvSerializable data, ushort version = 1)
    {
        using var bytes = new MemoryStream();
        data.Serialize(new SerializerWriter(bytes), version);
        return bytes.ToArray();
    }

    /// <summary>
    /// The type of the value selects the BinaryWriter overload and with it the number of bytes, so
    /// a changed parameter type changes the format.
    /// </summary>
    public override bool SerializeBoolean(bool value) => Write(value, static (writer, v) => writer.Write(v));
    public override char SerializeChar(char value) => Write(value, static (writer, v) => writer.Write(v));
    public override byte SerializeByte(byte value) => Write(value, static (writer, v) => writer.Write(v));
    public override short SerializeShort(short value) => Write(value, static (writer, v) => writer.Write(v));
    public override ushort SerializeUShort(ushort value) => Write(value, static (writer, v) => writer.Write(v));
    public override int SerializeInt(int value) => Write(value, static (writer, v) => writer.Write(v));
    public override uint SerializeUInt(uint value) => Write(value, static (writer, v) => writer.Write(v));
    public override long SerializeLong(long value) => Write(value, static (writer, v) => writer.Write(v));
    public override ulong SerializeULong(ulong value) => Write(value, static (writer, v) => writer.Write(v));
    public override float SerializeFloat(float value) => Write(value, static (writer, v) => writer.Write(v));
    /// <summary>
    /// Null throws before anything is written, while an empty string is valid. "é" becomes the
    /// length 2 followed by its two UTF-8 bytes.
    /// </summary>
    public override string SerializeString(string? value) =>
        Write(value ?? throw new ArgumentNullException(nameof(value)), static (writer, v) => writer.Write(v));

    protected override T[] SerializeArray<T>(T[]? array, int elementSize, Func<T, T> element)
    {
        ArgumentNullException.ThrowIfNull(array);
        // An int array with two elements takes 12 bytes: 4 for the count and 8 for the values. The
        // element size is not needed for writing.
        m_writer.Write(array.Length);
        foreach (var value in array) element(value);
        return array;
    }

    protected override void SerializeList<T>([NotNull] ref List<T>? list, int elementSize, Func<T, T> element)
    {
        ArgumentNullException.ThrowIfNull(list);
        m_writer.Write(list.Count);
        foreach (var value in list) element(value);
    }

    T Write<T>(T value, Action<BinaryWriter, T> write)
    {
        write(m_writer, value);
        return value;
    }
}
