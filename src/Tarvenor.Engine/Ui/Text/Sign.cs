namespace Tarvenor.Engine;

/// What a font shows for one letter, or for several that belong together. Lengths are parts of the font size.
/// <param name="Rune">The letter; 0 for what has no place in kerning: blanks, and several letters in one.</param>
/// <param name="Parts">Nothing for blanks.</param>
sealed record Sign(FontFace Face, int Rune, GlyphPart[] Parts, float Width, float Scale)
{
    public float KerningBefore(Sign next) =>
        Rune != 0 && next.Rune != 0 && Face == next.Face ? Face.Kerning(Rune, next.Rune) * Scale : 0;
}
