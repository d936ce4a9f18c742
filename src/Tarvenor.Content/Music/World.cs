/*
 * Synthesises three ambient loops, each by scattering many short sounds over a stereo tape of
 * fixed length. Starts, pitches, levels and sides come from an Rng that is created with a constant
 * for each loop, so an added or removed draw changes everything drawn after it. River and Battle
 * end with reverb, which has to come after all sounds are on the tape; Fire has none.
 */
using Tarvenor.Content.Synthesis;

namespace Tarvenor.Content.Music;

/// <summary>The ambient sounds. Their repetitions are irregular enough not to be noticed.</summary>
static class World
{
    public static Tape River(int rate)
    {
        const float seconds = 23;
        var tape = new Tape(rate, seconds, stereo: true, goesRound: true);
        var (instruments, rng) = (new Instruments(rate), new Rng(3));
        for (float at = 0; at < seconds; at += rng.Range(1.1f, 2.1f))
            tape.Add(at, instruments.Rush(rng.Range(350, 600f), rng.Range(700, 1100f), 0.6f, rng.Range(2.5f, 4), rng.Range(0.35f, 0.6f), (int)(at * 100)),
                rng.Range(0.4f, 0.8f), rng.Range(-0.8f, 0.8f));
        for (int bird = 0; bird < 7; bird++)
        {
            // Drawn once per bird, so that all its calls share one pitch, side and loudness. Only
            // the pauses between them vary.
            float at = rng.Range(0, seconds), pitch = rng.Range(2300, 3600f), side = rng.Range(-0.9f, 0.9f), loudness = rng.Range(0.05f, 0.11f);
            for (int call = rng.Range(2, 5); call > 0; call--, at += rng.Range(0.12f, 0.2f))
                tape.Add(at, instruments.Slide(pitch * 1.25f, pitch, 0.1f, 0.05f, attack: 0.02f), loudness, side);
        }
        Room.AddTo(tape, 0.3f, 1.5f);
        return tape;
    }

    public static Tape Fire(int rate)
    {
        const float seconds = 11;
        var tape = new Tape(rate, seconds, stereo: true, goesRound: true);
        var (instruments, rng) = (new Instruments(rate), new Rng(5));
        for (float at = 0; at < seconds; at += 0.45f)
            tape.Add(at, instruments.Rush(rng.Range(90, 200f), rng.Range(120, 260f), 0.6f, 1.6f, 0.5f, (int)(at * 100)),
                rng.Range(0.6f, 1), rng.Range(-0.5f, 0.5f));
        // On average ten cracks per second. Multiplying two random numbers makes most of them
        // quiet and only a few loud.
        for (int crack = 0; crack < 110; crack++)
            tape.Add(rng.Range(0, seconds), instruments.Rush(rng.Range(1200, 4200f), 900, 1.5f, rng.Range(0.008f, 0.03f), 0.05f, crack),
                rng.Range(0.1f, 0.6f) * rng.Next(), rng.Range(-0.9f, 0.9f));
        return tape;
    }

    /// <summary>The sounds of blades and shields, several per second.</summary>
    public static Tape Battle(int rate)
    {
        const float seconds = 9;
        var tape = new Tape(rate, seconds, stereo: true, goesRound: true);
        var (instruments, rng) = (new Instruments(rate), new Rng(9));
        for (float at = 0; at < seconds; at += rng.Range(0.14f, 0.5f))
        {
            // The rush and the strike that follows 0.05 seconds later share this side, so that
            // they are heard as one blow.
            float side = rng.Range(-0.7f, 0.7f), pitch = rng.Range(900, 2100f);
            // About six blows in ten are blades. The others, the shields, use a sixth of the
            // pitch, which is 150 to 350 instead of 900 to 2100.
            bool isBlade = rng.Next() < 0.6f;
            tape.Add(at, instruments.Rush(rng.Range(900, 2600f), 600, 1.2f, 0.09f, 0.3f, (int)(at * 100)), rng.Range(0.2f, 0.4f), side);
            if (isBlade)
                tape.Add(at + 0.05f, instruments.Strike(pitch, 0.5f, (1, 1, 0.09f), (1.63f, 0.7f, 0.07f), (2.81f, 0.5f, 0.05f)), rng.Range(0.3f, 0.7f), side);
            else tape.Add(at + 0.05f, instruments.Strike(pitch / 6, 0.2f, (1, 1, 0.03f), (1.87f, 0.6f, 0.02f)), rng.Range(0.6f, 1), side);
        }
        Room.AddTo(tape, 0.25f, 0.8f);
        return tape;
    }
}
