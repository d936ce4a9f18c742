namespace Tarvenor.Engine;

/// A glyph with its offset from the pen position, in fractions of the font size.
readonly record struct GlyphPart(int Glyph, Vector2 Offset);
