namespace Tarvenor.Engine;

/// A glyph and where it stands, in parts of the font size, from the pen.
readonly record struct GlyphPart(int Glyph, Vector2 Offset);
