namespace Tarvenor.Engine;

/// The smallest unit of a text layout: a letter with its accents, an emoji, or a space.
struct TextPiece
{
    /// The range of its code units in the source text.
    public int Start, End;
    public Sign Sign;
    /// The index of its style.
    public int Style;
    /// In pixels, including the kerning to the next piece.
    public float Width;
    public bool IsBlank, EndsLine, MayBreakBehind;
}
