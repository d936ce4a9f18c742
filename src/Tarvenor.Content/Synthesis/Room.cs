namespace Tarvenor.Content.Synthesis;

/// <summary>Adds reverb to a sound.</summary>
static class Room
{
    /// <summary>The delays of the echoes in seconds. None is a multiple of another, so they blend into each other.</summary>
    static readonly float[] s_echoes = [0.0253f, 0.0269f, 0.0290f, 0.0307f, 0.0322f, 0.0338f], s_blur = [0.0051f, 0.0126f, 0.0100f];

    /// <param name="seconds">The duration until the reverb is inaudible.</param>
    public static void AddTo(Tape tape, float loudness, float seconds)
    {
        Echo(tape, tape.Left, loudness, seconds, 1);
        if (tape.Channels == 2) Echo(tape, tape.Right, loudness, seconds, 1.04f);
    }

    static void Echo(Tape tape, float[] dry, float loudness, float seconds, float size)
    {
        float[] wet = new float[dry.Length];
        foreach (float echo in s_echoes) Comb(dry, wet, (int)(echo * size * tape.Rate), MathF.Pow(0.001f, echo * size / seconds), tape.GoesRound);
        foreach (float blur in s_blur) wet = Blur(wet, (int)(blur * size * tape.Rate), tape.GoesRound);
        for (int i = 0; i < dry.Length; i++) dry[i] += loudness / s_echoes.Length * wet[i];
    }

    /// <summary>For a loop, the input is processed twice, so that the reverb of its end is added to its beginning.</summary>
    static void Comb(float[] dry, float[] wet, int late, float keep, bool goesRound)
    {
        float[] ring = new float[late];
        float dull = 0;
        int at = 0;
        for (int pass = goesRound ? 0 : 1; pass < 2; pass++)
            for (int i = 0; i < dry.Length; i++, at = at + 1 == late ? 0 : at + 1)
            {
                if (pass == 1) wet[i] += ring[at];
                dull = ring[at] * 0.75f + dull * 0.25f;
                ring[at] = dry[i] + dull * keep;
            }
    }

    static float[] Blur(float[] sound, int late, bool goesRound)
    {
        float[] ring = new float[late], blurred = new float[sound.Length];
        int at = 0;
        for (int pass = goesRound ? 0 : 1; pass < 2; pass++)
            for (int i = 0; i < sound.Length; i++, at = at + 1 == late ? 0 : at + 1)
            {
                float old = ring[at];
                blurred[i] = old - 0.5f * sound[i];
                ring[at] = sound[i] + 0.5f * old;
            }
        return blurred;
    }
}
