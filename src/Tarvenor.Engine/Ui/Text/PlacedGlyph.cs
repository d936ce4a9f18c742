namespace Tarvenor.Engine;

/// One glyph of a laid out text.
/// <param name="Pen">Where it stands on its base line, in pixels from the pivot of the box.</param>
/// <param name="Size">In pixels.</param>
/// <param name="Color">None: that of the whole text.</param>
readonly record struct PlacedGlyph(FontFace Face, int Glyph, Vector2 Pen, float Size, bool Slanted, Color32? Color);
