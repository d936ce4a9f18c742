using Tarvenor.Content.Synthesis;

namespace Tarvenor.Content.Sounds;

/// How a short sound is made.
/// <param name="Level">Decibels above the loudness of effects, for what is heard often is quieter.</param>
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
