namespace Tarvenor.Content.Synthesis;

/// <summary>Synthesised notes and noises, with samples from −1 to 1. Equal arguments result in equal sounds.</summary>
sealed class Instruments(int rate)
{
    public int Rate => rate;

    /// <summary>A plucked string (Karplus-Strong), for harp and lute.</summary>
    /// <param name="soft">0 for a metal string that is plucked with a nail, 1 for a gut string that is plucked with a finger.</param>
    public float[] Pluck(float pitch, float seconds, float soft = 0.5f)
    {
        double length = rate / (double)pitch - 0.5;                 // compensates for the delay of half a sample by the averaging below
        int whole = (int)length;
        float between = (float)(length - whole);
        float[] string_ = new float[whole + 1];
        var rng = new Rng((int)(pitch * 16));
        float finger = 0.08f + 0.25f * soft;                        // the plucking position; the sound is brighter near the end of the string
        for (int i = 0; i < string_.Length; i++)
        {
            float place = (float)i / string_.Length, bend = place < finger ? place / finger : (1 - place) / (1 - finger);
            string_[i] = bend + 0.25f * (1 - soft) * rng.Range(-1, 1);
        }
        Centre(string_);

        float[] sound = new float[(int)(seconds * rate)];
        var still = Filter.HighPass(rate, pitch / 2);               // removes the constant offset
        float keep = MathF.Pow(0.001f, 1 / (pitch * MathF.Max(seconds, 0.05f) * (1.6f - soft * 0.4f))), last = 0;
        for (int i = 0, at = 0; i < sound.Length; i++)
        {
            int next = at + 1 == string_.Length ? 0 : at + 1;
            float late = string_[next] + (string_[at] - string_[next]) * between;
            sound[i] = (float)still.Next(late);
            string_[at] = keep * (late + last) / 2;
            last = late;
            at = next;
        }
        return Even(sound, release: 0.03f);
    }

    /// <summary>A struck object, from wood to gong: sine tones that decay at different speeds.</summary>
    public float[] Strike(float pitch, float seconds, params ReadOnlySpan<(float Ratio, float Loudness, float Seconds)> tones)
    {
        float[] sound = new float[(int)(seconds * rate)];
        foreach (var (ratio, loudness, halfLife) in tones)
        {
            double turn = Math.Tau * pitch * ratio / rate, fade = Math.Pow(0.5, 1 / (halfLife * rate)), level = loudness;
            if (turn > Math.PI * 0.95) continue;
            for (int i = 0; i < sound.Length; i++, level *= fade) sound[i] += (float)(level * Math.Sin(turn * i));
        }
        return Even(sound, release: 0.01f);
    }

    /// <summary>A sine tone that changes its frequency, for drums, drops and calls.</summary>
    public float[] Slide(float from, float to, float seconds, float halfLife, float attack = 0.002f, float overtone = 0)
    {
        float[] sound = new float[(int)(seconds * rate)];
        double turned = 0;
        for (int i = 0; i < sound.Length; i++)
        {
            float time = (float)i / rate;
            turned += Math.Tau * (to + (from - to) * Math.Exp(-time * 5 / seconds)) / rate;
            double tone = Math.Sin(turned) + overtone * Math.Sin(2 * turned) + overtone * overtone * Math.Sin(3 * turned);
            sound[i] = (float)(tone * MathF.Pow(0.5f, time / halfLife) * MathF.Min(1, time / attack));
        }
        return Even(sound, release: 0.02f);
    }

    /// <summary>Filtered noise with a changing frequency, for wind, sand and rattles.</summary>
    /// <param name="rise">The fraction of the duration until the maximum volume.</param>
    public float[] Rush(float from, float to, float sharpness, float seconds, float rise, int seed = 1)
    {
        float[] sound = new float[(int)(seconds * rate)];
        var rng = new Rng(seed);
        var filter = Filter.BandPass(rate, from, sharpness);
        for (int i = 0; i < sound.Length; i++)
        {
            float t = (float)i / sound.Length;
            if (i % 64 == 0) filter.Become(Filter.BandPass(rate, from * MathF.Pow(to / from, t), sharpness));
            float level = t < rise ? t / rise : (1 - t) / (1 - rise);
            sound[i] = (float)filter.Next(rng.Range(-1, 1)) * level * level;
        }
        return Even(sound, release: 0.005f);
    }

