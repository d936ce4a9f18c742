namespace Tarvenor.Engine;

/// Where a glyph lies on its page, and from where to where it reaches when it is drawn, from the pen. All in pixels, nothing for blanks.
readonly record struct GlyphPlace(PixelRect OnPage, PixelRect Area);
