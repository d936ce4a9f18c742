namespace Tarvenor.Engine;

/// <summary>Creates the quads of a text. Each glyph is aligned to the pixels for which it was rendered.</summary>
/// <param name="page">The atlas for the glyphs.</param>
/// <param name="origin">The origin of the layout in window pixels.</param>
readonly ref struct TextMesh(VertexBuilder v, GlyphPage page, Vector2 origin, float pixelsPerUnit)
{
    /// <summary>The maximum size of a rendered glyph in pixels. Larger ones are scaled up.</summary>
    const float LARGEST = 256;

    /// <summary>Adds all glyphs, or their outlines. Returns false if the page is full.</summary>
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

    /// <summary>Returns the whole pixel, and the number of quarter pixels after it. Small glyphs are rendered separately for each quarter, so that their
    /// spacing looks even.</summary>
    static int Snap(float x, int size, out int quarters)
    {
        int step = size < 4 * 24 ? 1 : size < 4 * 48 ? 2 : 4;
        int at = (int)MathF.Floor(x * 4 / step + 0.5f) * step;
        quarters = at & 3;
        return at >> 2;
    }

    static bool IsLight(Color32 c) => 2 * c.R + 5 * c.G + c.B > 4 * 255;
}
