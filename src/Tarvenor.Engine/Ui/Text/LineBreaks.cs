namespace Tarvenor.Engine;

/// <summary>Splits text pieces into lines that fit a width.</summary>
sealed class LineBreaks
{
    /// <summary>In pixels. A tolerance for rounding, so that a text is not wrapped in a box of exactly its size.</summary>
    public const float SLACK = 0.1f;

    public List<PieceLine> Lines { get; } = [];
    public float Width { get; private set; }
    public float Height { get; private set; }
    /// <summary>True if a word was longer than a whole line.</summary>
    public bool HasBrokenWord { get; private set; }

    public void Find(TextPieces pieces, float room, float lineHeight)
    {
        Lines.Clear();
        Width = Height = 0;
        HasBrokenWord = false;
        PieceLine line = default;
        do
        {
            line = Next(pieces.All, line.End, room);
            line.FontSize = pieces.LargestSize(line);
            Lines.Add(line);
            Width = Math.Max(Width, line.Width);
            Height += line.FontSize * lineHeight;
        }
        while (line.End < pieces.Count || line.End > line.First && pieces.All[line.End - 1].EndsLine);
    }

    PieceLine Next(ReadOnlySpan<TextPiece> all, int first, float room)
    {
        float width = 0, inked = 0, inkedAtBreak = 0;
        int lastBreak = first;
        for (int i = first; i < all.Length; i++)
        {
            ref readonly var piece = ref all[i];
            width += piece.Width;
            if (piece.EndsLine) return Ended(first, i + 1);
            if (!piece.IsBlank)
            {
                if (width > room + SLACK && i > first) return Wrapped(first, i);
                inked = width;
            }
            if (piece.MayBreakBehind) (lastBreak, inkedAtBreak) = (i + 1, inked);
        }
        return Ended(first, all.Length);

        // Trailing spaces of a paragraph count for the width, but do not cause a line break.
        PieceLine Ended(int from, int end) => new() { First = from, End = end, Width = Math.Max(inked, Math.Min(width, room)) };

        PieceLine Wrapped(int from, int at)
        {
            if (lastBreak > from) return new() { First = from, End = lastBreak, Width = inkedAtBreak };
            HasBrokenWord = true;
            return new() { First = from, End = at, Width = inked };
        }
    }
}
