/*
 * Holds the table of recipes from which the interface's sounds are synthesised. An entry gives a
 * duration in seconds, a level in decibels and a function that mixes notes and noises onto a tape
 * at given start times. The functions run only when Recipe.Make calls them with a new tape. Make
 * sets the loudness afterwards, so the gains in an entry balance its layers against one another.
 * Tap, Hammer and Anvil add to the tape themselves, while Bell and Gong return samples for the
 * caller to place. Entries with a room effect add it last, when the tape holds all the layers.
 */
using Tarvenor.Content.Synthesis;
using Tarvenor.Services.Sounds;
using static Tarvenor.Content.Synthesis.Pitch;

namespace Tarvenor.Content.Sounds;

/// <summary>The sounds of the interface, which are based on wood, stone, sand and strings.</summary>
static class Recipes
{
    /// <summary>
    /// SoundsCommand looks up each GameSound here and reports a fault for a missing one. A second
    /// entry for the same key would silently replace the first, because the initialiser assigns
    /// through the indexer.
    /// </summary>
    public static readonly IReadOnlyDictionary<GameSound, Recipe> All = new Dictionary<GameSound, Recipe>
    {
        [GameSound.Click] = new(0.12f, -7, static (t, i) => Tap(t, i, 0, 1150, 1)),
        [GameSound.Switch] = new(0.1f, -9, static (t, i) => Tap(t, i, 0, 1750, 1)),
        [GameSound.Refused] = new(0.3f, -7, static (t, i) =>
        {
            t.Add(0, i.Slide(420, 300, 0.12f, 0.03f, overtone: 0.6f));
            // The second tone starts lower and ends at 0.29 s, just inside the recipe's 0.3 s. A
            // longer tone needs a longer recipe.
            t.Add(0.11f, i.Slide(360, 240, 0.18f, 0.03f, overtone: 0.6f));
        }),
        [GameSound.Open] = new(0.4f, -9, static (t, i) =>
        {
            // The noise climbs and is loudest at 65% of 0.24 s, about 0.16 s, so the pluck at 0.08
            // s enters while it still swells. Close does the reverse, with falling noise that
            // peaks early.
            t.Add(0, i.Rush(500, 3200, 1.2f, 0.24f, 0.65f));
            t.Add(0.08f, i.Pluck(D5, 0.3f, 0.8f), 0.35f);
        }),
        [GameSound.Close] = new(0.32f, -10, static (t, i) =>
        {
            t.Add(0, i.Rush(2800, 450, 1.2f, 0.22f, 0.25f));
            t.Add(0.12f, i.Slide(170, 110, 0.16f, 0.03f), 0.4f);
        }),
        [GameSound.Fault] = new(1.1f, -4, static (t, i) =>
        {
            t.Add(0, i.Pluck(EFlat4, 0.7f, 0.6f));
            // The string falls a semitone from E flat to D, and the D an octave lower sounds with
            // it to give the fall weight.
            t.Add(0.16f, i.Pluck(D4, 0.9f, 0.6f));
            t.Add(0.16f, i.Pluck(D3, 0.9f, 0.8f), 0.8f);
            Room.AddTo(t, 0.25f, 0.8f);
        }),
        [GameSound.BuildingBegun] = new(0.95f, -4, static (t, i) =>
        {
            Hammer(t, i, 0, 620, 0.8f);
            Hammer(t, i, 0.26f, 590, 0.7f);
            // The last blow is the loudest and follows sooner than the second did, which keeps the
            // rhythm from sounding mechanical. The differing pitches also give each blow different
            // noise, because Hammer uses the pitch as its seed.
            Hammer(t, i, 0.42f, 660, 1);
            Room.AddTo(t, 0.3f, 0.6f);
        }),
        [GameSound.BuildingFinished] = new(2.2f, -2, static (t, i) =>
        {
            float at = 0;
            foreach (float pitch in (ReadOnlySpan<float>)[D4, FSharp4, A4, D5, FSharp5])
            {
                t.Add(at, i.Pluck(pitch, 1.6f, 0.4f), 0.8f);
                at += 0.075f;
            }
            // After five steps of 0.075 s, the time is 0.375 s, so the bell lands where a sixth
            // note would. Adding or removing a note moves the bell too.
            t.Add(at, Bell(i, D6, 1.4f), 0.3f);
            Hammer(t, i, 0, 300, 0.5f);
            Room.AddTo(t, 0.4f, 1.4f);
        }),
        [GameSound.TearingDown] = new(1.4f, -4, static (t, i) =>
        {
            t.Add(0, i.Rush(420, 130, 0.8f, 1.2f, 0.15f), 1);
            // The remainders scatter the times and pitches without a random generator, so the
            // result is the same on each run. Stone 4 falls at 0.05 + 0.36 + 0.03 = 0.44 s with a
            // pitch of 260 + 268 % 240 = 288 and a loudness of 0.39. The last of the nine still
            // has 0.23; many more stones would take the loudness below zero.
            for (int stone = 0; stone < 9; stone++) Hammer(t, i, 0.05f + stone * 0.09f + stone % 3 * 0.03f, 260 + stone * 67 % 240, 0.55f - stone * 0.04f);
            Room.AddTo(t, 0.3f, 0.8f);
        }),
        [GameSound.SpeedUp] = new(0.9f, -7, static (t, i) =>
        {
            t.Add(0, i.Rush(900, 5200, 1.4f, 0.5f, 0.7f), 0.6f);
            // The square root makes the ticks come faster and faster: 0, 0.19, 0.27, 0.33 and 0.38
            // s, leading to the pluck at 0.42 s. The divisor has to be a float, because an integer
            // division would put all the ticks at 0.
            for (int tick = 0; tick < 5; tick++) Tap(t, i, 0.42f * MathF.Sqrt(tick / 5f), 1100 + tick * 220, 0.5f);
            t.Add(0.42f, i.Pluck(A5, 0.45f, 0.4f), 0.7f);
        }),
        [GameSound.TrainingBegun] = new(1.3f, -5, static (t, i) =>
        {
            t.Add(0, i.Slide(150, 70, 0.2f, 0.05f));
            t.Add(0.16f, i.Slide(150, 70, 0.2f, 0.05f), 0.8f);
            t.Add(0.32f, i.Slide(170, 70, 0.3f, 0.07f));
            // The horn starts together with the third, longer drum beat, so both times have to
            // change together.
            t.Add(0.32f, i.Blow(D4, 0.5f, 1), 0.5f);
            Room.AddTo(t, 0.3f, 0.7f);
        }),
        [GameSound.MarchBegun] = new(1.6f, -5, static (t, i) =>
        {
            // Two drum pitches alternate like a left and a right foot, every 0.24 s.
            for (int step = 0; step < 4; step++) t.Add(step * 0.24f, i.Slide(step % 2 == 0 ? 160 : 130, 65, 0.22f, 0.05f), 0.8f);
            t.Add(0.1f, i.Blow(D4, 0.25f, 1), 0.5f);
            t.Add(0.4f, i.Blow(A4, 0.8f, 1), 0.6f);
            Room.AddTo(t, 0.35f, 0.9f);
        }),
        [GameSound.HealingBegun] = new(1.4f, -7, static (t, i) =>
        {
            t.Add(0, i.Pluck(D4, 0.7f, 0.6f), 0.7f);
            t.Add(0.12f, i.Pluck(A4, 0.7f, 0.6f), 0.7f);
            t.Add(0.24f, Bell(i, D5, 0.9f), 0.6f);
            Room.AddTo(t, 0.3f, 0.8f);
        }),
        [GameSound.FreeFinish] = new(0.9f, -7, static (t, i) =>
        {
            Hammer(t, i, 0, 700, 0.6f);
            t.Add(0.08f, Bell(i, A5, 0.8f), 0.7f);
        }),
        [GameSound.AskForHelp] = new(1, -7, static (t, i) =>
        {
            t.Add(0, i.Blow(D4, 0.18f, 1), 0.7f);
            t.Add(0.18f, i.Blow(A4, 0.45f, 1), 0.7f);
            Room.AddTo(t, 0.3f, 0.7f);
        }),
        [GameSound.NewMail] = new(1.2f, -5, static (t, i) =>
        {
            t.Add(0, i.Rush(1500, 4200, 1.5f, 0.18f, 0.5f), 0.4f);
            t.Add(0.1f, Bell(i, A5, 0.9f), 0.7f);
            t.Add(0.24f, Bell(i, D6, 0.9f), 0.7f);
        }),
        [GameSound.NewReport] = new(1.6f, -5, static (t, i) =>
        {
            t.Add(0, i.Rush(1500, 4200, 1.5f, 0.18f, 0.5f), 0.4f);
            t.Add(0.1f, i.Blow(A4, 0.22f, 1), 0.6f);
            t.Add(0.3f, i.Blow(D5, 0.5f, 1), 0.6f);
            Room.AddTo(t, 0.3f, 0.8f);
        }),
        [GameSound.News] = new(0.7f, -9, static (t, i) =>
        {
            t.Add(0, i.Pluck(A4, 0.6f, 0.7f));
            t.Add(0.09f, i.Pluck(D5, 0.6f, 0.7f));
        }),
        [GameSound.Reward] = new(1.9f, -3, static (t, i) =>
        {
            t.Add(0, i.Pluck(D5, 1, 0.4f), 0.7f);
            t.Add(0.1f, i.Pluck(FSharp5, 1, 0.4f), 0.7f);
            t.Add(0.2f, i.Pluck(A5, 1.2f, 0.4f), 0.7f);
            t.Add(0.3f, Bell(i, D6, 1.4f), 0.5f);
            // The remainder spreads the sparks between 3100 and 4800 Hz in no audible order: spark
            // 1 has 4037 Hz, and spark 2 has 3100 + 1874 % 1700 = 3274 Hz.
            for (int spark = 0; spark < 6; spark++) t.Add(0.35f + spark * 0.07f, i.Strike(3100 + spark * 937 % 1700, 0.3f, (1, 1, 0.05f)), 0.12f);
            Room.AddTo(t, 0.35f, 1.2f);
        }),
        [GameSound.ShipArrived] = new(3.2f, -4, static (t, i) =>
        {
            t.Add(0, i.Rush(500, 900, 0.7f, 1.6f, 0.5f), 0.35f);
            t.Add(0.1f, i.Blow(D3, 0.8f, 1), 0.8f);
            t.Add(0.8f, i.Blow(A3, 1.1f, 1), 0.8f);
            Room.AddTo(t, 0.5f, 1.6f);
        }),
        [GameSound.ShipLeaves] = new(2.6f, -8, static (t, i) =>
        {
            t.Add(0, i.Blow(A3, 0.5f, 1), 0.8f);
            t.Add(0.5f, i.Blow(D3, 0.9f, 1), 0.8f);
            Room.AddTo(t, 0.5f, 1.4f);
        }),
        [GameSound.Alarm] = new(1.7f, 0, static (t, i) =>
        {
            for (int blow = 0; blow < 3; blow++)
            {
                t.Add(blow * 0.42f, i.Blow(A4, 0.34f, 1), 0.7f);
                // E flat against A is a tritone, a harsh interval that suits a warning. Each blow
                // lasts 0.34 s of the 0.42 s step, so a short gap separates the three.
                t.Add(blow * 0.42f, i.Blow(EFlat4, 0.34f, 1), 0.6f);
                t.Add(blow * 0.42f, i.Slide(120, 60, 0.35f, 0.08f), 0.8f);
            }
            Room.AddTo(t, 0.3f, 0.9f);
        }),
        [GameSound.ShieldOn] = new(1.5f, -4, static (t, i) =>
        {
            // The rising tone stands for the shield going up; ShieldOff lets a similar tone fall.
            t.Add(0, i.Slide(150, 600, 0.9f, 0.5f, attack: 0.25f, overtone: 0.4f));
            t.Add(0.35f, Bell(i, D5, 1.1f), 0.8f);
            Room.AddTo(t, 0.4f, 1.2f);
        }),
        [GameSound.Teleport] = new(1.6f, -5, static (t, i) =>
        {
            t.Add(0, i.Rush(400, 4200, 1.4f, 0.6f, 0.7f), 0.6f);
            t.Add(0, i.Slide(220, 880, 0.6f, 0.5f, attack: 0.2f, overtone: 0.3f), 0.6f);
            // The bell starts 0.1 s before the rising noise and tone end, so that no gap is heard
            // between them.
            t.Add(0.5f, Bell(i, A5, 1), 0.7f);
            Room.AddTo(t, 0.4f, 1.2f);
        }),
        [GameSound.ShieldOff] = new(1.2f, -5, static (t, i) =>
        {
            t.Add(0, i.Slide(600, 140, 0.9f, 0.3f, attack: 0.02f, overtone: 0.4f));
            t.Add(0, Bell(i, C5, 0.8f), 0.5f);
            Room.AddTo(t, 0.4f, 1);
        }),
        [GameSound.ShieldHum] = new(3, -13, static (t, i) =>
        {
            // Equal start and end frequencies make Slide hold a steady pitch. The level is the
            // attack ramp times the decay, so with a half-life of 0.35 s both tones peak after
            // about 0.5 s, before either ramp is complete. Slide then normalises them, so the low
            // peak does not make them quiet.
            t.Add(0, i.Slide(D3, D3, 3, 0.35f, attack: 1.2f, overtone: 0.5f));
            t.Add(0, i.Slide(A3, A3, 3, 0.35f, attack: 1.5f, overtone: 0.5f), 0.7f);
        }),
        [GameSound.Reshuffle] = new(1, -6, static (t, i) =>
        {
            t.Add(0, i.Rush(900, 4200, 1.4f, 0.4f, 0.5f), 0.5f);
            // Index supplies the position of each note, which sets its start: 0.1, 0.17, 0.24 and
            // 0.31 s.
            foreach (var (step, note) in new[] { A5, D5, FSharp5, D6 }.Index()) t.Add(0.1f + step * 0.07f, i.Pluck(note, 0.6f, 0.5f), 0.6f);
        }),
        [GameSound.Chime] = new(1.3f, -6, static (t, i) =>
        {
            t.Add(0, Bell(i, A4, 0.9f), 0.7f);
            t.Add(0.16f, Bell(i, D5, 1));
            Room.AddTo(t, 0.35f, 1);
        }),
        [GameSound.LevelUp] = new(2.6f, -3, static (t, i) =>
        {
            t.Add(0, i.Blow(D3, 0.25f, 1), 0.7f);
            t.Add(0.25f, i.Blow(A3, 0.25f, 1), 0.7f);
            // Pitches are frequencies, so doubling one raises it by an octave: this is D4. Attack
            // halves E flat 4 in the same way to get the octave below.
            t.Add(0.5f, i.Blow(D3 * 2, 1.1f, 1), 0.8f);
            t.Add(0.5f, Gong(i, D2, 1.8f), 0.4f);
            foreach (var (step, note) in new[] { D5, FSharp5, A5, D6 }.Index()) t.Add(0.6f + step * 0.1f, Bell(i, note, 1.2f), 0.35f);
            Room.AddTo(t, 0.4f, 1.4f);
        }),
        [GameSound.ReportWon] = new(1.6f, -5, static (t, i) =>
        {
            t.Add(0, i.Blow(D3, 0.2f, 1), 0.7f);
            t.Add(0.2f, i.Blow(A3, 0.9f, 1), 0.8f);
            foreach (var (step, note) in new[] { A4, D5 }.Index()) t.Add(0.25f + step * 0.12f, Bell(i, note, 0.9f), 0.35f);
            Room.AddTo(t, 0.35f, 0.9f);
        }),
        [GameSound.ReportLost] = new(1.6f, -6, static (t, i) =>
        {
            t.Add(0, i.Blow(A3, 0.3f, 1), 0.6f);
            t.Add(0.35f, i.Blow(D3, 0.9f, 1), 0.7f);
            t.Add(0.35f, Gong(i, D2, 1.1f), 0.3f);
            Room.AddTo(t, 0.35f, 0.9f);
        }),
        [GameSound.MailDeleted] = new(0.35f, -9, static (t, i) => t.Add(0, i.Rush(4200, 900, 1.6f, 0.3f, 0.15f))),
        [GameSound.Attack] = new(2.4f, 0, static (t, i) =>
        {
            t.Add(0, Gong(i, D2, 1.6f), 0.7f);
            t.Add(0, i.Blow(D3, 0.45f, 1), 0.9f);
            t.Add(0.5f, i.Blow(D3, 0.25f, 1), 0.9f);
            t.Add(0.8f, i.Blow(EFlat4 / 2, 0.9f, 1));
            Room.AddTo(t, 0.3f, 0.8f);
        }),
        [GameSound.HelpAll] = new(1.2f, -6, static (t, i) =>
        {
            t.Add(0, i.Pluck(A4, 0.6f, 0.4f), 0.6f);
            t.Add(0.12f, i.Pluck(D5, 0.9f, 0.4f), 0.6f);
            t.Add(0.13f, i.Pluck(FSharp5, 0.9f, 0.4f), 0.5f);
        }),
        [GameSound.Goods] = new(0.5f, -8, static (t, i) =>
        {
            // The remainder makes the pitches jump up and down: 2300, 2910, 2520 and 3130 Hz. The
            // loudness falls from 0.9 to 0.45.
            for (int coin = 0; coin < 4; coin++)
                t.Add(coin * 0.055f, i.Strike(2300 + coin * 610 % 1000, 0.22f, (1, 1, 0.03f), (1.51f, 0.7f, 0.025f), (2.43f, 0.4f, 0.012f)),
                    0.9f - coin * 0.15f);
        }),
        [GameSound.Item] = new(0.8f, -8, static (t, i) =>
        {
            t.Add(0, i.Pluck(A4, 0.5f, 0.5f), 0.7f);
            t.Add(0.07f, i.Pluck(D5, 0.5f, 0.5f), 0.8f);
            t.Add(0.14f, i.Pluck(A5, 0.6f, 0.4f), 0.8f);
        }),
        [GameSound.Welcome] = new(4.2f, -3, static (t, i) =>
        {
            t.Add(0, Gong(i, D2, 4), 0.8f);
            t.Add(0.1f, i.Blow(D3, 1.2f, 1), 0.45f);
            t.Add(0.1f, i.Blow(A3, 1.2f, 1), 0.4f);
            t.Add(1.2f, i.Blow(D4, 2.2f, 1), 0.5f);
            t.Add(1.2f, i.Blow(A3, 2.2f, 1), 0.35f);
            // With the D and A above, this F sharp completes a D major chord, which starts at 1.2
            // s as the opening fifth ends.
            t.Add(1.2f, i.Blow(FSharp3, 2.2f, 1), 0.3f);
            float at = 1.2f;
            // The time grows before each note is added, so the first note comes at 1.28 s, just
            // after the chord, and the seventh at 1.76 s.
            foreach (float pitch in (ReadOnlySpan<float>)[D4, FSharp4, A4, D5, FSharp5, A5, D6]) t.Add(at += 0.08f, i.Pluck(pitch, 1.8f, 0.4f), 0.35f);
            Room.AddTo(t, 0.5f, 2);
        }),
        [GameSound.GuardianAwakes] = new(3.4f, -3, static (t, i) =>
        {
            for (int stone = 0; stone < 7; stone++) Hammer(t, i, stone * 0.09f, 240 + stone * 71 % 190, 0.3f);
            t.Add(0.1f, i.Rush(260, 90, 0.8f, 0.9f, 0.3f), 0.6f);
            t.Add(0.7f, i.Slide(72, 128, 1.7f, 0.9f, attack: 0.3f, overtone: 0.8f), 0.9f);
            // The seed differs from the default of the rush above. Equal seeds would filter the
            // same random sequence twice, and the two layers would sound related.
            t.Add(0.7f, i.Rush(340, 760, 2.2f, 1.7f, 0.3f, seed: 5), 0.9f);
            t.Add(0.8f, Gong(i, D2, 2.4f), 0.35f);
            Room.AddTo(t, 0.5f, 1.6f);
        }),
        [GameSound.GuardianStep] = new(0.4f, -13, static (t, i) =>
        {
            t.Add(0, i.Slide(150, 70, 0.3f, 0.05f, overtone: 0.6f));
            t.Add(0.01f, i.Rush(900, 350, 0.8f, 0.14f, 0.1f), 0.8f);
        }),
        [GameSound.GuardianStrikes] = new(0.9f, -8, static (t, i) =>
        {
            t.Add(0, i.Slide(110, 75, 0.45f, 0.25f, attack: 0.06f, overtone: 0.8f), 0.7f);
            t.Add(0, i.Rush(420, 900, 2, 0.35f, 0.5f, seed: 7), 0.6f);
            t.Add(0.28f, i.Slide(140, 50, 0.3f, 0.05f));
            t.Add(0.28f, i.Rush(1500, 400, 0.8f, 0.2f, 0.05f), 0.6f);
            Room.AddTo(t, 0.2f, 0.5f);
        }),
        [GameSound.GuardianBurns] = new(2.2f, -6, static (t, i) =>
        {
            t.Add(0, i.Rush(300, 1500, 0.7f, 1.9f, 0.35f, seed: 3), 0.9f);
            // The index also serves as the seed, so the twelve crackles have different noise. The
            // last one starts at 1.63 s, before the fire ends at 1.9 s.
            for (int spark = 0; spark < 12; spark++) t.Add(0.2f + spark * 0.13f, i.Rush(2600 + spark * 431 % 1900, 1800, 2, 0.03f, 0.1f, spark), 0.5f);
            Room.AddTo(t, 0.4f, 1);
        }),
        [GameSound.ForgingBegun] = new(1.3f, -6, static (t, i) =>
        {
            foreach (var (blow, loudness) in new[] { 1f, 0.5f, 0.9f }.Index()) Anvil(t, i, blow * 0.24f, loudness);
            Room.AddTo(t, 0.3f, 0.7f);
        }),
        [GameSound.GearPutOn] = new(0.7f, -7, static (t, i) =>
        {
            t.Add(0, i.Rush(2400, 900, 1.2f, 0.14f, 0.3f), 0.4f);
            Hammer(t, i, 0.1f, 520, 0.5f);
            Anvil(t, i, 0.12f, 0.4f);
        }),
    };

