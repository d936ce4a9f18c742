/*
 * Turns the chords and the melody of Piece into sounds on one tape. Each public method adds the
 * whole part of one instrument, from the first bar to the last, so a caller builds an arrangement
 * by calling several of them on the same object. They count in beats, and Play converts these to
 * seconds. Drums and Lute share the state of _rng, so their order affects the small variations.
 */
using Tarvenor.Content.Synthesis;
using static Tarvenor.Content.Music.Piece;

namespace Tarvenor.Content.Music;

/// <summary>The arrangement of the composition for each instrument.</summary>
sealed class Players(Tape tape)
{
    readonly Instruments _instruments = new(tape.Rate);
    readonly Rng _rng = new(84);

    /// <summary>Bowed strings in the background.</summary>
    public void Ground(float loudness)
    {
        // The three tones are the steps 0, 2 and 4 above the chord. Each starts half a beat before
        // its bar and lasts 5.2 beats, so neighbouring chords overlap by 1.2 beats. The first one
        // starts at −0.5, which Play moves to the end of the loop.
        for (int bar = 0; bar < Chords.Length; bar++)
            for (int tone = 0; tone < 3; tone++)
                Play(_instruments.Bow(Pitch.Step(Chords[bar] + 2 * tone), (BeatsPerBar + 1.2f) * Beat),
                    bar * BeatsPerBar - 0.5f, loudness * (tone == 0 ? 1 : 0.7f), (tone - 1) * 0.6f);
    }

    /// <summary>A bass line on a low string.</summary>
    public void Bass(float loudness)
    {
        // The chord of a bar can be −1, so the steps go down to −8 here and Pitch.Step has to
        // accept negative ones.
        for (int bar = 0; bar < Chords.Length; bar++)
            foreach (var (beat, tone, strength) in (ReadOnlySpan<(float, int, float)>)[(0, 0, 1), (1.5f, 0, 0.6f), (2, 4, 0.7f), (3, 0, 0.6f)])
                Play(_instruments.Pluck(Pitch.Step(Chords[bar] + tone - 7), 1.3f, 0.8f), bar * BeatsPerBar + beat, loudness * strength, -0.1f);
    }

    /// <summary>Metal bowls with a long reverb: a low one in each bar, and a high one in every second bar.</summary>
    public void Bowls(float loudness)
    {
        for (int bar = 0; bar < Chords.Length; bar++)
        {
            Ring(Chords[bar] - 7, bar * BeatsPerBar, loudness, -0.3f);
            if (bar % 2 == 1) Ring(Chords[bar] + 11, (bar + 0.625f) * BeatsPerBar, loudness * 0.25f, 0.5f);
        }

        void Ring(int step, float beat, float strength, float side) =>
            Play(_instruments.Strike(Pitch.Step(step), 4, (1, 1, 0.9f), (2.71f, 0.35f, 0.6f), (5.15f, 0.12f, 0.3f)), beat, strength, side);
    }

    /// <summary>A frame drum, with low strokes in the middle, high ones at the edge, and a rattle between them.</summary>
    public void Drums(float loudness)
    {
        float[] dum = _instruments.Slide(130, 68, 0.45f, 0.09f, overtone: 0.15f), tek = _instruments.Rush(2600, 1900, 2.2f, 0.09f, 0.02f),
            rattle = _instruments.Rush(7000, 6200, 1.5f, 0.07f, 0.2f);
        for (int bar = 0; bar < Chords.Length; bar++)
        {
            // One character per eighth: "d" is a low stroke, "t" a high one, and a space leaves
            // only the rattle. Every fourth bar has an extra stroke on its last eighth. Both
            // patterns need eight characters to fill a bar of four beats.
            string beats = bar % 4 == 3 ? "dt td tt" : "dt td t ";
            for (int eighth = 0; eighth < beats.Length; eighth++)
            {
                float at = bar * BeatsPerBar + eighth * 0.5f, strength = loudness * _rng.Range(0.85f, 1);
                if (beats[eighth] == 'd') Play(dum, at, strength, 0);
                if (beats[eighth] == 't') Play(tek, at, strength * 0.35f, 0.25f);
                Play(rattle, at + 0.01f, strength * (eighth % 2 == 1 ? 0.12f : 0.05f), -0.45f);
            }
        }
    }

