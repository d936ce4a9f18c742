using System.Buffers.Binary;

namespace Tarvenor.Engine;

/// <summary>IMA ADPCM compression, which WAV files support:
/// four bits per sample, with the difference to the previous sample in steps of variable size.</summary>
static class PackedSound
{
    /// <summary>The size of a block. Each block can be decoded independently.</summary>
    public const int Frames = 2041, Bytes = 1024;
    const int HEAD = 4, EIGHT = 8, SIGN = 8;

    /// <summary>The quantisation steps. Each is about 10 % larger than the previous one.</summary>
    static readonly short[] s_steps =
    [
        7, 8, 9, 10, 11, 12, 13, 14, 16, 17, 19, 21, 23, 25, 28, 31, 34, 37, 41, 45, 50, 55, 60, 66, 73,
        80, 88, 97, 107, 118, 130, 143, 157, 173, 190, 209, 230, 253, 279, 307,
        337, 371, 408, 449, 494, 544, 598, 658, 724, 796, 876, 963, 1060, 1166, 1282, 1411, 1552, 1707,
        1878, 2066, 2272, 2499, 2749, 3024, 3327, 3660, 4026, 4428, 4871, 5358,
        5894, 6484, 7132, 7845, 8630, 9493, 10442, 11487, 12635, 13899, 15289, 16818, 18500, 20350, 22385, 24623, 27086, 29794, 32767,
    ];
    static readonly sbyte[] s_moves = [-1, -1, -1, -1, 2, 4, 6, 8];
    static readonly short[] s_unpacked = new short[2 * Frames];

    ref struct Ear
    {
        public int Value, Step;

        public void Take(int bits)
        {
            int size = s_steps[Step], change = size >> 3;
            if ((bits & 4) != 0) change += size;
            if ((bits & 2) != 0) change += size >> 1;
            if ((bits & 1) != 0) change += size >> 2;
            Value = Math.Clamp(Value + ((bits & SIGN) != 0 ? -change : change), short.MinValue, short.MaxValue);
            Step = Math.Clamp(Step + s_moves[bits & 7], 0, s_steps.Length - 1);
        }

        public int Give(int sample)
        {
            int away = Math.Abs(sample - Value), size = s_steps[Step];
            int bits = Math.Min(away * 4 / size, 7) | (sample < Value ? SIGN : 0);
            Take(bits);
            return bits;
        }
    }

    /// <summary>The result is valid until the next call.</summary>
    public static ReadOnlySpan<short> Unpack(ReadOnlySpan<byte> piece, int channels)
    {
        for (int c = 0; c < channels; c++)
        {
            var ear = new Ear { Value = BinaryPrimitives.ReadInt16LittleEndian(piece[(c * HEAD)..]), Step = Math.Min(piece[c * HEAD + 2], s_steps.Length - 1) };
            s_unpacked[c] = (short)ear.Value;
            for (int i = 1; i < Frames; i++)
            {
                int place = PlaceOf(i, c, channels, out int shift);
                ear.Take(piece[place] >> shift & 15);
                s_unpacked[i * channels + c] = (short)ear.Value;
            }
        }
        return s_unpacked.AsSpan(0, Frames * channels);
    }

    /// <param name="samples">Interleaved for stereo. The last block is padded with silence.</param>
    public static byte[] Pack(ReadOnlySpan<short> samples, int channels)
    {
        int frames = samples.Length / channels, pieces = (frames + Frames - 1) / Frames;
        byte[] packed = new byte[pieces * Bytes * channels];
        for (int c = 0; c < channels; c++)
        {
            var ear = new Ear();
            for (int i = 0; i < pieces * Frames; i++)
            {
                var piece = packed.AsSpan(i / Frames * Bytes * channels, Bytes * channels);
                int at = i % Frames, sample = i < frames ? samples[i * channels + c] : 0;
                if (at == 0)
                {
                    ear.Value = sample;
                    BinaryPrimitives.WriteInt16LittleEndian(piece[(c * HEAD)..], (short)sample);
                    piece[c * HEAD + 2] = (byte)ear.Step;
                }
                else piece[PlaceOf(at, c, channels, out int shift)] |= (byte)(ear.Give(sample) << shift);
            }
        }
        return packed;
    }

    /// <summary>After the headers, the channels alternate, with eight samples in four bytes each.</summary>
    static int PlaceOf(int frame, int channel, int channels, out int shift)
    {
        int at = frame - 1;
        shift = (at & 1) * 4;
        return channels * HEAD + (at / EIGHT * channels + channel) * (EIGHT / 2) + at % EIGHT / 2;
    }
}
