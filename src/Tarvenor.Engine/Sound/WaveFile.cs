/*
 * Converts between the bytes of a WAV file and sounds. Read walks the chunks and returns at the
 * first data chunk after a valid format, so a frame count only takes effect if it comes before the
 * samples. Write keeps that order. Packed samples stay compressed in the clip, in blocks of the
 * fixed size that PackedSound defines.
 */
using System.Buffers.Binary;
using System.Runtime.InteropServices;

namespace Tarvenor.Engine;

/// <summary>Reads and writes WAV files with 16-bit PCM or 4-bit ADPCM samples.</summary>
public static class WaveFile
{
    const int HEADER = 8, PLAIN = 1, PACKED = 0x11, BITS = 16, PACKED_BITS = 4;

    public static SoundClip Read(ReadOnlyMemory<byte> file)
    {
        var bytes = file.Span;
        if (bytes.Length < 12 || !bytes.StartsWith("RIFF"u8) || !bytes[8..].StartsWith("WAVE"u8)) throw new InvalidDataException("no WAV file");
        int kind = 0, rate = 0, channels = 0, frames = int.MaxValue;
        for (int at = 12; at + HEADER <= bytes.Length;)
        {
            uint size = BinaryPrimitives.ReadUInt32LittleEndian(bytes[(at + 4)..]);
            // A size beyond the end of the file is cut to the bytes that are left, so a truncated
            // file still yields its samples and the cast cannot overflow.
            int start = at + HEADER, length = (int)Math.Min(size, (uint)(bytes.Length - start));
            var part = bytes.Slice(start, length);
            if (bytes[at..].StartsWith("fmt "u8) && length >= 16) (kind, channels, rate) = ReadFormat(part);
            else if (bytes[at..].StartsWith("fact"u8) && length >= 4) frames = BinaryPrimitives.ReadInt32LittleEndian(part);
            else if (bytes[at..].StartsWith("data"u8) && rate > 0)
            {
                // Only whole blocks count for packed data: 5000 bytes in mono hold 4 blocks, so at
                // most 8164 frames.
                int most = kind == PLAIN ? length / (channels * sizeof(short)) : length / (PackedSound.Bytes * channels) * PackedSound.Frames;
                // The clip refers to the file's memory, so the caller must not change it
                // afterwards. The frame count cuts off the padding of the last block: 3000 packed
                // frames fill 2 blocks with 4082, but play as 3000.
                return new(file.Slice(start, length), rate, channels, Math.Clamp(frames, 0, most), kind == PACKED);
            }
            at = start + length + (length & 1);                     // chunks are aligned to even positions
        }
        // Also reached when the samples come before the format or the rate is not positive.
        throw new InvalidDataException("a WAV file without samples");
    }

    /// <param name="samples">Interleaved for stereo.</param>
    /// <param name="packed">Uses ADPCM, which takes a quarter of the size but adds a little noise. For long sounds.</param>
    public static byte[] Write(ReadOnlySpan<short> samples, int rate, int channels, bool packed)
    {
        var data = packed ? PackedSound.Pack(samples, channels) : MemoryMarshal.AsBytes(samples);
        int block = packed ? PackedSound.Bytes * channels : sizeof(short) * channels;
        int perSecond = packed ? (int)((long)rate * block / PackedSound.Frames) : rate * block;
        var file = new MemoryStream();
        using var to = new BinaryWriter(file);
        to.Write("RIFF"u8);
        // Counts what follows this field: 52 bytes plus the samples. Their length is even in both
        // formats, so no padding byte is needed.
        to.Write(4 + HEADER + 20 + HEADER + 4 + HEADER + data.Length);
        to.Write("WAVEfmt "u8);
        to.Write(20);
        to.Write((short)(packed ? PACKED : PLAIN));
        to.Write((short)channels);
        to.Write(rate);
        to.Write(perSecond);
        to.Write((short)block);
        to.Write((short)(packed ? PACKED_BITS : BITS));
        to.Write((short)2);                                         // the size of the additional format data
        to.Write((short)(packed ? PackedSound.Frames : 0));
        to.Write("fact"u8);
        to.Write(4);
        to.Write(samples.Length / channels);
        to.Write("data"u8);
        to.Write(data.Length);
        to.Write(data);
        return file.ToArray();
    }

    static (int Kind, int Channels, int Rate) ReadFormat(ReadOnlySpan<byte> part)
    {
        int kind = BinaryPrimitives.ReadUInt16LittleEndian(part), channels = BinaryPrimitives.ReadUInt16LittleEndian(part[2..]);
        int block = BinaryPrimitives.ReadUInt16LittleEndian(part[12..]), bits = BinaryPrimitives.ReadUInt16LittleEndian(part[14..]);
        // Packed blocks of another size are rejected because PackedSound only decodes its own.
        bool known = kind == PLAIN && bits == BITS || kind == PACKED && bits == PACKED_BITS && block == PackedSound.Bytes * channels;
        if (!known || channels is not (1 or 2)) throw new InvalidDataException($"a WAV file of kind {kind} with {bits} bits and {channels} channels");
        return (kind, channels, BinaryPrimitives.ReadInt32LittleEndian(part[4..]));
    }
}
