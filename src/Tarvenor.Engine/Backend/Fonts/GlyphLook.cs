namespace Tarvenor.Engine;

/// <summary>The parameters of a rendered glyph.</summary>
/// <param name="Size">The font size in quarters of a pixel, like all lengths here.</param>
/// <param name="Shift">The horizontal subpixel offset.</param>
/// <param name="Outline">The width of the outline that is filled around the letter.</param>
/// <param name="IsLight">True for light text, which is drawn stronger because it looks thinner than dark text.</param>
readonly record struct GlyphLook(FontFace Face, int Glyph, int Size, int Shift, int Outline, bool IsSlanted, bool IsLight)
{
    const float SLANT = 0.2f;

    /// <summary>A unique key for these parameters.</summary>
    public ulong Key =>
        (ulong)(uint)Glyph | (ulong)Face.Number << 16 | (ulong)Size << 32 | (ulong)Outline << 48
            | (ulong)Shift << 60 | (IsSlanted ? 1ul << 62 : 0) | (IsLight ? 1ul << 63 : 0);

    public float PixelSize => Size / 4f;
    public float PixelOutline => Outline / 4f;

    /// <summary>The rendered area in whole pixels, relative to the pen position. Empty for spaces.</summary>
    public PixelRect Area
    {
        get
        {
            var ink = Face.Ink(Glyph);
            if (ink.Width <= 0 || ink.Height <= 0) return default;
            var (min, max) = (ink.Min * PixelSize, ink.Max * PixelSize);
            if (IsSlanted) (min.X, max.X) = (min.X + min.Y * SLANT, max.X + max.Y * SLANT);
            float right = Shift / 4f;
            int left = (int)MathF.Floor(min.X + right - PixelOutline) - 1, bottom = (int)MathF.Floor(min.Y - PixelOutline) - 1;
            return new(left, bottom, (int)MathF.Ceiling(max.X + right + PixelOutline) + 1 - left, (int)MathF.Ceiling(max.Y + PixelOutline) + 1 - bottom);
        }
    }

    /// <summary>The transformation from the glyph's units to the pixels of its picture.</summary>
    public Matrix3x2 Placement(PixelRect area) =>
        new Matrix3x2(1, 0, IsSlanted ? SLANT : 0, 1, 0, 0) * Matrix3x2.CreateTranslation(Shift / 4f - area.X, -area.Y);
}
