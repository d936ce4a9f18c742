namespace Tarvenor.Engine;

/// A positioned glyph of a text.
struct PlacedGlyph
{
    public FontFace Face;
    public int Glyph;
    /// The pen position on the baseline, in pixels from the pivot of the box.
    public Vector2 Pen;
    /// The font size in pixels.
    public float Size;
    /// Null for the colour of the whole text.
    public Color32? Color;
    public bool IsSlanted;
}
