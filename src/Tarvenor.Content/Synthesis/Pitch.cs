namespace Tarvenor.Content.Synthesis;

/// <summary>Frequencies in hertz. All music of the game uses the Phrygian dominant scale on D.</summary>
static class Pitch
{
    public static readonly float D2 = Of(-31), D3 = Of(-19), FSharp3 = Of(-15), A3 = Of(-12), D4 = Of(-7), EFlat4 = Of(-6), FSharp4 = Of(-3), A4 = Of(0),
        C5 = Of(3), D5 = Of(5), FSharp5 = Of(9), A5 = Of(12), D6 = Of(17);

    static readonly int[] s_scale = [0, 1, 4, 5, 7, 8, 10];

    /// <summary>The number of semitones above concert pitch A (440 Hz).</summary>
    public static float Of(int halfTones) => 440 * MathF.Pow(2, halfTones / 12f);

    /// <summary>Returns the frequency of a step in the scale. Step 0 is the D below middle C, and lower steps are negative.</summary>
    public static float Step(int step)
    {
        int octave = (int)MathF.Floor(step / (float)s_scale.Length);
        return Of(-19 + octave * 12 + s_scale[step - octave * s_scale.Length]);
    }
}
