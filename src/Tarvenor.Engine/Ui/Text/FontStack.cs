using System.Globalization;
using System.Text;

namespace Tarvenor.Engine;

/// <summary>Finds the glyphs of characters in the first face that contains them. Falls back to the first face's box for missing characters.</summary>
sealed class FontStack(IReadOnlyList<FontPart> parts)
{
    /// <summary>Characters below this code (Latin, Greek and Cyrillic) are stored in an array, which is faster than a dictionary.</summary>
    const int NEAR = 0x530;
    /// <summary>The maximum number of accents per letter. More of them would overlap the lines above.</summary>
    const int MOST_ACCENTS = 3;
    /// <summary>The maximum size of the cache, because players can write any number of combinations.</summary>
    const int MOST_JOINED = 2000;

    const int PICTURE_WANTED = 0xFE0F, FIRST_EMOJI = 0x1F000, FIRST_SKIN = 0x1F3FB, LAST_SKIN = 0x1F3FF;

    readonly FontFace _main = parts.First(p => p.Only.Length == 0).Face;
    readonly Sign?[] _near = new Sign?[NEAR];
    readonly Dictionary<int, Sign> _far = [];
    readonly Dictionary<string, Sign> _joined = [];

    public float CapHeight => _main.CapHeight;

    public bool Has(int rune) => IsInvisible(rune) || parts.Any(p => p.Has(rune));

    public Sign Find(int rune)
    {
        if (rune < NEAR) return _near[rune] ??= Make(rune);
        if (_far.TryGetValue(rune, out var sign)) return sign;
        return _far[rune] = Make(rune);
    }

    /// <summary>Returns the glyphs of a grapheme cluster.</summary>
    public Sign Find(ReadOnlySpan<char> letters)
    {
        var joined = _joined.GetAlternateLookup<ReadOnlySpan<char>>();
        if (joined.TryGetValue(letters, out var sign)) return sign;
        if (_joined.Count == MOST_JOINED) _joined.Clear();
        return joined[letters] = Join(letters);
    }

    Sign Make(int rune)
    {
        if (IsInvisible(rune)) return new(parts[0].Face, 0, [], 0, 1);
        var part = PicturesFirst(rune >= FIRST_EMOJI).FirstOrDefault(p => p.Has(rune)) ?? parts.First(p => p.Only.Length == 0);
        int glyph = part.Face.Glyph(rune);
        float width = part.Face.Width(glyph) * part.Scale;
        return Rune.IsWhiteSpace(new(rune)) ? new(part.Face, 0, [], width, part.Scale) : new(part.Face, rune, [new(glyph, Vector2.Zero)], width, part.Scale);
    }

    Sign Join(ReadOnlySpan<char> letters)
    {
        letters = WithoutTooManyAccents(letters);
        foreach (var part in PicturesFirst(letters.Contains((char)PICTURE_WANTED) || char.IsSurrogate(letters[0])))
            if (part.Only.Length == 0 && part.Face.TryShape(letters, out var glyphs, out float width))
                return new(part.Face, 0, glyphs, width * part.Scale, part.Scale);
        return Find(FirstOf(letters));
    }

    IEnumerable<FontPart> PicturesFirst(bool wanted) => wanted ? parts.OrderByDescending(p => p.Face.HasPictures) : parts;

    static bool IsInvisible(int rune) => rune is >= FIRST_SKIN and <= LAST_SKIN or >= 0xFE00 and <= PICTURE_WANTED
        || Rune.GetUnicodeCategory(new(rune)) is UnicodeCategory.Control or UnicodeCategory.Format;

    static int FirstOf(ReadOnlySpan<char> letters)
    {
        Rune.DecodeFromUtf16(letters, out var rune, out _);
        return rune.Value;
    }

    static ReadOnlySpan<char> WithoutTooManyAccents(ReadOnlySpan<char> letters)
    {
        int accents = 0;
        for (int i = 0; i < letters.Length; i++)
            if (char.GetUnicodeCategory(letters[i]) is UnicodeCategory.NonSpacingMark or UnicodeCategory.EnclosingMark && ++accents > MOST_ACCENTS)
                return letters[..i];
        return letters;
    }
}
