namespace Tarvenor.Engine;

/// Makes quads of a laid out text. Each glyph is drawn on the very pixels that its picture was painted for.
/// <param name="page">Takes the pictures.</param>
/// <param name="origin">Where the places of the layout count from, in pixels of the window.</param>
readonly ref struct TextMesh(VertexBuilder v, GlyphPage page, Vector2 origin, float pixelsPerUnit)
{
    /// Of a painted glyph. Larger ones are enlarged.
    const float LARGEST = 256;

    /// Draws all letters, or lines around them. False if the page is full.
    public bool TryAdd(TextLayout layout, Color32 color, float outline = 0)
    {
        foreach (ref readonly var glyph in layout.Glyphs)
        {
            bool isPicture = glyph.Face.HasPictures;
            if (isPicture && outline > 0) continue;
            var tint = isPicture
                ? Color32.White with { A = color.A }
                : outline == 0 && glyph.Color is { } own ? own with { A = (byte)(own.A * color.A / 255) } : color;
            if (!TryAdd(glyph, tint, outline)) return false;
        }
        return true;
    }

    bool TryAdd(in PlacedGlyph glyph, Color32 color, float outline)
    {
        float grown = Math.Max(1, glyph.Size / LARGEST);
        int size = Quarters(glyph.Size / grown);
        var pen = origin + glyph.Pen;
        int left = Snap(pen.X, size, out int shift);
        if (!page.TryPlace(new(glyph.Face, glyph.Glyph, size, shift, Quarters(outline / grown), glyph.IsSlanted, IsLight(color)), out var place)) return false;
        if (place.Area.Width == 0) return true;
        var min = (new Vector2(left, MathF.Round(pen.Y)) + new Vector2(place.Area.X, place.Area.Y) * grown - origin) / pixelsPerUnit;
        var extent = new Vector2(place.Area.Width, place.Area.Height);
        var uv = new Vector2(place.OnPage.X, place.OnPage.Y) / GlyphPage.SIDE;
        v.AddQuad(min, min + extent * grown / pixelsPerUnit, uv, uv + extent / GlyphPage.SIDE, color);
        return true;
    }

    static int Quarters(float pixels) => (int)(pixels * 4 + 0.5f);

    /// The whole pixel, and how many quarters lie behind it. Small letters are painted for each quarter, so that their distances look even.
    static int Snap(float x, int size, out int quarters)
    {
        int step = size < 4 * 24 ? 1 : size < 4 * 48 ? 2 : 4;
        int at = (int)MathF.Floor(x * 4 / step + 0.5f) * step;
        quarters = at & 3;
        return at >> 2;
    }

    static bool IsLight(Color32 c) => 2 * c.R + 5 * c.G + c.B > 4 * 255;
}
