namespace Tarvenor.Engine;

/// The smallest part of a text that can stand alone: a letter with its accents, an emoji, a blank.
struct TextPiece
{
    /// Its units in the source text.
    public int Start, End;
    public Sign Sign;
    /// Number of its style.
    public int Style;
    /// Pixels, with what kerning adds before the next letter.
    public float Width;
    public bool IsBlank, EndsLine, MayBreakBehind;
}