    /// <summary>A fingertip on hard wood.</summary>
    static void Tap(Tape t, Instruments i, float at, float pitch, float loudness)
    {
        // The half-lives of 4 to 10 ms make this a dull knock rather than a note. The partial
        // below the pitch lasts longest and gives it body: for a pitch of 1150 it lies near 495
        // Hz.
        t.Add(at, i.Strike(pitch, 0.08f, (1, 1, 0.007f), (2.57f, 0.45f, 0.004f), (0.43f, 0.5f, 0.01f)), loudness);
        t.Add(at, i.Rush(3500, 2500, 1, 0.012f, 0.1f), loudness * 0.3f);
    }

    /// <summary>
    /// A short knock with a burst of falling noise. The whole part of the pitch is the seed of the
    /// noise, so blows of different pitch differ in their noise as well, while a repeated pitch
    /// gives the same blow again.
    /// </summary>
    static void Hammer(Tape t, Instruments i, float at, float pitch, float loudness)
    {
        t.Add(at, i.Strike(pitch, 0.2f, (1, 1, 0.02f), (1.87f, 0.7f, 0.014f), (3.31f, 0.4f, 0.008f)), loudness * 0.8f);
        t.Add(at, i.Rush(1800, 700, 0.9f, 0.05f, 0.05f, (int)pitch), loudness * 0.6f);
    }

