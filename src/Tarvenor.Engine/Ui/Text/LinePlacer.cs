/*
 * Turns the lines of a LineBreaks into a TextLayout: the lines, the glyphs to draw, and an entry
 * for each source character plus one for the end. Place decides which lines have room and where
 * the first one starts. PlaceLine then shortens a line if necessary and moves a cursor through its
 * pieces, while FillTo closes the gaps between them. The fields hold the state of the current
 * call, so calls on one placer must not overlap. Positions are in pixels from the pivot, with y
 * pointing up.
 */
using System.Runtime.InteropServices;

namespace Tarvenor.Engine;

/// <summary>Positions lines in their box, and omits those that do not fit.</summary>
sealed class LinePlacer(TextPieces pieces)
{
    const int DOTS = 0x2026;

    TextLayout _into = null!;
    TextSettings _settings;
    Vector2 _box;
    float _scale;
    /// <summary>The first character of the source text without an entry in the layout.</summary>
    int _next;

    public void Place(int textLength, LineBreaks breaks, in TextSettings settings, float scale, TextLayout into)
    {
        _into = into;
        _settings = settings;
        _scale = scale;
        _next = 0;
        _box = settings.Extents * settings.PixelsPerUnit;
        into.LineList.Clear();
        into.ClearGlyphs();
        // SetCount does not clear the entries, so each must be written below. The extra one holds
        // the cursor position behind the text.
        CollectionsMarshal.SetCount(into.CharacterList, textLength + 1);

        var lines = CollectionsMarshal.AsSpan(breaks.Lines);
        int withRoom = LinesWithRoom(lines);
        bool isCut = withRoom < lines.Length;
        // This is the source position of the first piece without room; PlaceLine can lower it
        // further. An empty last line has no piece to ask.
        into.VisibleCount = isCut && lines[withRoom].First < pieces.Count ? pieces.All[lines[withRoom].First].Start : textLength;
        if (settings.Overflow != TextOverflow.Show) lines = lines[..withRoom];

        float height = 0;
        foreach (var line in lines) height += HeightOf(line);
        // An unlimited box shrinks to its text, which gives alignment and pivot a finite size.
        // This must follow LinesWithRoom, which needs the unlimited height.
        if (!float.IsFinite(_box.X)) _box.X = breaks.Width * scale;
        if (!float.IsFinite(_box.Y)) _box.Y = height;
        // With a box height of 100, a text height of 60, a pivot of 0.5 and an Above() of 0.5,
        // this is 50 - 20 = 30, so the text reaches from 30 to -30.
        float top = _box.Y * (1 - settings.Pivot.Y) - (_box.Y - height) * settings.Align.Above();
        var end = new Vector2();
        for (int i = 0; i < lines.Length; i++)
        {
            end = PlaceLine(lines[i], top, isCut && i == withRoom - 1);
            top -= HeightOf(lines[i]);
        }
        // Covers omitted lines and markup at the end, and the extra entry.
        FillTo(textLength + 1, end);
    }

    float HeightOf(in PieceLine line) => line.FontSize * _scale * Font.LineHeight * _settings.LineSpacing;

    /// <summary>Returns at least 1, so that a box that is slightly too small does not hide its text.</summary>
    int LinesWithRoom(ReadOnlySpan<PieceLine> lines)
    {
        // LineBreaks.Find adds a line even for an empty text, so there is a first one.
        float height = HeightOf(lines[0]);
        int count = 1;
        while (count < lines.Length && (height += HeightOf(lines[count])) <= _box.Y + LineBreaks.SLACK) count++;
        return count;
    }

