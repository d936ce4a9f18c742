namespace Tarvenor.Engine;

/// One glyph of a laid out text.
struct PlacedGlyph
{
    public FontFace Face;
    public int Glyph;
    /// Where it stands on its base line, in pixels from the pivot of the box.
    public Vector2 Pen;
    /// In pixels.
    public float Size;
    /// None: that of the whole text.
    public Color32? Color;
    public bool IsSlanted;
}
