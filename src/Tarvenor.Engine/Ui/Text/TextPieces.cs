/*
 * Turns a source text into a flat array of pieces for line breaking and placement. `Read` comes
 * first: it sets up the base style, takes the markup tags if rich text is on, and passes the
 * stretches between the tags to `ReadPart`, which finds a sign for each piece and computes its
 * width. Pieces refer to styles by index, and the query methods combine both. Spans and references
 * handed out are views of shared buffers, so use them before the next `Read`.
 */
using System.Runtime.InteropServices;
using System.Text;

namespace Tarvenor.Engine;

/// <summary>Splits a text into pieces with a style and a width. Its arrays are reused for the next text.</summary>
sealed class TextPieces
{
    const char ZERO_WIDTH_BLANK = '\u200B';

    readonly List<MarkupTag> _tags = [];
    readonly List<TextStyle> _styles = [];
    readonly Stack<int> _open = new();
    TextPiece[] _pieces = new TextPiece[64];

    public int Count { get; private set; }
    public ReadOnlySpan<TextPiece> All => _pieces.AsSpan(0, Count);
    public ref readonly TextStyle StyleOf(in TextPiece piece) => ref CollectionsMarshal.AsSpan(_styles)[piece.Style];

    /// <summary>Returns the style of the line's first piece. An empty line has the style of the piece before it.</summary>
    public TextStyle StyleOf(in PieceLine line) => Count == 0 ? _styles[0] : _styles[_pieces[Math.Min(line.First, Count - 1)].Style];

    /// <summary>
    /// Starts with `StyleOf`, which also covers an empty line, and skips the loop if the text has a
    /// single style.
    /// </summary>
    public float LargestSize(in PieceLine line)
    {
        float largest = StyleOf(line).Size;
        for (int i = line.First + 1; i < line.End && _styles.Count > 1; i++) largest = Math.Max(largest, _styles[_pieces[i].Style].Size);
        return largest;
    }

    /// <summary>Returns the width of the longest line, considering only explicit line breaks.</summary>
    public float UnbrokenWidth()
    {
        // Blanks at the end of a line count too. Widths 5, 3, line break, 6 give 8.
        float longest = 0, line = 0;
        foreach (ref readonly var piece in All)
        {
            line = piece.EndsLine ? 0 : line + piece.Width;
            longest = Math.Max(longest, line);
        }
        return longest;
    }

    public void Read(ReadOnlySpan<char> text, in TextSettings s, float fontSize)
    {
        Count = 0;
        _styles.Clear();
        _open.Clear();
        _tags.Clear();
        var font = s.Font.OrNone() ?? Font.Default;
        // Style 0 is the base style. It is added even for an empty text, because `StyleOf` falls
        // back on it when there are no pieces.
        _styles.Add(new(font.Plain, fontSize * s.PixelsPerUnit, false, null));
        if (s.RichText) Markup.Read(text, _tags);
        // A piece covers at least one code unit, so the text length is enough room, and `ReadPart`
        // needs no check. 100 units give 128 entries.
        if (_pieces.Length < text.Length) Array.Resize(ref _pieces, (int)BitOperations.RoundUpToPowerOf2((uint)text.Length));

        int at = 0, style = 0;
        foreach (var tag in _tags)
        {
            ReadPart(text, at, tag.Start, style);
            style = tag.Closes ? _open.Pop() : Open(tag, style, font, s.PixelsPerUnit);
            at = tag.End;
        }
        ReadPart(text, at, text.Length, style);
    }

    /// <summary>
    /// Adds a copy of the outer style with one property changed, so nested tags combine. The outer
    /// index goes on the stack, and the closing tag pops it.
    /// </summary>
    int Open(in MarkupTag tag, int outer, Font font, float pixelsPerUnit)
    {
        _open.Push(outer);
        var style = _styles[outer];
        _styles.Add(tag.Kind switch
        {
            MarkupKind.Bold => style with { Stack = font.Bold },
            MarkupKind.Italic => style with { IsSlanted = true },
            MarkupKind.Size => style with { Size = tag.Size * pixelsPerUnit },
            _ => style with { Color = tag.Color },
        });
        return _styles.Count - 1;
    }

    void ReadPart(ReadOnlySpan<char> text, int from, int to, int styleNumber)
    {
        var style = _styles[styleNumber];
        for (int at = from; at < to;)
        {
            ref var piece = ref _pieces[Count++];
            piece.Start = at;
            piece.Style = styleNumber;
            piece.Sign = NextSign(text[at..to], style.Stack, out int length);
            at += length;
            piece.End = at;
            char first = text[piece.Start];
            piece.EndsLine = first == '\n';
            piece.IsBlank = first is ' ' or '\n' or '\r' or '\t' or ZERO_WIDTH_BLANK;
            piece.MayBreakBehind = piece.IsBlank || IsHyphen(first) && IsBetweenLetters(text, piece.Start);
            // Kerning is known once the next sign is, so it is added to the piece before. The
            // first piece of a part is left out, so there is no kerning across a tag.
            piece.Width = piece.Sign.Width * style.Size;
            if (piece.Start > from) _pieces[Count - 2].Width += _pieces[Count - 2].Sign.KerningBefore(piece.Sign) * style.Size;
        }
    }

    static Sign NextSign(ReadOnlySpan<char> text, FontStack fonts, out int length)
    {
        length = 1;
        char c = text[0];
        // The short way for plain letters, without a search for clusters. It also keeps "\r\n" as
        // two pieces, so that '\n' is seen as the end of the line.
        if (!char.IsSurrogate(c) && (text.Length == 1 || MayStandAlone(text[1]))) return fonts.Find(c == '\t' ? ' ' : c);
        length = System.Globalization.StringInfo.GetNextTextElementLength(text);
        Rune.DecodeFromUtf16(text, out var rune, out int units);
        // An emoji of one surrogate pair has length 2 and 2 units, so it is looked up by number.
        // An 'e' with a combining U+0301 has length 2 but 1 unit, so it is looked up as a cluster.
        return length == units ? fonts.Find(rune.Value) : fonts.Find(text[..length]);
    }

    /// <summary>Returns true for Latin, Greek and Cyrillic characters that do not combine with the previous one.</summary>
    static bool MayStandAlone(char next) => next is < '\u0300' or >= '\u0370' and < '\u0483' or > '\u0489' and < '\u0530';

    static bool IsHyphen(char c) => c is '-' or '\u2010' or '\u2013' or '\u2014';

    /// <summary>
    /// Allows a break in "well-known", but not in "-5" or "10-12", as digits are no letters.
    /// </summary>
    static bool IsBetweenLetters(ReadOnlySpan<char> text, int at) =>
        at > 0 && char.IsLetter(text[at - 1]) && at + 1 < text.Length && char.IsLetter(text[at + 1]);
}