    /// <summary>Returns the cursor position after the last character.</summary>
    Vector2 PlaceLine(PieceLine line, float top, bool isLastOfMore)
    {
        var all = pieces.All;
        var style = pieces.StyleOf(line);
        var dots = _settings.Overflow == TextOverflow.Dots ? style.Stack.Find(DOTS) : null;
        float dotsWidth = dots?.Width * style.Size * _scale ?? 0, width = line.Width * _scale;
        bool isTooWide = width > _box.X + LineBreaks.SLACK;
        if (isTooWide || isLastOfMore && dots != null)
        {
            // The dots take their width from the room: in a box of 100 with dots of 12, the pieces
            // may reach 88.
            int without = FirstWithoutRoom(line, _box.X - dotsWidth, out int end, out float endWidth);
            if (without < line.End) _into.VisibleCount = Math.Min(_into.VisibleCount, all[without].Start);
            if (_settings.Overflow != TextOverflow.Show) (line.End, width) = (end, endWidth + dotsWidth);
        }
        else
        {
            // The dots were only needed for their width; a line that fits is drawn without them.
            dots = null;
        }

        float height = HeightOf(line);
        // With a box width of 200, a line width of 120, a Left() of 0.5 and a pivot of 0.5, the
        // line starts at 40 - 100 = -60.
        var cursor = new Vector2((_box.X - width) * _settings.Align.Left() - _box.X * _settings.Pivot.X, top);
        // Centres the capitals: with a height of 24 and capitals of 14, the baseline is 19 below
        // the top, leaving 5 on both sides.
        float baseLine = top - (height + line.FontSize * _scale * style.Stack.CapHeight) / 2;
        _into.LineList.Add(new(line.First < all.Length ? all[line.First].Start : _into.CharacterList.Count - 1, top, height, width));
        var characters = CollectionsMarshal.AsSpan(_into.CharacterList);
        for (int i = line.First; i < line.End; i++)
        {
            ref readonly var piece = ref all[i];
            // A piece writes one entry. Further characters of a cluster are filled here, or at the
            // end of Place, with zero width and the cursor behind it.
            if (_next < piece.Start) FillTo(piece.Start, cursor);
            if (piece.Sign.Parts.Length > 0) Draw(piece.Sign, pieces.StyleOf(piece), new(cursor.X, baseLine));
            float step = piece.Width * _scale;
            characters[_next++] = new(cursor, step);
            cursor.X += step;
        }
        // The dots have no source character, so they get no entry and do not move the returned
        // cursor.
        if (dots != null) Draw(dots, style, new(cursor.X, baseLine));
        return cursor;
    }

    /// <summary>Returns the first piece that does not fit, or the end of the line. Spaces before it are omitted.</summary>
    int FirstWithoutRoom(in PieceLine line, float room, out int end, out float width)
    {
        var all = pieces.All;
        float at = 0;
        (end, width) = (line.First, 0);
        for (int i = line.First; i < line.End; i++)
        {
            // Blanks count only once something visible follows. For widths 10, 5 (blank) and 10 in
            // a room of 20, piece 2 is returned, with an end of 1 and a width of 10.
            at += all[i].Width * _scale;
            if (all[i].IsBlank) continue;
            if (at > room + LineBreaks.SLACK) return i;
            (end, width) = (i + 1, at);
        }
        return line.End;
    }

    void Draw(Sign sign, in TextStyle style, Vector2 pen)
    {
        // The sign's scale applies here but not to the piece widths, because FontStack has already
        // included it in Sign.Width.
        float size = style.Size * _scale * sign.Scale;
        foreach (ref readonly var part in sign.Parts.AsSpan())
        {
            ref var glyph = ref _into.AddGlyph();
            glyph.Face = sign.Face;
            glyph.Glyph = part.Glyph;
            glyph.Pen = pen + part.Offset * size;
            glyph.Size = size;
            glyph.Color = style.Color;
            glyph.IsSlanted = style.IsSlanted;
        }
    }

    /// <summary>Characters without a position of their own, such as markup, get that of the next character.</summary>
    void FillTo(int unit, Vector2 cursor)
    {
        while (_next < unit) _into.CharacterList[_next++] = new(cursor, 0);
    }
}
