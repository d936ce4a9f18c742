using System.Buffers.Binary;
using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;

namespace Tarvenor.Proto;

/// <summary>Decodes fields sequentially. Each length is checked against the remaining data before memory is allocated for it,
/// so invalid input can neither cause a read beyond the end nor an allocation larger than the input.</summary>
ref struct WireReader
{
    const int MAX_DEPTH = 100;
    const int MAX_VARINT = 10;

    readonly ReadOnlySpan<byte> _bytes;
    int _position;
    int _end;               // the end of the current message or packed block
    int _fieldStart;
    uint _key;
    int _depth;
    int _endBehindRun = NO_RUN;
    long _appended;

    const int NO_RUN = -1;

    public WireReader(ReadOnlySpan<byte> bytes)
    {
        _bytes = bytes;
        _end = bytes.Length;
    }

    readonly WireType Type => (WireType)(_key & 7);

    /// <summary>Returns false at the end of the message.</summary>
    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    public bool NextField(out int number)
    {
        number = 0;
        if (_position == _end) return false;
        _fieldStart = _position;
        ulong key = ReadVarint();
        if (key is < 8 or > uint.MaxValue) throw new WireException($"There is no field with the key {key}");
        _key = (uint)key;
        number = (int)(_key >> 3);
        return true;
    }

    /// <summary>Advances to the next field if it has this number. The elements of a list are usually adjacent.</summary>
    public bool NextIs(int number)
    {
        int before = _position;
        if (NextField(out int next) && next == number) return true;
        _position = before;
        return false;
    }

    public int ReadInt32() => (int)ReadInteger();
    public long ReadInt64() => (long)ReadInteger();
    public uint ReadUInt32() => (uint)ReadInteger();
    /// <summary>A fixed 32-bit value is unsigned here.</summary>
    public ulong ReadUInt64() => Type == WireType.Fixed32 ? ReadUInt32() : ReadInteger();

    public bool ReadBool() => ReadInteger() switch
    {
        0 => false,
        1 => true,
        var other => throw new WireException($"Unexpected boolean value {other}"),
    };

    public float ReadFloat() => Type == WireType.Fixed64 ? (float)ReadDouble() : BinaryPrimitives.ReadSingleLittleEndian(Take(sizeof(float), WireType.Fixed32));

    public double ReadDouble() => Type == WireType.Fixed32 ? ReadFloat() : BinaryPrimitives.ReadDoubleLittleEndian(Take(sizeof(double), WireType.Fixed64));

    public string ReadString() => TextCache.Get(TakeBlock());

    /// <summary>Appends the value to the previous one if a field occurs several times.</summary>
    public byte[] ReadBytes(byte[]? before)
    {
        var piece = TakeBlock();
        if (before is not { Length: > 0 }) return piece.ToArray();
        // Each piece copies all previous ones, so thousands of them would take hours.
        _appended += before.Length;
        if (_appended > 64L * _bytes.Length + 1_000_000) throw new WireException("A field comes in too many pieces");
        return [.. before, .. piece];
    }

    /// <summary>Begins a list of numbers, which are separate fields or a packed block. Returns false for an empty block.</summary>
    public bool BeginRun(WireType elementType)
    {
        if (Type != WireType.Length) return true;
        int length = ReadLength();
        _endBehindRun = _end;
        _end = _position + length;
        _key = _key & ~7u | (uint)elementType;
        return ContinueRun((int)(_key >> 3));
    }

    public bool ContinueRun(int number)
    {
        if (_endBehindRun == NO_RUN)
        {
            int before = _position;
            if (NextIs(number) && Type != WireType.Length) return true;
            _position = before;             // a packed block is handled separately
            return false;
        }
        if (_position < _end) return true;
        _end = _endBehindRun;
        _endBehindRun = NO_RUN;
        return false;
    }

    /// <summary>Returns the value to pass to `EndMessage`.</summary>
    public int BeginMessage()
    {
        if (++_depth > MAX_DEPTH) throw new WireException("Messages are nested too deeply");
        int outerEnd = _end;
        if (Type == WireType.Length)
        {
            int length = ReadLength();
            _end = _position + length;
            return outerEnd;
        }
        if (Type != WireType.GroupStart) throw Mismatch();
        int start = _position;
        _end = SkipGroup();
        _position = start;
        return ~outerEnd;
    }

    public void EndMessage(int outerEnd)
    {
        _depth--;
        _end = outerEnd < 0 ? ~outerEnd : outerEnd;
        if (outerEnd < 0) ReadVarint();         // the end tag of a group
    }

    /// <summary>Skips the field, and returns its bytes including the key.</summary>
    public ReadOnlySpan<byte> SkipField()
    {
        int start = _fieldStart;
        SkipValue();
        return _bytes[start.._position];
    }

    void SkipValue()
    {
        switch (Type)
        {
            case WireType.Varint: ReadVarint(); break;
            case WireType.Fixed64: Take(sizeof(ulong), WireType.Fixed64); break;
            case WireType.Fixed32: Take(sizeof(uint), WireType.Fixed32); break;
            case WireType.Length: TakeBlock(); break;
            case WireType.GroupStart: SkipGroup(); break;
            default: throw Mismatch();
        }
    }

    /// <summary>Returns the end of the group's contents, before its end tag.</summary>
    int SkipGroup()
    {
        if (++_depth > MAX_DEPTH) throw new WireException("Groups are nested too deeply");
        uint closing = _key & ~7u | (uint)WireType.GroupEnd;
        while (NextField(out _))
        {
            if (_key == closing)
            {
                _depth--;
                return _fieldStart;
            }
            SkipValue();
        }
        throw Cut();
    }

    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    ulong ReadInteger() => Type == WireType.Varint ? ReadVarint() : ReadFixedInteger();

    ulong ReadFixedInteger() => Type switch
    {
        WireType.Fixed32 => (ulong)BinaryPrimitives.ReadInt32LittleEndian(Take(sizeof(int), WireType.Fixed32)),
        _ => BinaryPrimitives.ReadUInt64LittleEndian(Take(sizeof(ulong), WireType.Fixed64)),
    };

    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    ulong ReadVarint()
    {
        if (_position < _end)
        {
            byte first = At(_position);
            if (first < 0x80)
            {
                _position++;
                return first;
            }
        }
        return ReadLongVarint();
    }

    ulong ReadLongVarint()
    {
        if (_position + 1 < _end && At(_position + 1) is var second and < 0x80)             // the most common case
        {
            _position += 2;
            return At(_position - 2) & 0x7Fu | (uint)second << 7;
        }
        ulong value = 0;
        int last = Math.Min(_end, _position + MAX_VARINT);
        for (int at = _position, shift = 0; at < last; at++, shift += 7)
        {
            byte next = At(at);
            value |= (ulong)(next & 0x7F) << shift;
            if (next >= 0x80) continue;
            _position = at + 1;
            return value;
        }
        throw last == _end ? Cut() : new WireException("A number is longer than ten bytes");
    }

    int ReadLength()
    {
        ulong length = ReadVarint();
        return length <= (ulong)(_end - _position) ? (int)length : throw Cut();
    }

    ReadOnlySpan<byte> TakeBlock()
    {
        if (Type != WireType.Length) throw Mismatch();
        int length = ReadLength();
        _position += length;
        return _bytes.Slice(_position - length, length);
    }

    ReadOnlySpan<byte> Take(int length, WireType type)
    {
        if (Type != type) throw Mismatch();
        if (length > _end - _position) throw Cut();
        _position += length;
        return _bytes.Slice(_position - length, length);
    }

    /// <summary>The position must be before the end.</summary>
    readonly byte At(int position) => Unsafe.Add(ref MemoryMarshal.GetReference(_bytes), position);

    readonly WireException Cut() => new($"The message breaks off at byte {_position}");

    readonly WireException Mismatch() => new($"Field {_key >> 3} at byte {_fieldStart} has the wrong wire type {_key & 7}");
}
