namespace Tarvenor.Content.Synthesis;

/// <summary>A sound under construction. In a loop, everything after the last sample is added to the beginning, so that the transition is inaudible.</summary>
sealed class Tape(int rate, float seconds, bool stereo, bool goesRound)
{
    public int Rate => rate;
    public bool GoesRound => goesRound;
    public float[] Left { get; } = new float[(int)(seconds * rate)];
    public float[] Right => stereo ? _right : Left;
    public int Channels => stereo ? 2 : 1;
    public int Length => Left.Length;

    readonly float[] _right = new float[stereo ? (int)(seconds * rate) : 0];

    /// <param name="side">The stereo position, from −1 (left) to 1 (right).</param>
    public void Add(float at, float[] sound, float loudness = 1, float side = 0)
    {
        int start = (int)(at * rate);
        float left = stereo ? loudness * MathF.Cos((side + 1) * MathF.PI / 4) : loudness, right = loudness * MathF.Sin((side + 1) * MathF.PI / 4);
        for (int i = 0; i < sound.Length; i++)
        {
            int place = start + i;
            if (place >= Length)
            {
                if (!goesRound) return;
                place %= Length;
            }
            Left[place] += left * sound[i];
            if (stereo) _right[place] += right * sound[i];
        }
    }

    /// <summary>Adds a sound of the same length.</summary>
    public void Add(Tape other)
    {
        for (int i = 0; i < Length; i++) Left[i] += other.Left[i];
        for (int i = 0; i < _right.Length; i++) _right[i] += other._right[i];
    }

    public void Scale(float by)
    {
        for (int i = 0; i < Length; i++) Left[i] *= by;
        for (int i = 0; i < _right.Length; i++) _right[i] *= by;
    }

    /// <summary>Fades the beginning and the end, because an abrupt cut is audible as a click.</summary>
    public void SoftenEnds()
    {
        const float begin = 0.0005f, end = 0.06f;
        for (int i = 0; i < Length; i++)
        {
            float level = MathF.Min(MathF.Min(1, i / (begin * rate)), MathF.Min(1, (Length - 1 - i) / (end * rate)));
            Left[i] *= level;
            if (stereo) _right[i] *= level;
        }
    }

    /// <summary>Returns interleaved samples.</summary>
    public short[] ToSamples()
    {
        short[] samples = new short[Length * Channels];
        for (int i = 0; i < samples.Length; i++)
            samples[i] = (short)MathF.Round(Math.Clamp((i % Channels == 0 ? Left : _right)[i / Channels], -1, 1) * short.MaxValue);
        return samples;
    }
}
