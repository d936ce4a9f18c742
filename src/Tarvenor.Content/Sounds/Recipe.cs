using Tarvenor.Content.Synthesis;

namespace Tarvenor.Content.Sounds;

/// <summary>The definition of a short sound.</summary>
/// <param name="Level">The loudness relative to other effects, in decibels. Frequent sounds are quieter.</param>
sealed record Recipe(float Seconds, float Level, Action<Tape, Instruments> Play)
{
    const int Rate = 44100;
    const float Loudness = -16, Window = 0.1f;

    public Tape Make()
    {
        var tape = new Tape(Rate, Seconds, stereo: false, goesRound: false);
        Play(tape, new Instruments(Rate));
        tape.SoftenEnds();
        Synthesis.Loudness.Set(tape, Loudness + Level, Window);
        return tape;
    }
}
