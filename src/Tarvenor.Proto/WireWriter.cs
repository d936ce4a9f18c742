using System.Buffers;
using System.Buffers.Binary;
using System.Numerics;
using System.Runtime.CompilerServices;
using System.Text;

namespace Tarvenor.Proto;

/// <summary>Encodes fields into an array from its end. The length of a nested message is thus known when it has to be
/// written, and need not be calculated in advance.
/// If the array is too small, it is replaced by one from the shared pool and returned to the pool.</summary>
ref struct WireWriter(byte[] bytes)
{
    const int MAX_DEPTH = 100;
    const int MAX_VARINT = 10;
    const int MAX_KEY = 5;

    byte[] _bytes = bytes;
    int _start = bytes.Length;
    int _depth;

    /// <summary>The original array or a larger one.</summary>
    public readonly byte[] Bytes => _bytes;

    /// <summary>The start of the encoded data, which extends to the end of the array.</summary>
    public readonly int Start => _start;

    public void WriteInt32(int number, int value) => WriteVarint(number, (ulong)(long)value);      // negative values take ten bytes
    public void WriteInt64(int number, long value) => WriteVarint(number, (ulong)value);
    public void WriteUInt32(int number, uint value) => WriteVarint(number, value);
    public void WriteUInt64(int number, ulong value) => WriteVarint(number, value);
    public void WriteBool(int number, bool value) => WriteVarint(number, value ? 1u : 0u);

    public void WriteFloat(int number, float value)
    {
        Reserve(sizeof(float) + MAX_KEY);
        _start -= sizeof(float);
        BinaryPrimitives.WriteSingleLittleEndian(_bytes.AsSpan(_start), value);
        PutKey(number, WireType.Fixed32);
    }

    public void WriteDouble(int number, double value)
    {
        Reserve(sizeof(double) + MAX_KEY);
        _start -= sizeof(double);
        BinaryPrimitives.WriteDoubleLittleEndian(_bytes.AsSpan(_start), value);
        PutKey(number, WireType.Fixed64);
    }

    public void WriteString(int number, string value)
    {
        ArgumentNullException.ThrowIfNull(value);
        Reserve(value.Length + MAX_VARINT + MAX_KEY);
        int length = value.Length;
        if (Ascii.FromUtf16(value, _bytes.AsSpan(_start - length, length), out _) != OperationStatus.Done)
        {
            length = Encoding.UTF8.GetByteCount(value);
            Reserve(length + MAX_VARINT + MAX_KEY);
            Encoding.UTF8.GetBytes(value, _bytes.AsSpan(_start - length, length));
        }
        _start -= length;
        PutVarint((uint)length);
        PutKey(number, WireType.Length);
    }

    public void WriteBytes(int number, byte[] value)
    {
        ArgumentNullException.ThrowIfNull(value);
        WriteRaw(value);
        WriteLength(number, value.Length);
    }

    public void WriteRaw(ReadOnlySpan<byte> value)
    {
        Reserve(value.Length);
        _start -= value.Length;
        value.CopyTo(_bytes.AsSpan(_start));
    }

    /// <summary>Returns the value to pass to `EndMessage`.</summary>
    public int BeginMessage()
    {
        if (++_depth > MAX_DEPTH) throw new WireException("Possible recursion detected: a message holds itself, or messages are nested too deeply");
        return _bytes.Length - _start;
    }

    public void EndMessage(int end, int number)
    {
        _depth--;
        WriteLength(number, _bytes.Length - _start - end);
    }

    void WriteLength(int number, int length)
    {
        Reserve(MAX_VARINT + MAX_KEY);
        PutVarint((uint)length);
        PutKey(number, WireType.Length);
    }

    void WriteVarint(int number, ulong value)
    {
        Reserve(MAX_VARINT + MAX_KEY);
        PutVarint(value);
        PutKey(number, WireType.Varint);
    }

    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    void PutKey(int number, WireType type) => PutVarint((uint)number << 3 | (uint)type);

    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    void PutVarint(ulong value)
    {
        if (value < 0x80) _bytes[--_start] = (byte)value;
        else PutLongVarint(value);
    }

    void PutLongVarint(ulong value)
    {
        int length = (BitOperations.Log2(value) + 7) / 7;
        int at = _start -= length;
        for (; value >= 0x80; value >>= 7) _bytes[at++] = (byte)(value | 0x80);
        _bytes[at] = (byte)value;
    }

    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    void Reserve(int length)
    {
        if (_start < length) Grow(length);
    }

    void Grow(int length)
    {
        int used = _bytes.Length - _start;
        byte[] larger = ArrayPool<byte>.Shared.Rent(Math.Max(2 * _bytes.Length, used + length));
        _bytes.AsSpan(_start).CopyTo(larger.AsSpan(larger.Length - used));
        ArrayPool<byte>.Shared.Return(_bytes);
        _start = larger.Length - used;
        _bytes = larger;
    }
}
