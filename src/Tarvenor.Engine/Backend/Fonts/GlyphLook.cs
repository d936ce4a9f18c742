namespace Tarvenor.Engine;

/// What a picture of a glyph shows.
/// <param name="Size">In quarters of a pixel, as all lengths here.</param>
/// <param name="Shift">How far it stands right of a whole pixel.</param>
/// <param name="Outline">How much around the letter is filled as well.</param>
/// <param name="IsLight">For light letters, which look thinner than dark ones.</param>
readonly record struct GlyphLook(FontFace Face, int Glyph, int Size, int Shift, int Outline, bool IsSlanted, bool IsLight)
{
    const float SLANT = 0.2f;

    /// Another number for each look.
    public ulong Key =>
        (ulong)(uint)Glyph | (ulong)Face.Number << 16 | (ulong)Size << 32 | (ulong)Outline << 48
            | (ulong)Shift << 60 | (IsSlanted ? 1ul << 62 : 0) | (IsLight ? 1ul << 63 : 0);

    public float PixelSize => Size / 4f;
    public float PixelOutline => Outline / 4f;

    /// Whole pixels around all of its ink, from the pen. Empty for blanks.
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

    /// From units of the glyph to pixels of its picture.
    public Matrix3x2 Placement(PixelRect area) =>
        new Matrix3x2(1, 0, IsSlanted ? SLANT : 0, 1, 0, 0) * Matrix3x2.CreateTranslation(Shift / 4f - area.X, -area.Y);
}
