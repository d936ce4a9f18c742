namespace Tarvenor.Engine;

/// One face among those that a font asks for its letters.
/// <param name="Only">The letters that are taken from it; empty: all that it has.</param>
/// <param name="Scale">Its size beside that of the others.</param>
sealed record FontPart(FontFace Face, string Only, float Scale)
{
    public bool Has(int rune) => (Only.Length == 0 || Only.Contains((char)rune) && rune <= char.MaxValue) && Face.Glyph(rune) != 0;
}