    /// <summary>Long notes begin with a short grace note from above.</summary>
    public void Flute(float loudness)
    {
        foreach (var note in Melody)
        {
            // The grace note is one step higher. The main note then starts 0.13 beats late and is
            // shortened by as much, so that it still ends on time; the factor 1.02 lets it run
            // slightly into the next one.
            if (note.Length >= 1.5f) Play(_instruments.Blow(Pitch.Step(note.Step + 8), 0.11f, 0), note.At, loudness * 0.5f, 0.15f);
            float late = note.Length >= 1.5f ? 0.13f : 0;
            Play(_instruments.Blow(Pitch.Step(note.Step + 7), (note.Length - late) * Beat * 1.02f, 0), note.At + late, loudness, 0.15f);
        }
    }

    /// <summary>Long notes are repeated (tremolo).</summary>
    public void Lute(float loudness)
    {
        // A note of up to one beat is plucked once, since the next position, 1, is already past
        // its end. A longer one is plucked every quarter of a beat: six times for 1.5 beats.
        foreach (var note in Melody)
            for (float at = 0; at < note.Length; at += note.Length > 1 ? 0.25f : 1)
                Play(_instruments.Pluck(Pitch.Step(note.Step), 0.9f, 0.25f), note.At + at + _rng.Range(0, 0.012f),
                    loudness * (at == 0 ? 1 : 0.42f + 0.1f * MathF.Sin(at * 3)), 0.2f);
    }

    /// <summary>Arpeggios with the melody above them.</summary>
    public void Harp(float loudness)
    {
        // Each digit is a number of steps above the chord, with one digit for each eighth of the
        // bar.
        for (int bar = 0; bar < Chords.Length; bar++)
            for (int eighth = 0; eighth < 8; eighth++)
                Play(_instruments.Pluck(Pitch.Step(Chords[bar] + 7 + (int)"02479742"[eighth] - '0'), 1.8f, 0.55f),
                    bar * BeatsPerBar + eighth * 0.5f, loudness * 0.45f, eighth * 0.1f - 0.35f);
        foreach (var note in Melody)
            if (note.Length >= 1) Play(_instruments.Pluck(Pitch.Step(note.Step + 7), 2.2f, 0.45f), note.At, loudness, 0.1f);
    }

    /// <summary>Plays only the main notes of the melody, from a distance.</summary>
    public void Horn(float loudness)
    {
        for (int i = 0; i < Melody.Count; i++)
        {
            var note = Melody[i];
            if (note.Length < 1) continue;
            // Notes under one beat are skipped, so a note before one of them is held for half a
            // beat more. In "11 1.5  12 .5  13 1", step 11 lasts 2 beats and reaches step 13
            // without a gap.
            float until = i + 1 < Melody.Count && Melody[i + 1].Length < 1 ? note.Length + 0.5f : note.Length;
            Play(_instruments.Blow(Pitch.Step(note.Step), until * Beat, 1), note.At, loudness, -0.2f);
            Play(_instruments.Blow(Pitch.Step(note.Step - 7), until * Beat, 1), note.At, loudness * 0.4f, 0.3f);
        }
    }

    /// <summary>
    /// A start before the loop is moved to its end: beat −0.5 becomes 95.5 of 96. This works for at
    /// most one length of the loop.
    /// </summary>
    void Play(float[] sound, float beat, float loudness, float side) =>
        tape.Add((beat < 0 ? beat + Chords.Length * BeatsPerBar : beat) * Beat, sound, loudness, side);
}
