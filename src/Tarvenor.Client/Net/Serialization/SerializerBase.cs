/*
 * Defines the symmetrical interface through which prebuilt data is read and written by the same
 * code. Data classes pass each value through a method here and store the result, which is the
 * value read or the unchanged argument. The scalar methods are left to the subclasses; the array
 * and list overloads hand the matching scalar method to SerializeArray or SerializeList, so a
 * collection uses the same element format as a single value. The element sizes serve the reader's
 * check of declared counts.
 */
using System.Diagnostics.CodeAnalysis;

namespace Tarvenor.Net.Serialization;

/// <summary>One method for each kind of value, the same for both directions: a reader ignores the argument and returns what it read,
/// a writer writes the argument and returns it. Numbers are little-endian; arrays and lists start with a 32-bit count.</summary>
public abstract class SerializerBase
{
    /// <summary>
    /// Both flags are false here, and a subclass overrides the one for its direction. Data that
    /// must act differently when loading can ask them.
    /// </summary>
    public virtual bool IsReading => false;
    public virtual bool IsWriting => false;

    public abstract bool SerializeBoolean(bool value);
    public abstract char SerializeChar(char value);
    public abstract byte SerializeByte(byte value);
    public abstract short SerializeShort(short value);
    public abstract ushort SerializeUShort(ushort value);
    public abstract int SerializeInt(int value);
    public abstract uint SerializeUInt(uint value);
    public abstract long SerializeLong(long value);
    public abstract ulong SerializeULong(ulong value);
    public abstract float SerializeFloat(float value);
    public abstract string SerializeString(string? value);

    /// <summary>
    /// Takes 16 bytes. C# evaluates arguments from left to right, so the order of these calls is
    /// part of the format.
    /// </summary>
    public Color SerializeColor(Color value) => new(SerializeFloat(value.R), SerializeFloat(value.G), SerializeFloat(value.B), SerializeFloat(value.A));

    public bool[] SerializeBoolean(bool[]? array) => SerializeArray(array, sizeof(bool), SerializeBoolean);
    /// <summary>
    /// A char takes one to three bytes in UTF-8, so the smallest size is 1 and not sizeof(char),
    /// which is 2. With 2, three ASCII letters in the last three bytes would be refused, as 6 is
    /// more than 3.
    /// </summary>
    public char[] SerializeChar(char[]? array) => SerializeArray(array, sizeof(byte), SerializeChar);
    public byte[] SerializeByte(byte[]? array) => SerializeArray(array, sizeof(byte), SerializeByte);
    public short[] SerializeShort(short[]? array) => SerializeArray(array, sizeof(short), SerializeShort);
    public ushort[] SerializeUShort(ushort[]? array) => SerializeArray(array, sizeof(ushort), SerializeUShort);
    public int[] SerializeInt(int[]? array) => SerializeArray(array, sizeof(int), SerializeInt);
    public uint[] SerializeUInt(uint[]? array) => SerializeArray(array, sizeof(uint), SerializeUInt);
    public long[] SerializeLong(long[]? array) => SerializeArray(array, sizeof(long), SerializeLong);
    public ulong[] SerializeULong(ulong[]? array) => SerializeArray(array, sizeof(ulong), SerializeULong);
    public float[] SerializeFloat(float[]? array) => SerializeArray(array, sizeof(float), SerializeFloat);

    /// <summary>
    /// Lists are passed by reference, because reading may refill the caller's list or replace it.
    /// The array overloads return their result instead, so the caller has to assign it.
    /// </summary>
    public void SerializeBoolean([NotNull] ref List<bool>? list) => SerializeList(ref list, sizeof(bool), SerializeBoolean);
    public void SerializeChar([NotNull] ref List<char>? list) => SerializeList(ref list, sizeof(byte), SerializeChar);
    public void SerializeByte([NotNull] ref List<byte>? list) => SerializeList(ref list, sizeof(byte), SerializeByte);
    public void SerializeShort([NotNull] ref List<short>? list) => SerializeList(ref list, sizeof(short), SerializeShort);
    public void SerializeUShort([NotNull] ref List<ushort>? list) => SerializeList(ref list, sizeof(ushort), SerializeUShort);
    public void SerializeInt([NotNull] ref List<int>? list) => SerializeList(ref list, sizeof(int), SerializeInt);
    public void SerializeUInt([NotNull] ref List<uint>? list) => SerializeList(ref list, sizeof(uint), SerializeUInt);
    public void SerializeLong([NotNull] ref List<long>? list) => SerializeList(ref list, sizeof(long), SerializeLong);
    public void SerializeULong([NotNull] ref List<ulong>? list) => SerializeList(ref list, sizeof(ulong), SerializeULong);
    public void SerializeFloat([NotNull] ref List<float>? list) => SerializeList(ref list, sizeof(float), SerializeFloat);

    /// <summary>Leaves an empty list with room for `count` elements, reusing the given one if it is large enough.</summary>
    public static void PrepareList<T>([NotNull] ref List<T>? list, int count)
    {
        // A list with capacity 8 is cleared and kept for 5 elements, which changes it for everyone
        // who holds it. For 9 elements a new list takes its place and the old one keeps its
        // contents.
        if (list != null && list.Capacity >= count) list.Clear();
        else list = new(count);
    }

    /// <param name="elementSize">The smallest size of an element in bytes.</param>
    protected abstract T[] SerializeArray<T>(T[]? array, int elementSize, Func<T, T> element) where T : struct;
    /// <summary>
    /// Implementations must leave a list that is not null. A reader calls `element` with a default
    /// value and stores the result; a writer calls it with each value for its effect and drops the
    /// result.
    /// </summary>
    protected abstract void SerializeList<T>([NotNull] ref List<T>? list, int elementSize, Func<T, T> element) where T : struct;
}
