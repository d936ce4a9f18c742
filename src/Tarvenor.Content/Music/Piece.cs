namespace Tarvenor.Content.Music;

/// <summary>A note: a step of the scale, with its start and duration in beats.</summary>
readonly record struct Note(int Step, float At, float Length);

/// <summary>The composition that all instruments play, which can be looped: sixteen bars with the tune, and eight in which it rests.</summary>
static class Piece
{
    public const float Tempo = 84, BeatsPerBar = 4;
    public const float Beat = 60 / Tempo;

    /// <summary>The lowest step of the chord in each bar.</summary>
    public static readonly int[] Chords = [0, 0, 1, 0, 0, 0, 3, 0, -1, -1, 1, 0, 3, 1, 0, 0, 0, 3, 0, 1, 0, -1, 1, 0];

    /// <summary>Steps and beats, bar by bar. Step 7 is the D above middle C; "-" is a rest.</summary>
    const string Tune = """
        7 1  9 .5  10 .5  11 2
        12 .5  11 .5  10 1  9 2
        10 1  12 1  11 .5  10 .5  8 1
        9 .5  8 .5  7 2  - 1
        11 1.5  12 .5  13 1  12 1
        11 .5  10 .5  11 2  - 1
        10 1  12 1  14 1.5  13 .5
        12 .5  11 .5  9 1  11 2
        13 1  12 .5  11 .5  10 2
        10 .5  11 .5  12 1  13 2
        12 1  10 1  8 1  10 1
        9 1.5  8 .5  7 1  - 1
        14 2  13 .5  12 .5  10 1
        12 1  11 .5  10 .5  8 2
        9 .5  10 .5  11 1  9 .5  8 .5  9 1
        8 .5  7 2  - 1.5
        - 32
        """;

    public static float Seconds => Chords.Length * BeatsPerBar * Beat;

    public static IReadOnlyList<Note> Melody { get; } = Read(Tune);

    static List<Note> Read(string tune)
    {
        var notes = new List<Note>();
        string[] words = tune.Split((char[]?)null, StringSplitOptions.RemoveEmptyEntries);
        float at = 0;
        for (int i = 0; i < words.Length; i += 2)
        {
            float length = float.Parse(words[i + 1], System.Globalization.CultureInfo.InvariantCulture);
            if (words[i] != "-") notes.Add(new(int.Parse(words[i], System.Globalization.CultureInfo.InvariantCulture), at, length));
            at += length;
        }
        if (at != Chords.Length * BeatsPerBar) throw new InvalidDataException($"the tune has {at} beats");
        return notes;
    }
}
