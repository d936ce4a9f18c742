namespace Tarvenor.Engine;

/// <summary>A positioned glyph of a text.</summary>
struct PlacedGlyph
{
    public FontFace Face;
    public int Glyph;
    /// <summary>The pen position on the baseline, in pixels from the pivot of the box.</summary>
    public Vector2 Pen;
    /// <summary>The font size in pixels.</summary>
    public float Size;
    /// <summary>Null for the colour of the whole text.</summary>
    public Color32? Color;
    public bool IsSlanted;
}
