namespace Tarvenor.Engine;

/// <summary>One of the faces in which a font looks for glyphs.</summary>
/// <param name="Only">The characters that may be taken from it; empty for all.</param>
/// <param name="Scale">Its size relative to the other faces.</param>
sealed record FontPart(FontFace Face, string Only, float Scale)
{
    public bool Has(int rune) => (Only.Length == 0 || Only.Contains((char)rune) && rune <= char.MaxValue) && Face.Glyph(rune) != 0;
}
