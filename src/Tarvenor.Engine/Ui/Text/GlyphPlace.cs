namespace Tarvenor.Engine;

/// <summary>The position of a glyph on its page, and its drawn area relative to the pen position. In pixels; empty for spaces.</summary>
readonly record struct GlyphPlace(PixelRect OnPage, PixelRect Area);
