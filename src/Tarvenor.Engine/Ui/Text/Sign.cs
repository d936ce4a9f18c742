namespace Tarvenor.Engine;

/// <summary>The glyphs of a character or grapheme cluster in a font. Lengths are fractions of the font size.</summary>
/// <param name="Rune">The character for kerning; 0 for spaces and clusters, which have none.</param>
/// <param name="Parts">Empty for spaces.</param>
sealed record Sign(FontFace Face, int Rune, GlyphPart[] Parts, float Width, float Scale)
{
    public float KerningBefore(Sign next) =>
        Rune != 0 && next.Rune != 0 && Face == next.Face ? Face.Kerning(Rune, next.Rune) * Scale : 0;
}