    /// <summary>
    /// The pitch is fixed, so callers vary only time and loudness. Its main tone has a half-life of
    /// 0.06 s, three times that of Hammer, and therefore rings like metal.
    /// </summary>
    static void Anvil(Tape t, Instruments i, float at, float loudness) =>
        t.Add(at, i.Strike(1180, 0.5f, (1, 1, 0.06f), (2.76f, 0.6f, 0.05f), (5.4f, 0.3f, 0.02f)), loudness);

    /// <summary>
    /// The half-lives are fractions of the duration, so a longer bell also rings longer. The main
    /// tone goes through five half-lives and ends at 1/32 of its start, which leaves little for the
    /// final fade to cut off. Higher partials die sooner, so the sound starts bright and turns
    /// mellow.
    /// </summary>
    static float[] Bell(Instruments i, float pitch, float seconds) =>
        i.Strike(pitch, seconds, (1, 1, seconds / 5), (2.01f, 0.5f, seconds / 8), (2.76f, 0.4f, seconds / 12), (5.4f, 0.3f, seconds / 20),
            (8.93f, 0.15f, seconds / 40));

    /// <summary>
    /// Built like Bell, but its partials lie closer together and the lower ones last almost as long
    /// as the main tone, which gives a darker, rougher sound.
    /// </summary>
    static float[] Gong(Instruments i, float pitch, float seconds) =>
        i.Strike(pitch, seconds, (1, 1, seconds / 5), (1.48f, 0.7f, seconds / 6), (2.09f, 0.6f, seconds / 8),
            (3.41f, 0.35f, seconds / 12), (5.13f, 0.2f, seconds / 20));
}
