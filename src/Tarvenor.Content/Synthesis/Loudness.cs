namespace Tarvenor.Content.Synthesis;

/// <summary>Measures the perceived loudness of a sound, in which high frequencies have a higher weight than low ones.</summary>
static class Loudness
{
    /// <summary>Quieter parts are ignored.</summary>
    const float Silence = -70;

    /// <summary>Returns the loudness in decibels relative to full scale. Quiet parts between notes are ignored.</summary>
    /// <param name="window">The length of the measured blocks in seconds: 0.4 for music, and less for short sounds.</param>
    public static float Of(Tape tape, float window = 0.4f)
    {
        int size = Math.Max(1, Math.Min((int)(window * tape.Rate), tape.Length));
        var powers = new List<double>();
        double[] left = Weighted(tape.Left, tape.Rate), right = tape.Channels == 2 ? Weighted(tape.Right, tape.Rate) : left;
        for (int start = 0; start + size <= tape.Length; start += Math.Max(1, size / 4))
        {
            double sum = 0;
            for (int i = start; i < start + size; i++) sum += left[i] * left[i] + right[i] * right[i];
            powers.Add(sum / size);
        }
        double all = MeanAbove(powers, Silence);
        return all <= 0 ? Silence : (float)Decibels(MeanAbove(powers, Decibels(all) - 10));
    }

    public static float Peak(Tape tape) => Math.Max(Largest(tape.Left), Largest(tape.Right));

    /// <summary>Normalises the sound to a loudness, but limits the gain so that its peaks are not clipped.</summary>
    public static void Set(Tape tape, float decibels, float window = 0.4f, float peak = -1.5f) =>
        tape.Scale(MathF.Min(Gain(decibels - Of(tape, window)), Gain(peak) / MathF.Max(Peak(tape), 1e-6f)));

    static float Gain(float decibels) => MathF.Pow(10, decibels / 20);
    static double Decibels(double power) => -0.691 + 10 * Math.Log10(power);

    static double MeanAbove(List<double> powers, double decibels)
    {
        var heard = powers.Where(p => p > 0 && Decibels(p) > decibels).ToList();
        return heard.Count > 0 ? heard.Average() : 0;
    }

    static float Largest(float[] samples)
    {
        float most = 0;
        foreach (float s in samples) most = MathF.Max(most, MathF.Abs(s));
        return most;
    }

    /// <summary>The K-weighting filters of the loudness standard for broadcasting.</summary>
    static double[] Weighted(float[] samples, int rate)
    {
        var head = Filter.HighShelf(rate, 1681.97f, 4, 0.7072f);
        var lows = Filter.HighPass(rate, 38.135f, 0.5003f);
        double[] heard = new double[samples.Length];
        for (int i = 0; i < samples.Length; i++) heard[i] = lows.Next(head.Next(samples[i]));
        return heard;
    }
}
