/*
 * Implements the reading direction on top of a BinaryReader, ignoring the values passed in.
 * Strings, arrays and lists first read their count, pass it through Checked and only then allocate
 * and read the elements. Values carry no type or name, so the calls must come in the same order as
 * when writing.
 */
using System.Diagnostics.CodeAnalysis;
using System.Text;

namespace Tarvenor.Net.Serialization;

/// <summary>Reads prebuilt data from a seekable stream, which is left open.
/// Counts are checked against the remaining bytes before anything is allocated.</summary>
public sealed class SerializerReader(Stream stream) : SerializerBase
{
    readonly BinaryReader m_reader = new(stream, Encoding.UTF8, leaveOpen: true);

    public override bool IsReading => true;

    public override bool SerializeBoolean(bool value) => m_reader.ReadBoolean();
    public override char SerializeChar(char value) => m_reader.ReadChar();
    public override byte SerializeByte(byte value) => m_reader.ReadByte();
    public override short SerializeShort(short value) => m_reader.ReadInt16();
    public override ushort SerializeUShort(ushort value) => m_reader.ReadUInt16();
    public override int SerializeInt(int value) => m_reader.ReadInt32();
    public override uint SerializeUInt(uint value) => m_reader.ReadUInt32();
    public override long SerializeLong(long value) => m_reader.ReadInt64();
    public override ulong SerializeULong(ulong value) => m_reader.ReadUInt64();
    public override float SerializeFloat(float value) => m_reader.ReadSingle();
    /// <summary>
    /// The prefix is the number of bytes, not of characters, in the variable-length form that
    /// BinaryWriter uses for strings.
    /// </summary>
    public override string SerializeString(string? value) => Encoding.UTF8.GetString(m_reader.ReadBytes(Checked(m_reader.Read7BitEncodedInt(), 1)));

    protected override T[] SerializeArray<T>(T[]? array, int elementSize, Func<T, T> element)
    {
        // The given array is never reused, unlike a list. A count of 0 gives an empty array.
        array = new T[Checked(m_reader.ReadInt32(), elementSize)];
        for (int i = 0; i < array.Length; i++) array[i] = element(default);
        return array;
    }

    protected override void SerializeList<T>([NotNull] ref List<T>? list, int elementSize, Func<T, T> element)
    {
        int count = Checked(m_reader.ReadInt32(), elementSize);
        PrepareList(ref list, count);
        for (int i = 0; i < count; i++) list.Add(element(default));
    }

    int Checked(int count, int elementSize)
    {
        long remaining = m_reader.BaseStream.Length - m_reader.BaseStream.Position;
        // Has to be tested on its own, since a negative product would pass the comparison below.
        if (count < 0) throw new InvalidDataException($"negative count {count}");
        // The cast prevents an overflow: 1,000,000,000 elements of 4 bytes would wrap to
        // −294,967,296 as an int and seem to fit.
        if ((long)count * elementSize > remaining) throw new EndOfStreamException($"{count} elements are declared, but only {remaining} bytes remain");
        return count;
    }
}