    /// <summary>A wind instrument: overtones that depend on the volume, some noise, and a delayed vibrato.</summary>
    /// <param name="brass">0 for a flute, 1 for a horn.</param>
    public float[] Blow(float pitch, float seconds, float brass)
    {
        float[] sound = new float[(int)(seconds * rate)];
        float attack = 0.07f + 0.03f * brass, release = 0.16f;
        var air = Filter.BandPass(rate, pitch * 2, 2);
        var rng = new Rng((int)pitch);
        double turned = 0;
        int overtones = Math.Min(brass > 0.5f ? 8 : 4, (int)(rate * 0.4f / pitch));
        for (int i = 0; i < sound.Length; i++)
        {
            float time = (float)i / rate, level = MathF.Min(MathF.Min(1, time / attack), MathF.Min(1, (seconds - time) / release));
            float tremble = MathF.Min(1, time * 1.5f) * (1 - 0.6f * brass);
            turned += Math.Tau * pitch * (1 + 0.006 * tremble * Math.Sin(Math.Tau * 5.2 * time) - 0.02 * Math.Exp(-time * 40)) / rate;
            var (overtone, twiceCos) = (Math.Sin(turned), 2 * Math.Cos(turned));
            double tone = 0, loudness = 1, before = 0, weaker = (0.28f + 0.42f * brass) * (0.5f + 0.5f * level);
            for (int k = 1; k <= overtones; k++, loudness *= weaker)
            {
                tone += loudness * overtone;
                (before, overtone) = (overtone, twiceCos * overtone - before);      // the sine of the next multiple of the frequency
            }
            sound[i] = (float)((tone + (1 - brass) * 0.5 * air.Next(rng.Range(-1, 1))) * level * (1 - 0.12 * tremble * Math.Sin(Math.Tau * 5.2 * time)));
        }
        return Even(sound, release: 0.005f);
    }

    /// <summary>Several distant bowed strings with a slow attack and release.</summary>
    public float[] Bow(float pitch, float seconds)
    {
        float[] sound = new float[(int)(seconds * rate)];
        var soft = Filter.LowPass(rate, 700 + pitch);
        for (int i = 0; i < sound.Length; i++)
        {
            float time = (float)i / rate, level = MathF.Min(MathF.Min(1, time / 0.9f), MathF.Min(1, (seconds - time) / 0.9f)), saw = 0;
            for (int player = -1; player <= 1; player++)
            {
                double turns = time * pitch * (1 + player * 0.0028) + 0.31 * player;
                saw += (float)(2 * (turns - Math.Floor(turns)) - 1);
            }
            sound[i] = (float)soft.Next(saw) * level * level * (3 - 2 * level);
        }
        return Even(sound, release: 0.01f);
    }

    /// <summary>Normalises the volume, and fades the ends, because an abrupt start or end is audible as a click.</summary>
    float[] Even(float[] sound, float release)
    {
        float most = 1e-6f;
        foreach (float s in sound) most = MathF.Max(most, MathF.Abs(s));
        int fade = Math.Min(sound.Length, (int)(release * rate) + 1), rise = rate / 1000;
        for (int i = 0; i < sound.Length; i++) sound[i] *= MathF.Min(MathF.Min(1, (float)i / rise), MathF.Min(1, (float)(sound.Length - 1 - i) / fade)) / most;
        return sound;
    }

    static void Centre(float[] samples)
    {
        float mean = samples.Average();
        for (int i = 0; i < samples.Length; i++) samples[i] -= mean;
    }
}
