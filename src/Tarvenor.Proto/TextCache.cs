using System.Numerics;
using System.Runtime.InteropServices;
using System.Text;

namespace Tarvenor.Proto;

/// <summary>Caches recently decoded short strings. Nine of ten strings in the start-up data are repetitions of a few thousand names.
/// Threads share it without a lock. In the worst case, one overwrites an entry of another.</summary>
static class TextCache
{
    const int LONGEST = 48;
    const int SIZE_BITS = 14;

    static readonly string?[] s_texts = new string?[1 << SIZE_BITS];

    public static string Get(ReadOnlySpan<byte> bytes)
    {
        if (bytes.Length == 0) return "";
        if (bytes.Length > LONGEST) return Encoding.UTF8.GetString(bytes);
        ref string? known = ref s_texts[Hash(bytes) >> 32 - SIZE_BITS];
        string? text = known;
        if (text != null && text.Length == bytes.Length && Ascii.Equals(bytes, text)) return text;
        return known = Encoding.UTF8.GetString(bytes);
    }

    /// <summary>Uses only the length, the beginning and the end, where names usually differ.</summary>
    static uint Hash(ReadOnlySpan<byte> bytes)
    {
        ulong head, tail;
        if (bytes.Length >= sizeof(ulong))
        {
            head = MemoryMarshal.Read<ulong>(bytes);
            tail = MemoryMarshal.Read<ulong>(bytes[^sizeof(ulong)..]);
        }
        else
        {
            head = tail = 0;
            foreach (byte one in bytes) head = head << 8 | one;
        }
        ulong mixed = (head ^ BitOperations.RotateLeft(tail, 23) ^ (uint)bytes.Length) * 0x9E3779B97F4A7C15;
        return (uint)(mixed >> 32);
    }
}
