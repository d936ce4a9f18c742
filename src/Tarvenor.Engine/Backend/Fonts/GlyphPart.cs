namespace Tarvenor.Engine;

/// <summary>A glyph with its offset from the pen position, in fractions of the font size.</summary>
readonly record struct GlyphPart(int Glyph, Vector2 Offset);
