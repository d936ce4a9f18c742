using System.Runtime.InteropServices;

namespace Tarvenor.Engine;

/// <summary>A sound with 16-bit samples, interleaved for stereo. Long sounds stay compressed and are decoded block by block during playback.</summary>
public sealed class SoundClip : EngineObject
{
    readonly ReadOnlyMemory<byte> _data;
    readonly bool _packed;

    public SoundClip(ReadOnlyMemory<byte> samples, int rate, int channels)
        : this(samples, rate, channels, samples.Length / (2 * Math.Max(channels, 1)), packed: false) { }

    internal SoundClip(ReadOnlyMemory<byte> data, int rate, int channels, int frames, bool packed)
    {
        if (rate <= 0 || channels is not (1 or 2)) throw new ArgumentException($"{channels} channels at {rate} Hz");
        _data = data;
        Rate = rate;
        Channels = channels;
        Frames = frames;
        _packed = packed;
    }

    public int Rate { get; }
    public int Channels { get; }
    /// <summary>In seconds.</summary>
    public float Length => (float)Frames / Rate;

    /// <summary>The number of samples per channel.</summary>
    internal int Frames { get; }
    internal int BytesPerSecond => Rate * Channels * sizeof(short);
    internal int Pieces => !_packed ? 1 : (Frames + PackedSound.Frames - 1) / PackedSound.Frames;

    /// <summary>Returns the samples of one block. They are valid until the next call.</summary>
    internal ReadOnlySpan<short> Piece(int i)
    {
        if (!_packed) return MemoryMarshal.Cast<byte, short>(_data.Span)[..(Frames * Channels)];
        int size = PackedSound.Bytes * Channels, frames = Math.Min(PackedSound.Frames, Frames - i * PackedSound.Frames);
        return PackedSound.Unpack(_data.Span.Slice(i * size, size), Channels)[..(frames * Channels)];
    }
}
