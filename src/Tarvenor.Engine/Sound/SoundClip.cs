using System.Buffers.Binary;

namespace Tarvenor.Engine;

/// A sound, whole in memory: 16-bit samples, for stereo left and right in turn.
public sealed class SoundClip : EngineObject
{
    const int HEADER = 8, PCM = 1, BITS = 16;

    public SoundClip(ReadOnlyMemory<byte> samples, int rate, int channels)
    {
        if (rate <= 0 || channels is not (1 or 2)) throw new ArgumentException($"{channels} channels at {rate} Hz");
        (Samples, Rate, Channels) = (samples[..(samples.Length / (2 * channels) * 2 * channels)], rate, channels);
    }

    public int Rate { get; }
    public int Channels { get; }
    /// Seconds.
    public float Length => (float)Samples.Length / BytesPerSecond;

    internal ReadOnlyMemory<byte> Samples { get; }
    internal int BytesPerSecond => Rate * Channels * 2;

    /// Reads a WAV file with plain 16-bit samples.
    public static SoundClip Read(ReadOnlyMemory<byte> file)
    {
        var bytes = file.Span;
        if (bytes.Length < 12 || !bytes.StartsWith("RIFF"u8) || !bytes[8..].StartsWith("WAVE"u8)) throw new InvalidDataException("no WAV file");
        int rate = 0, channels = 0;
        for (int at = 12; at + HEADER <= bytes.Length;)
        {
            uint size = BinaryPrimitives.ReadUInt32LittleEndian(bytes[(at + 4)..]);
            int start = at + HEADER, length = (int)Math.Min(size, (uint)(bytes.Length - start));
            var part = bytes.Slice(start, length);
            if (bytes[at..].StartsWith("fmt "u8) && length >= 16)
            {
                int kind = BinaryPrimitives.ReadUInt16LittleEndian(part), bits = BinaryPrimitives.ReadUInt16LittleEndian(part[14..]);
                if (kind != PCM || bits != BITS) throw new InvalidDataException($"a WAV file of kind {kind} with {bits} bits; plain 16-bit samples are needed");
                (channels, rate) = (BinaryPrimitives.ReadUInt16LittleEndian(part[2..]), BinaryPrimitives.ReadInt32LittleEndian(part[4..]));
            }
            else if (bytes[at..].StartsWith("data"u8) && rate > 0)
            {
                return new(file.Slice(start, length), rate, channels);
            }
            at = start + length + (length & 1);                     // parts begin at even places
        }
        throw new InvalidDataException("a WAV file without samples");
    }
}
